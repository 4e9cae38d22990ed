import { withTimeout } from 'es-toolkit';
import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import type { KeychainPort } from './types';

const ACCESSIBILITY = {
  // iOS has withdrawn "always". This is its successor, which can also be read while locked.
  always: ACCESSIBLE.AFTER_FIRST_UNLOCK,
  whenPasscodeSetThisDeviceOnly: ACCESSIBLE.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

const PATIENCE_MS = 4000;
let lastWrite: Promise<unknown> = Promise.resolve();

/**
 * Android would remove at once, while an earlier value is still being encrypted, and then keep that for good. A keychain
 * that never answers must not keep the entry either.
 */
function inTurn<Result>(write: () => Promise<Result>) {
  const result = lastWrite.then(write);
  lastWrite = withTimeout(() => result, PATIENCE_MS).catch(() => {});
  return result;
}

export const keychain: KeychainPort = {
  async get(service) {
    const entry = await getGenericPassword({ service });
    return entry ? entry.password : undefined;
  },
  set: (service, value, accessibility) =>
    inTurn(async () => {
      // Android refuses an empty text, and would keep the last one, which may be another member's.
      if (!value) return resetGenericPassword({ service });
      // Every version of the app has named the user after the service.
      const entry = await setGenericPassword(service, value, {
        service,
        accessible: ACCESSIBILITY[accessibility],
      });
      return entry !== false;
    }),
  remove: (service) =>
    inTurn(async () => {
      await resetGenericPassword({ service });
    }),
};
