/*
 * Feeds a series of network readings to the mounted hook and counts its calls.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { act, renderHook } from '@testing-library/react-native';
import { useOnReconnect } from './useOnReconnect';

// Null does not replace the last known state: false, null, true is one reconnection, and true,
// null, true is none.
test.each([
  [true, [], 0],
  [null, [true], 0],
  [true, [null, true], 0],
  [false, [true], 1],
  [false, [null, true], 1],
  [true, [false, true, false, true], 2],
])('mounted at %s and then %j: %d calls', async (atMount, readings, calls) => {
  const callback = jest.fn();
  simulatedNetwork.set(atMount);
  const { rerender } = await renderHook(() => useOnReconnect(() => callback()));
  for (const reading of readings) await act(() => simulatedNetwork.set(reading));
  // Renders with a new callback, which must not cause a call by itself.
  await rerender(undefined);
  expect(callback).toHaveBeenCalledTimes(calls);
});
