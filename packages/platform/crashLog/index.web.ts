/*
 * Hands each crash log call to simulateCall; crash does nothing more, and of an error only the
 * message is kept.
 */
import { simulateCall } from '../simulator/deviceLog';
import type { CrashLogPort } from './types';

export const crashLog: CrashLogPort = {
  setUserId: async (userId) => simulateCall('crashLog.setUserId', userId),
  log: (message) => simulateCall('crashLog.log', message),
  recordError: (error) => simulateCall('crashLog.recordError', error.message),
  crash: () => simulateCall('crashLog.crash'),
};
