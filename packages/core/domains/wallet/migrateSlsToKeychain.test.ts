/*
 * Runs the move from the old secure store to the keychain on simulated stores, and checks both the
 * copied entries and the persisted list of keys still to be done. Each test starts with three
 * filled entries in the old store. The tests then damage that list, make one key fail, take the
 * old store away or leave a keychain write open.
 */
import { keychain } from '@tarvo/platform/keychain';
import { simulatedKeychain } from '@tarvo/platform/keychain/index.web';
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { simulatedSecureLocalStorage } from '@tarvo/platform/secureLocalStorage/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { migrateSlsToKeychain } from './migrateSlsToKeychain';
import { createKeychainStorage } from './storageAdapters';

const [DID, KEYS, CREDENTIALS] = [
  'wallet.sdk.did',
  'wallet.sdk.key_pair',
  'wallet.sdk.verifiable_credentials',
];
const pendingKeys = () => JSON.parse(keyValueStore.get('slsToKeychainPendingKeys') ?? 'null');

beforeEach(() =>
  simulatedSecureLocalStorage.entries.set({ [DID]: 'old did', [KEYS]: 'old keys', [CREDENTIALS]: '[1]' }),
);

test('fills empty keychain entries and keeps the others, even when the stored list is damaged', async () => {
  // This parses, but is no array, so the migration falls back to its full key list. Keys that the
  // old store lacks count as done too, which is why the list ends up empty.
  keyValueStore.set('slsToKeychainPendingKeys', '{}');
  simulatedKeychain.entries.set({ [DID]: 'new did', [CREDENTIALS]: '[]' });
  await migrateSlsToKeychain();

  expect(simulatedKeychain.entries.get()).toEqual({
    [DID]: 'new did',
    [KEYS]: 'old keys',
    [CREDENTIALS]: '[1]',
  });
  expect(pendingKeys()).toEqual([]);
});

test.each([
  ['read', simulatedSecureLocalStorage.unreadableKeys],
  ['written', simulatedKeychain.refusedServices],
])('a key that cannot be %s is reported, and alone tried again', async (_, failingKeys) => {
  failingKeys.set([DID]);
  await migrateSlsToKeychain();
  expect(pendingKeys()).toEqual([DID]);
  expect(deviceLog('crashLog.recordError')).toHaveLength(1);

  failingKeys.set([]);
  const readsBefore = deviceLog('secureLocalStorage').length;
  await migrateSlsToKeychain();
  await migrateSlsToKeychain();
  // Two runs add one read: the first asks for the failed key alone, the second finds an empty list
  // and returns before reading.
  expect(deviceLog('secureLocalStorage')).toHaveLength(readsBefore + 1);
  expect(simulatedKeychain.entries.get()[DID]).toBe('old did');
});

test('a build without the old store leaves the move to one that has it', async () => {
  simulatedSecureLocalStorage.isPresent.set(false);
  await migrateSlsToKeychain();
  // Null means that the list was never written, so a later build still starts from the full
  // default.
  expect(pendingKeys()).toBeNull();
  expect(deviceLog('crashLog.recordError')).toEqual([]);
});

test('keychain entries carry the prefix and stay on this phone', async () => {
  await createKeychainStorage('p').setItem('x', 'secret');
  expect(deviceLog('keychain.set')[0]?.detail).toEqual({
    service: 'p:x',
    accessibility: 'whenPasscodeSetThisDeviceOnly',
  });
});

test.each([
  ['that takes long is waited for', 20_000, 'stored'],
  ['that the keychain leaves open holds up none of those that follow', Infinity, 'timed out'],
])('a write %s', async (_, durationMs, outcome) => {
  jest.useFakeTimers();
  jest
    .spyOn(keychain, 'set')
    .mockImplementationOnce(
      () => new Promise((resolve) => durationMs < Infinity && setTimeout(resolve, durationMs, true)),
    );
  // Turning a rejection into text here attaches its handler before the clock moves, so the
  // time-out is not an unhandled rejection. A write of 20 s must still succeed, and an endless one
  // must have failed by 30 s.
  const write = createKeychainStorage()
    .setItem('x', 'secret')
    .then(() => 'stored', String);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await write).toContain(outcome);
});
