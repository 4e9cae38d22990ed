import { useAuth } from '@tarvo/core/auth/authContext';
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { useFlightBookmarks } from '@tarvo/core/domains/bookmarks/useFlightBookmarks';
import { flightsAtom, whenFlightsAreRead } from '@tarvo/core/domains/flights/flightAtoms';
import { withFlightRecords } from '@tarvo/core/domains/flights/mergeFlights';
import { isMapInitializeAtom } from '@tarvo/core/domains/map/mapAtoms';
import { clearAllTransportCache } from '@tarvo/core/domains/schedules/transportStores';
import { logError } from '@tarvo/core/logging/crashLog';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useSetAtom } from 'jotai';
import { useEffect } from 'react';

const debug = debugLogger('tarvo:EntryPoint');

function useForcedTrackedFlightSync() {
  const { wasLoggedIn, isLoggedIn } = useAuth();
  const { syncFromNetworkIfNeeded } = useFlightBookmarks({ autoRefetchOnFocus: false });

  useEffect(() => {
    if (wasLoggedIn === null) return;
    debug('Syncing tracked flights, isLoggedIn=%s', isLoggedIn);
    syncFromNetworkIfNeeded({ force: true });
  }, [wasLoggedIn, isLoggedIn, syncFromNetworkIfNeeded]);
}

/** The tracked list finds its flights in the store, which may not hold their days. */
function useTrackedFlightsInStore(isDataReady: boolean) {
  const setFlights = useSetAtom(flightsAtom);
  const { bookmarkQuery, bookmarkRes } = useBookmarkApi('flight');
  const isSettled = bookmarkQuery.isSuccess && bookmarkQuery.fetchStatus === 'idle';
  const bookmarks = isDataReady && isSettled ? bookmarkRes?.bookmarkList : undefined;

  useEffect(() => {
    const flights = (bookmarks ?? []).flatMap(({ flight }) => (flight?.id ? [flight] : []));
    if (flights.length === 0) return;
    whenFlightsAreRead()
      .then(() => setFlights((store) => withFlightRecords(store, flights)))
      .catch(logError);
  }, [bookmarks, setFlights]);
}

/**
 * Prunes the schedules at start, and keeps the tracked flights in step for the whole run. Both go through all stored
 * flights, which would hold up the first screen, so they wait until that is drawn.
 */
export function useFlightStartup(isDataReady: boolean) {
  const setIsMapInitialized = useSetAtom(isMapInitializeAtom);
  useEffect(() => setIsMapInitialized(false), [setIsMapInitialized]);

  useEffect(() => {
    if (isDataReady) clearAllTransportCache().catch(logError);
  }, [isDataReady]);

  useForcedTrackedFlightSync();
  useTrackedFlightsInStore(isDataReady);
}
