/*
 * Changes the simulated adapter one millisecond before the default limit of 3000 ms, to see which
 * states end the wait.
 */
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { waitForStableBluetoothState } from './adapter';

test.each([
  ['poweredOff', 'poweredOn', 'PoweredOff'],
  ['resetting', 'poweredOn', 'PoweredOn'],
  ['unknown', 'resetting', 'Indeterminate'],
] as const)('an adapter that goes from %s to %s settles as %s', async (first, second, outcome) => {
  jest.useFakeTimers();
  simulatedBluetooth.adapter.set(first);
  const settled = waitForStableBluetoothState();
  await jest.advanceTimersByTimeAsync(2999);
  simulatedBluetooth.adapter.set(second);
  // "poweredOff" has settled the wait long before. "resetting" and "unknown" have no outcome, so
  // those waits run on to the next state or the limit.
  await jest.advanceTimersByTimeAsync(1);
  expect(await settled).toBe(outcome);
});
