import { TimeoutError, withTimeout } from 'es-toolkit';
import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';

export const PATIENCE_MS = 4000;
const SHORT_PATIENCE_MS = 250;

/**
 * For what the splash and every request want to know of the phone. Rejects when the phone keeps silent. It is asked
 * again each time, but after a silence for a moment only, or the waits of those who follow each other would add up.
 */
export function patiently<Answer>(ask: () => Promise<Answer>) {
  const wasSilentAtom = atom(false);
  return async () => {
    try {
      const answer = await withTimeout(ask, globalStore.get(wasSilentAtom) ? SHORT_PATIENCE_MS : PATIENCE_MS);
      globalStore.set(wasSilentAtom, false);
      return answer;
    } catch (error) {
      if (error instanceof TimeoutError) globalStore.set(wasSilentAtom, true);
      throw error;
    }
  };
}
