import type { StorageAdapter } from '@tarvo/wallet-core';
import { getSecureValue, removeSecureValue, setSecureValue } from '../../auth/secureValues';
import { SecureLocalStorageModule } from './SecureLocalStorageModule';

const prefixed = (prefix: string, key: string) => (prefix ? `${prefix}:${key}` : key);

export const createSecureLocalStorage = (prefix = ''): StorageAdapter => ({
  getItem: async (key) => (await SecureLocalStorageModule.getItem(prefixed(prefix, key))) ?? null,
  setItem: (key, value) => SecureLocalStorageModule.setItem(prefixed(prefix, key), value),
  removeItem: (key) => SecureLocalStorageModule.removeItem(prefixed(prefix, key)),
});

/** Its entries exist only while the phone has a passcode, and never move to another phone. */
export const createKeychainStorage = (prefix = ''): StorageAdapter => ({
  getItem: async (key) => (await getSecureValue(prefixed(prefix, key))) ?? null,
  async setItem(key, value) {
    const isStored = await setSecureValue(prefixed(prefix, key), value, {
      accessibility: 'whenPasscodeSetThisDeviceOnly',
    });
    if (!isStored) throw new Error('Failed to set secure value');
  },
  removeItem: (key) => removeSecureValue(prefixed(prefix, key)),
});
