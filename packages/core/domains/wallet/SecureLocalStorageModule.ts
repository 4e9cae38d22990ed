/*
 * Passes secure storage calls through to the platform and logs each call and each failure.
 */
import { secureLocalStorage } from '@tarvo/platform/secureLocalStorage';
import { debugLogger } from '../../logging/debugLogger';

const debug = debugLogger('tarvo:core:nativeModules:SecureLocalStorageModule');

/**
 * Throwing again keeps the promise rejected; otherwise a failed read or write would look to the
 * caller like one that resolved with undefined.
 */
const logAndRethrow = (operation: string) => (error: unknown) => {
  debug(`${operation} error:`, error);
  throw error;
};

export const SecureLocalStorageModule = {
  isPresent: secureLocalStorage.isPresent,
  getItem(key: string) {
    debug('getItem key: %s', key);
    return secureLocalStorage.getItem(key).catch(logAndRethrow('getItem'));
  },
  setItem(key: string, value: string) {
    // The key and the length are logged, but not the value.
    debug('setItem key: %s (length: %d)', key, value.length);
    return secureLocalStorage.setItem(key, value).catch(logAndRethrow('setItem'));
  },
  removeItem(key: string) {
    debug('removeItem key: %s', key);
    return secureLocalStorage.removeItem(key).catch(logAndRethrow('removeItem'));
  },
};
