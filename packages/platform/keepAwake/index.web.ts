/*
 * Reports the start and the end of the work, even when it fails.
 */
import { simulateCall } from '../simulator/deviceLog';
import type { KeepAwakePort } from './types';

export const keepAwake: KeepAwakePort = async (work) => {
  simulateCall('keepAwake.start');
  try {
    return await work();
  } finally {
    simulateCall('keepAwake.end');
  }
};
