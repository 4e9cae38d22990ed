import { useNavigation } from '@react-navigation/native';
import type { Navigation } from './routes';

export const useTypedNavigation = () => useNavigation<Navigation>();
