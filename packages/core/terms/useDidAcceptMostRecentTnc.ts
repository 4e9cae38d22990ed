import { useAtomValue } from 'jotai';
import { useMetaContentfulTncQuery } from '../content/queries/terms';
import { globalStore } from '../storage/globalStore';
import { acceptedTncDatesAtom } from './acceptedTncDates';
import { didAcceptMostRecentTnc } from './didAcceptMostRecentTnc';

export function useDidAcceptMostRecentTnc(id: string) {
  const [terms, query] = useMetaContentfulTncQuery(id);
  const acceptedDate = useAtomValue(acceptedTncDatesAtom)[id];
  const { refetch } = query;

  // Reads the store itself, since callers use it after a wait.
  const check = (activeSince: string | undefined) =>
    didAcceptMostRecentTnc(globalStore.get(acceptedTncDatesAtom)[id], activeSince);

  async function waitAndCheck() {
    const loaded = terms ?? (await refetch({ throwOnError: true, cancelRefetch: false })).data?.data;
    return check(loaded?.activeSince);
  }

  return [
    didAcceptMostRecentTnc(acceptedDate, terms?.activeSince),
    terms,
    query,
    check,
    waitAndCheck,
  ] as const;
}
