import '@expo/metro-runtime';
import { startSimulator } from '@tarvo/platform/simulator/startSimulator';

// The app reads its stored state as its modules load, so they wait until the phone is set up.
void startSimulator(() => {
  require('./shell/entry');
  const shell: typeof import('./shell/simulatorNavigation.web') = require('./shell/simulatorNavigation.web');
  return shell.simulatorNavigation;
});
