import { debounce } from 'es-toolkit';
import { useEffect } from 'react';

const BURST_MS = 200;

let latestRefetches: (() => unknown)[] = [];

/** One for the whole app: a burst of calls from any number of screens fetches each list once. */
export const refetchTrackedFlights = debounce(() => {
  for (const refetch of latestRefetches) refetch();
}, BURST_MS);

export function useSharedRefetch(...refetches: (() => unknown)[]) {
  useEffect(() => {
    latestRefetches = refetches;
  });
  return refetchTrackedFlights;
}
