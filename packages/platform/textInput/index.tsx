import { TextInput } from 'react-native';
import type { SystemTextInputComponent } from './types';

export const SystemTextInput: SystemTextInputComponent = TextInput;
