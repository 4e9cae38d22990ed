// First, since some libraries print as they load.
import './quiet';
import { refetchTrackedFlights } from '@tarvo/core/domains/bookmarks/useSharedRefetch';
import { NavigationQueue, navigationQueue } from '@tarvo/core/navigation/navigationQueue';
import { appInitializationTaskManager } from '@tarvo/core/startup/DelayTaskManager';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { waitingAlerts } from '@tarvo/platform/alerts/turns';
import { resetSimulator } from '@tarvo/platform/simulator/simulatedValue';
import { resetState } from '@tarvo/sandbox/frame/state';
import { resetCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { cleanup } from '@testing-library/react-native';
import { createStore } from 'jotai';
import { startInEnglish } from './language';
import { connectToSandbox } from './network';
import { discardQueryClient } from './queryClient';
import { sandbox } from './sandbox';

declare const nodeGlobals: object;

for (const [name, value] of Object.entries(nodeGlobals)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}

connectToSandbox();
startInEnglish();

beforeEach(() => {
  startInEnglish();
  // Every module holds on to the one store object, so it gets a fresh store's insides.
  Object.assign(globalStore, createStore());
});

afterEach(async () => {
  jest.restoreAllMocks();
  // Nothing may still be on the screen when the phone is reset below.
  await cleanup();
  const breaches = sandbox.takeBreaches();
  for (const task of appInitializationTaskManager.registeredTasks)
    appInitializationTaskManager.unregisterTask(task);
  Object.assign(navigationQueue, new NavigationQueue());
  jest.useRealTimers();
  refetchTrackedFlights.cancel();
  discardQueryClient();
  waitingAlerts.length = 0;
  resetSimulator();
  resetState();
  resetCachedSafeAreaInsets();
  expect(breaches).toEqual([]);
});
