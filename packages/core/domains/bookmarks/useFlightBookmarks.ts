/*
 * Joins flight bookmarks, baggage tags and stored flights into one list in time order. Each
 * fetched bookmark list is copied to the persisted atom, which fills in while there is no answer.
 * A flag shared by all users of the hook limits the automatic sync to one per connection, and a
 * refetch asks for bookmarks and tags together.
 */
import { keepPreviousData } from '@tanstack/react-query';
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { isEqual } from 'es-toolkit';
import { useAtom, useAtomValue } from 'jotai';
import { useCallback, useEffect } from 'react';
import { useIsConnected } from '../../device/useIsConnected';
import { useLastHeard } from '../../storage/useLastHeard';
import { flightsAtom } from '../flights/flightAtoms';
import { useLuggoGetTagsQuery } from '../tags/useLuggoGetTagsQuery';
import { bookmarksAtom, hasSyncedFlightBookmarksThisConnectionAtom, tagsAtom } from './bookmarkAtoms';
import { buildFeedExtension, buildTrackedFlights, type TrackedFlightItem } from './trackedFlights';
import { useBookmarkApi } from './useBookmarkApi';
import { useLastFetchedAt } from './useLastFetchedAt';
import { useMemberRefetchOnFocus } from './useMemberRefetchOnFocus';
import { useSharedRefetch } from './useSharedRefetch';

/** Stored bookmarks are fetched once on each connection. */
function useSync(refetch: () => void, storedCount: number) {
  const isConnected = useIsConnected();
  const [hasSynced, setHasSynced] = useAtom(hasSyncedFlightBookmarksThisConnectionAtom);

  // The shell forces a sync whenever this function changes.
  const syncFromNetworkIfNeeded = useCallback(
    ({ force = false } = {}) => {
      // Force overrides the flag and the empty store, but not a missing connection. Unforced, a
      // user with nothing stored causes no fetch here.
      if (!isConnected || !(force || (!hasSynced && storedCount > 0))) return;
      // Set before the fetch, so that a rerun of the effect does not start another.
      setHasSynced(true);
      refetch();
    },
    [isConnected, hasSynced, storedCount, setHasSynced, refetch],
  );

  useEffect(() => {
    // Only a plain false resets the flag. Any other falsy value ends in the sync function, which
    // returns at once.
    if (isConnected === false) setHasSynced(false);
    else syncFromNetworkIfNeeded();
  }, [isConnected, setHasSynced, syncFromNetworkIfNeeded]);

  return syncFromNetworkIfNeeded;
}

/** The flights that the user tracks or has linked to a baggage tag. */
export function useFlightBookmarks({ autoRefetchOnFocus = true } = {}) {
  const { bookmarkQuery, bookmarkRes, ...operations } = useBookmarkApi('flight', {
    placeholderData: keepPreviousData,
  });
  const [tagList, tagQuery] = useLuggoGetTagsQuery();
  const [stored, setStored] = useAtom(bookmarksAtom);
  const linkedTags = useLastHeard(tagsAtom, tagList?.tags).filter((tag) => tag.linkedFlight);
  const { idMap } = useAtomValue(flightsAtom);
  const lastFetchedAt = useLastFetchedAt();
  const refetch: () => void = useSharedRefetch(bookmarkQuery.refetch, tagQuery.refetch);
  const syncFromNetworkIfNeeded = useSync(refetch, stored.length);
  useMemberRefetchOnFocus(refetch, autoRefetchOnFocus);

  useEffect(() => {
    // Without an answer the stored list stays; an answer without a list empties it.
    if (!bookmarkRes) return;
    const list = bookmarkRes.bookmarkList ?? [];
    // Keeping the old array when nothing differs spares the atom's readers a render.
    setStored((current) => (isEqual(current, list) ? current : list));
  }, [bookmarkRes, setStored]);

  // Null tells that nothing is known yet, an empty list that nothing is tracked. One linked tag is
  // enough for a list, but only once there are flights to look it up in.
  const isUnknown = !bookmarkRes && stored.length === 0 && (!idMap || linkedTags.length === 0);
  const bookmarkedFlightList = isUnknown
    ? null
    : buildTrackedFlights(bookmarkRes?.bookmarkList ?? stored, linkedTags, idMap ?? {});

  return {
    ...operations,
    bookmarkedFlightList,
    // Leaving out the list means the hook's own; an explicit null is passed on and yields no
    // description.
    getFeedExtension: (flight?: OperatingFlightSegment | null, list?: TrackedFlightItem[] | null) =>
      buildFeedExtension(flight, list === undefined ? bookmarkedFlightList : list),
    refetch,
    syncFromNetworkIfNeeded,
    lastFetchedAt,
    isLoading:
      stored.length === 0 &&
      (bookmarkQuery.isFetching || !bookmarkQuery.isFetched || tagQuery.isFetching || !tagQuery.isFetched),
  };
}
