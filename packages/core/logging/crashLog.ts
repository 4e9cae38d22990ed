import { crashLog } from '@tarvo/platform/crashLog';
import { debugLogger } from './debugLogger';

const debug = debugLogger('tarvo:core:utils:firebaseCrashlytics');

export function setLogUserId(userId: string) {
  debug('setLogUserId: %s', userId);
  return crashLog.setUserId(userId);
}

/** Adds a line to the trail that goes with the next crash report. */
export function logUserAction(message: string, source?: string) {
  debug('logUserAction: %s', message);
  crashLog.log(source ? `${source}: ${message}` : message);
}

/** Reports whatever was thrown as a non-fatal error. */
export function logError(thrown: unknown) {
  const error = thrown instanceof Error ? thrown : new Error(String(thrown));
  // The whole JSON of a failed request would carry its headers, and with them the access token.
  debug('logError: %j', { name: error.name, message: error.message });
  crashLog.recordError(error);
}

/**
 * For trying out the crash reports.
 * @public
 */
export function triggerCrash() {
  debug('triggerCrash');
  crashLog.crash();
}
