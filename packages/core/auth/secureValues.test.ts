import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { forgetDeletedApp, getSecureValue } from './secureValues';

test.each([
  ['a new installation forgets', () => {}, undefined],
  ['an update keeps', () => keyValueStore.set('tnc', '{}'), 'login'],
  ['an iPhone not yet unlocked keeps', () => failDeviceCall('keychain.get'), 'login'],
])('%s what the keychain holds', async (_, setUp, expected) => {
  simulatedKeychain.entries.set({ service: 'login' });
  setUp();
  forgetDeletedApp(['service']);
  keyValueStore.set('tnc', '{}');
  await getSecureValue('service').catch(() => {});
  failDeviceCall('keychain.get', false);
  expect(await getSecureValue('service')).toBe(expected);
});
