import { useAtomValue } from 'jotai';
import { unlessStalled } from '../../../startup/unlessStalled';
import { globalStore } from '../../../storage/globalStore';
import { useMetaContentfulTncQuery } from '../queries/terms';
import { acceptedTncDatesAtom } from './acceptedTncDates';
import { ANY_VERSION, didAcceptMostRecentTnc } from './didAcceptMostRecentTnc';

export function useDidAcceptMostRecentTnc(id: string) {
  const [terms, query, waitForTerms] = useMetaContentfulTncQuery(id);
  const acceptedDate = useAtomValue(acceptedTncDatesAtom)[id];

  // Reads the store itself, since callers use it after a wait.
  const check = (activeSince: string | undefined) =>
    didAcceptMostRecentTnc(globalStore.get(acceptedTncDatesAtom)[id], activeSince);

  // Newer terms that cannot be had cannot be asked for either, so having accepted any version then has to do.
  const waitAndCheck = async () => {
    const newest = await unlessStalled(waitForTerms());
    return check(newest?.body ? newest.activeSince : ANY_VERSION);
  };

  return [
    didAcceptMostRecentTnc(acceptedDate, terms?.activeSince),
    terms,
    query,
    check,
    waitAndCheck,
  ] as const;
}
