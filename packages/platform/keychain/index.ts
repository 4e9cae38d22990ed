import { noop, withTimeout } from 'es-toolkit';
import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import { KEYCHAIN_PATIENCE_MS, type KeychainPort } from './types';

const ACCESSIBILITY = {
  // iOS has withdrawn "always". This is its successor, which can also be read while locked.
  always: ACCESSIBLE.AFTER_FIRST_UNLOCK,
  whenPasscodeSetThisDeviceOnly: ACCESSIBLE.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

const lastWrites = new Map<string, Promise<unknown>>();

/**
 * Android would remove at once, while an earlier value is still being encrypted, and then keep that for good. A keychain
 * that never answers must not keep the entry either.
 */
function inTurn<Result>(service: string, write: () => Promise<Result>) {
  const result = Promise.resolve(lastWrites.get(service)).then(write);
  lastWrites.set(service, withTimeout(() => result, KEYCHAIN_PATIENCE_MS).catch(noop));
  return result;
}

/** What Android says of an entry whose key is gone: of today's entries, and of those from earlier versions of the app. */
const UNDECRYPTABLE = /Authentication tag verification failed|Could not decrypt data .*, error: null$/;

/**
 * An entry that nobody can decrypt any more counts as absent, and may be written anew. Android says the same of an earlier
 * version's entry when it has merely been interrupted, so it is asked twice.
 */
async function read(service: string, isSecondTry = false): Promise<string | undefined> {
  try {
    const entry = await getGenericPassword({ service });
    return entry ? entry.password : undefined;
  } catch (error) {
    if (!UNDECRYPTABLE.test(String(error))) throw error;
    return isSecondTry ? undefined : read(service, true);
  }
}

export const keychain: KeychainPort = {
  get: (service) => read(service),
  set: (service, value, accessibility) =>
    inTurn(service, async () => {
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
    inTurn(service, async () => {
      await resetGenericPassword({ service });
    }),
};
