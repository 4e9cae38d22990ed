import { TimeoutError, withTimeout } from 'es-toolkit';
import { atom } from 'jotai';
import { globalStore } from '../storage/globalStore';

export const PATIENCE_MS = 4000;
const SHORT_PATIENCE_MS = 250;
const QUESTION_LIFETIME_MS = 30_000;

/**
 * For what the splash and every request want to know of the phone. Rejects when the phone keeps silent. After that
 * callers wait for a moment only, or the waits of those who follow each other would add up.
 *
 * They all share one open question: the keychain answers in turn anyhow, and an iPhone starts a web view for each
 * question about its user agent. One whose answer must have got lost is asked again.
 *
 * A caller that would do harm without the answer gives a patience of its own.
 */
export function patiently<Answer>(ask: () => Promise<Answer>) {
  const openAtom = atom<{ question?: Promise<Answer> }>({});
  const patienceAtom = atom(PATIENCE_MS);

  function join() {
    const question =
      globalStore.get(openAtom).question ??
      withTimeout(ask, QUESTION_LIFETIME_MS).finally(() => globalStore.set(openAtom, {}));
    globalStore.set(openAtom, { question });
    return question;
  }

  return async (patienceMs = globalStore.get(patienceAtom)) => {
    try {
      const answer = await withTimeout(join, patienceMs);
      globalStore.set(patienceAtom, PATIENCE_MS);
      return answer;
    } catch (error) {
      if (error instanceof TimeoutError) globalStore.set(patienceAtom, SHORT_PATIENCE_MS);
      throw error;
    }
  };
}
