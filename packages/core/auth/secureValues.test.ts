/*
 * Checks which keychain entries survive the start of an iPhone app that may have been installed
 * anew. Each case prepares the device, then runs a normal start and compares what is left.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { forgetDeletedApp, getSecureValue, setSecureValue } from './secureValues';

const LOGIN = { service: 'login' };

async function startInterrupted() {
  // The removal fails, so the service stays on the list kept for the next start, and reading it
  // gives undefined although the entry still exists.
  failDeviceCall('keychain.remove');
  await start();
  expect(await getSecureValue('service')).toBeUndefined();
  failDeviceCall('keychain.remove', false);
}

async function start() {
  // Has to come before the write below, after which the store no longer counts as new.
  forgetDeletedApp(['service', 'other']);
  keyValueStore.set('tnc', '{}');
  // Reading waits for the removals, so they are over when the test looks.
  await getSecureValue('service');
}

test.each([
  ['a new installation forgets', () => {}, {}],
  ['a new installation forgets at its second start, after an interrupted first one,', startInterrupted, {}],
  [
    'a new installation whose first start was interrupted keeps its own login, and forgets the rest of',
    async () => {
      simulatedKeychain.entries.set({ ...LOGIN, other: 'old' });
      await startInterrupted();
      // Writing takes this service off the list, so the next start removes just the other one.
      await setSecureValue('service', 'new');
    },
    { service: 'new' },
  ],
  ['an update keeps', () => keyValueStore.set('tnc', '{}'), LOGIN],
  [
    'an iPhone that cannot open its store keeps',
    () => jest.spyOn(keyValueStore, 'set').mockReturnValue(false),
    LOGIN,
  ],
])('%s what the keychain holds', async (_, setUp, left) => {
  simulatedDevice.os.set('ios');
  simulatedKeychain.entries.set(LOGIN);
  await setUp();
  await start();
  expect(simulatedKeychain.entries.get()).toEqual(left);
});
