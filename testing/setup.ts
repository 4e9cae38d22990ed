import { refetchTrackedFlights } from '@tarvo/core/bookmarks/useSharedRefetch';
import { NavigationQueue, navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { appInitializationTaskManager } from '@tarvo/core/startup/DelayTaskManager';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { resetSimulator } from '@tarvo/platform/simulator/simulatedValue';
import { resetState } from '@tarvo/sandbox/frame/state';
import { resetCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { createStore } from 'jotai';
import { startInEnglish } from './language';
import { connectToSandbox } from './network';
import { discardQueryClient } from './queryClient';
import { sandbox } from './sandbox';

declare const nodeGlobals: object;

jest.mock('@gorhom/bottom-sheet', () => require('./bottomSheet').instantBottomSheet);

for (const [name, value] of Object.entries(nodeGlobals)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

function ignore(level: 'log' | 'info' | 'warn', start: string) {
  const print = console[level];
  console[level] = (...parts) => {
    if (!String(parts[0]).startsWith(start)) print(...parts);
  };
}

// Route parameters may hold functions: the navigation state is never stored.
ignore('warn', 'Non-serializable values');
// Printed at every start of the whole app.
ignore('log', 'Initializing Firebase');
ignore('info', 'Initializing react-native-branch');
// Advice of the push library on iOS.
ignore('warn', 'Usage of "registerDeviceForRemoteMessages()" is not required');

connectToSandbox();
startInEnglish();

beforeEach(() => {
  startInEnglish();
  // Every module holds on to the one store object, so it gets a fresh store's insides.
  Object.assign(globalStore, createStore());
});

afterEach(() => {
  const breaches = sandbox.takeBreaches();
  for (const task of appInitializationTaskManager.registeredTasks)
    appInitializationTaskManager.unregisterTask(task);
  Object.assign(navigationQueue, new NavigationQueue());
  jest.useRealTimers();
  refetchTrackedFlights.cancel();
  discardQueryClient();
  resetSimulator();
  resetState();
  resetCachedSafeAreaInsets();
  expect(breaches).toEqual([]);
});
