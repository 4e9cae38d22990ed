import type { StorageAdapter } from '@tarvo/wallet-core';
import { withTimeout } from 'es-toolkit';
import { getSecureValue, removeSecureValue, setSecureValue } from '../../auth/secureValues';
import { PATIENCE_MS } from '../../device/patiently';
import { SecureLocalStorageModule } from './SecureLocalStorageModule';

const prefixed = (prefix: string, key: string) => (prefix ? `${prefix}:${key}` : key);

/** Each write begins with a read, so a store that keeps silent holds up neither. */
async function readInTime(read: () => Promise<string | null | undefined>) {
  return (await withTimeout(read, PATIENCE_MS)) ?? null;
}

export const createSecureLocalStorage = (prefix = ''): StorageAdapter => ({
  getItem: (key) => readInTime(() => SecureLocalStorageModule.getItem(prefixed(prefix, key))),
  setItem: (key, value) => SecureLocalStorageModule.setItem(prefixed(prefix, key), value),
  removeItem: (key) => SecureLocalStorageModule.removeItem(prefixed(prefix, key)),
});

/** Its entries exist only while the phone has a passcode, and never move to another phone. */
export const createKeychainStorage = (prefix = ''): StorageAdapter => ({
  getItem: (key) => readInTime(() => getSecureValue(prefixed(prefix, key))),
  async setItem(key, value) {
    const isStored = await setSecureValue(prefixed(prefix, key), value, {
      accessibility: 'whenPasscodeSetThisDeviceOnly',
    });
    if (!isStored) throw new Error('Failed to set secure value');
  },
  removeItem: (key) => removeSecureValue(prefixed(prefix, key)),
});
