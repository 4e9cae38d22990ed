/*
 * Tells whether the terms with an id were accepted in their latest form, from the stored
 * acceptance date and the `activeSince` of the loaded terms. The first result follows each render,
 * while `check` and `waitAndCheck` look up the acceptance when they are called.
 */
import { useAtomValue } from 'jotai';
import { useMetaContentfulTncQuery } from '../content/queries/terms';
import { globalStore } from '../storage/globalStore';
import { acceptedTncDatesAtom } from './acceptedTncDates';
import { didAcceptMostRecentTnc } from './didAcceptMostRecentTnc';

export function useDidAcceptMostRecentTnc(id: string) {
  const [terms, query, waitForTerms] = useMetaContentfulTncQuery(id);
  const acceptedDate = useAtomValue(acceptedTncDatesAtom)[id];

  // Reads the store itself, since callers use it after a wait.
  const check = (activeSince: string | undefined) =>
    didAcceptMostRecentTnc(globalStore.get(acceptedTncDatesAtom)[id], activeSince);

  // When the wait yields no terms, `check` receives undefined as the date.
  const waitAndCheck = async () => check((await waitForTerms())?.activeSince);

  return [
    didAcceptMostRecentTnc(acceptedDate, terms?.activeSince),
    terms,
    query,
    check,
    waitAndCheck,
  ] as const;
}
