import { KEYCHAIN_PATIENCE_MS } from '@tarvo/platform/keychain/types';
import type { StorageAdapter } from '@tarvo/wallet-core';
import { withTimeout } from 'es-toolkit';
import { getSecureValue, removeSecureValue, setSecureValue } from '../../auth/secureValues';
import { PATIENCE_MS } from '../../device/patiently';
import { SecureLocalStorageModule } from './SecureLocalStorageModule';

const prefixed = (prefix: string, key: string) => (prefix ? `${prefix}:${key}` : key);

/** The wallet's reads and writes wait for each other, so a store that keeps silent would hold up all that follow. */
const inTime = (patienceMs: number, { getItem, setItem, removeItem }: StorageAdapter): StorageAdapter => ({
  getItem: (key) => withTimeout(() => getItem(key), patienceMs),
  setItem: (key, value) => withTimeout(() => setItem(key, value), patienceMs),
  removeItem: (key) => withTimeout(() => removeItem(key), patienceMs),
});

export const createSecureLocalStorage = (prefix = '') =>
  inTime(PATIENCE_MS, {
    getItem: async (key) => (await SecureLocalStorageModule.getItem(prefixed(prefix, key))) ?? null,
    setItem: (key, value) => SecureLocalStorageModule.setItem(prefixed(prefix, key), value),
    removeItem: (key) => SecureLocalStorageModule.removeItem(prefixed(prefix, key)),
  });

/** Its entries exist only while the phone has a passcode, and never move to another phone. */
export const createKeychainStorage = (prefix = '') =>
  inTime(KEYCHAIN_PATIENCE_MS, {
    getItem: async (key) => (await getSecureValue(prefixed(prefix, key))) ?? null,
    async setItem(key, value) {
      const isStored = await setSecureValue(prefixed(prefix, key), value, {
        accessibility: 'whenPasscodeSetThisDeviceOnly',
      });
      if (!isStored) throw new Error('Failed to set secure value');
    },
    removeItem: (key) => removeSecureValue(prefixed(prefix, key)),
  });
