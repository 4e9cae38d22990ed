/*
 * Checks the pause between two haptics on each platform. 100 ms is enough on ios but too short on
 * android, where a gap of exactly 150 ms already counts as enough.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderHook } from '@testing-library/react-native';
import { useDragHaptic } from './useDragHaptic';

test.each([
  ['ios', 30, 1],
  ['ios', 100, 2],
  ['android', 100, 1],
  ['android', 150, 2],
] as const)('on %s two slot changes %d ms apart are felt %d times', async (os, pause, count) => {
  jest.useFakeTimers();
  simulatedDevice.os.set(os);
  const { result } = await renderHook(useDragHaptic);
  result.current();
  jest.advanceTimersByTime(pause);
  result.current();
  expect(deviceLog('haptics.lightImpact')).toHaveLength(count);
});
