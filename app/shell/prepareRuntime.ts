import { runtime } from '@tarvo/platform/runtime';
import { enableFreeze } from 'react-native-screens';

runtime.disableFontScaling();
enableFreeze();
