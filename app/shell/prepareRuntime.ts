import { runtime } from '@tarvo/platform/runtime';
import 'react-native-gesture-handler';
import { enableFreeze } from 'react-native-screens';

runtime.disableFontScaling();
enableFreeze();
