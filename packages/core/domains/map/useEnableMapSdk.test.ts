/*
 * Checks who waits for the start of the map, and what happens on a device module that lacks the
 * call.
 */
import { simulatedIndoorMap } from '@tarvo/platform/indoorMap/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderHookInApp } from '@tarvo/testing/render';
import { act } from '@testing-library/react-native';
import { useEnableMapSdk } from './useEnableMapSdk';

test('only the call that starts the map waits for it', async () => {
  jest.useFakeTimers();
  const { result } = await renderHookInApp(useEnableMapSdk);
  const onStarted = jest.fn();
  // The promise is not returned to act, which would otherwise wait for the five seconds that the
  // fake clock has not yet passed.
  await act(() => void result.current.enableMapSdkIfNeeded('first').then(onStarted));
  // The flag is already set, so this returns at once. If it waited too, the test would hang here,
  // as nothing advances the clock.
  await result.current.enableMapSdkIfNeeded('second');
  await jest.advanceTimersByTimeAsync(4999);
  expect(onStarted).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(onStarted).toHaveBeenCalled();
  expect(deviceLog('indoorMap.setMapInitEnabled')).toHaveLength(1);
});

test('a module without the call leaves the map off', async () => {
  simulatedIndoorMap.hasOptionalCalls.set(false);
  const { result } = await renderHookInApp(useEnableMapSdk);
  await act(() => result.current.enableMapSdkIfNeeded('first'));
  expect(result.current.isMapInitialized).toBe(false);
});
