import * as SecureStore from 'expo-secure-store';
import type { KeychainPort } from './types';

const ACCESSIBILITY = {
  // iOS has withdrawn "always". This is its successor, which can also be read while locked.
  always: SecureStore.AFTER_FIRST_UNLOCK,
  whenPasscodeSetThisDeviceOnly: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

/** The library allows only letters, digits, ".", "-" and "_" in a key. */
const keyOf = (service: string) => service.replace(/[^\w.-]/g, (char) => `.${char.charCodeAt(0)}.`);

export const keychain: KeychainPort = {
  get: async (service) => (await SecureStore.getItemAsync(keyOf(service))) ?? undefined,
  async set(service, value, accessibility) {
    await SecureStore.setItemAsync(keyOf(service), value, {
      keychainAccessible: ACCESSIBILITY[accessibility],
    });
    return true;
  },
  remove: (service) => SecureStore.deleteItemAsync(keyOf(service)),
};
