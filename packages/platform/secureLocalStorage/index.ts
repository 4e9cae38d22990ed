import { NativeModules } from 'react-native';
import type { SecureLocalStoragePort } from './types';

/** A build without the module has stored nothing in it, so there is nothing to read or remove. */
const absentStore: SecureLocalStoragePort = {
  getItem: async () => null,
  setItem: () => Promise.reject(new Error('This build does not hold SecureLocalStorageModule')),
  removeItem: async () => undefined,
};

export const secureLocalStorage: SecureLocalStoragePort =
  NativeModules.SecureLocalStorageModule ?? absentStore;
