/*
 * Chooses the crash log once, on import: Crashlytics where the settings have Firebase, otherwise
 * the console, which prints errors as warnings and ignores user ids and trail lines.
 */
import { settings } from '@tarvo/settings';
import type { CrashLogPort } from './types';

function serviceCrashLog(): CrashLogPort {
  // Loaded on demand: without its settings the native half is not in the build.
  const sdk: typeof import('@react-native-firebase/crashlytics') = require('@react-native-firebase/crashlytics');
  const service = sdk.getCrashlytics();
  return {
    async setUserId(userId) {
      await sdk.setUserId(service, userId);
    },
    log: (message) => sdk.log(service, message),
    recordError: (error) => sdk.recordError(service, error),
    crash: () => sdk.crash(service),
  };
}

const consoleCrashLog: CrashLogPort = {
  async setUserId() {},
  log() {},
  recordError: (error) => console.warn(error),
  crash() {
    // Nothing here can end the process natively, so the caller gets a thrown error.
    throw new Error('Crash on request');
  },
};

export const crashLog: CrashLogPort = settings.optional.hasFirebase ? serviceCrashLog() : consoleCrashLog;
