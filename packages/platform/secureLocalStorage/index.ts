/*
 * Forwards to a native module that a build may lack. Presence can be asked at any time, while the
 * other calls need the module.
 */
import { NativeModules } from 'react-native';
import type { SecureLocalStoragePort } from './types';

const native: Omit<SecureLocalStoragePort, 'isPresent'> | null | undefined =
  NativeModules.SecureLocalStorageModule;

function present() {
  if (!native) throw new Error('This build does not hold SecureLocalStorageModule');
  return native;
}

/**
 * The async wrappers turn the throw of present() into a rejected promise.
 */
export const secureLocalStorage: SecureLocalStoragePort = {
  isPresent: () => Boolean(native),
  getItem: async (key) => present().getItem(key),
  setItem: async (key, value) => present().setItem(key, value),
  removeItem: async (key) => present().removeItem(key),
};
