import { type Atom, atom, useAtomValue } from 'jotai';
import type { Question } from '../http/question';
import { useLanguage } from '../language/useLanguage';
import { globalStore } from '../storage/globalStore';
import type { PerLanguage } from './referenceSource';
import { askAgainNow } from './useUntilAnswered';

const lostAtom = atom<ReadonlySet<unknown>>(new Set<unknown>());

const LOST = new Error('The reference data could not be loaded');

/** Notes whether the last request for what the atom keeps was in vain. */
export function markLost(kept: unknown, isLost: boolean) {
  const lost = globalStore.get(lostAtom);
  if (lost.has(kept) === isLost) return;
  globalStore.set(lostAtom, new Set(isLost ? [...lost, kept] : [...lost].filter((other) => other !== kept)));
}

/** Whether a kind of reference data is there, still loading or lost, for `Answered`. */
export function useReferenceQuestion(kept: Atom<PerLanguage<unknown> | undefined>): Question {
  const data = useAtomValue(kept)?.[useLanguage()];
  const isLost = useAtomValue(lostAtom).has(kept);
  return { data, error: isLost ? LOST : null, isLoading: !data && !isLost, refetch: askAgainNow };
}
