import { type Atom, atom, useAtomValue } from 'jotai';
import { useAnotherTry } from '../device/useAnotherTry';
import { REQUEST_TIMEOUT_MS } from '../http/openApiClient';
import type { Question } from '../http/question';
import { useBackendLanguage } from '../language/useBackendLanguage';
import { globalStore } from '../storage/globalStore';
import type { PerLanguage } from './referenceSource';
import { useIsWorthWaiting } from './unlessStalled';
import { askAgainNow } from './useUntilAnswered';

/** Whether the last request for each kind was in vain. One that has not come back yet has no entry. */
const outcomesAtom = atom<ReadonlyMap<unknown, boolean>>(new Map<unknown, boolean>());

const LOST = new Error('The reference data could not be loaded');

/** Notes whether the last request for what the atom keeps was in vain. */
export function markLost(kept: unknown, isLost: boolean) {
  const outcomes = globalStore.get(outcomesAtom);
  if (outcomes.get(kept) !== isLost) globalStore.set(outcomesAtom, new Map(outcomes).set(kept, isLost));
}

/** Whether a kind of reference data is there, still loading or lost, for `Answered`. */
export function useReferenceQuestion(kept: Atom<PerLanguage<unknown> | undefined>): Question {
  const data = useAtomValue(kept)?.[useBackendLanguage()];
  const hasFailed = useAtomValue(outcomesAtom).get(kept) ?? false;
  // With a silent backend the request may still stand in the queue after one time-out.
  const isLoading = useIsWorthWaiting(!data && !hasFailed, REQUEST_TIMEOUT_MS);
  const isLost = hasFailed || (!data && !isLoading);
  // The pauses between the requests grow, but not for a traveller who is waiting.
  useAnotherTry(isLost, askAgainNow);
  return { data, error: isLost ? LOST : null, isLoading, refetch: askAgainNow };
}

/** The same for one record that the stored copy lacks. Only a copy fetched since the start can say that there is none. */
export function useMissingRecordQuestion(kept: Atom<PerLanguage<unknown> | undefined>): Question {
  const question = useReferenceQuestion(kept);
  const isAsked = useAtomValue(outcomesAtom).has(kept);
  return { ...question, data: undefined, isLoading: question.isLoading || !isAsked };
}
