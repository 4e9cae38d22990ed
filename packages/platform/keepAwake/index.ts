/*
 * Holds the screen awake around `work`, whose result or error passes through unchanged.
 */
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import type { KeepAwakePort } from './types';

const ignore = () => {};

export const keepAwake: KeepAwakePort = async (work) => {
  const start = activateKeepAwakeAsync().catch(ignore);
  try {
    return await work();
  } finally {
    // Waits for the activation, or short work would release the screen too early.
    void start.then(() => deactivateKeepAwake()).catch(ignore);
  }
};
