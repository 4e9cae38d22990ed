/*
 * Checks which library call, with which arguments, a join leads to on each system.
 */
import { loadOnPhone } from '@tarvo/testing/loadOnPhone';

const mockCalls: unknown[][] = [];
jest.mock('react-native-wifi-reborn', () => ({
  __esModule: true,
  default: new Proxy(
    {},
    {
      // Any method name yields a function that records its name and arguments, so a call to an
      // unexpected method shows up in the comparison too.
      get:
        (_, name) =>
        (...details: unknown[]) =>
          void mockCalls.push([name, ...details]),
    },
  ),
}));

const NETWORK = { name: 'Airport', passphrase: 'Secret', isWep: false, isHidden: true };

test.each([
  ['android', ['suggestWifiNetwork', [{ ssid: 'Airport', password: 'Secret' }]]],
  ['ios', ['connectToProtectedSSID', 'Airport', 'Secret', false, true]],
] as const)('the system itself keeps the network on %s', async (os, call) => {
  // Emptied in place, because the mock holds on to this same array.
  mockCalls.length = 0;
  const { wifi } = loadOnPhone(os, () => jest.requireActual<typeof import('./index')>('./index.ts'));
  await wifi.join(NETWORK);
  expect(mockCalls).toEqual([call]);
});
