/*
 * While mounted, listens to the query cache and keeps a stored time of the newest successful fetch
 * among the watched queries. The time lives in an atom, so its readers share it, and `Math.max`
 * keeps an older result from moving it back.
 */
import { matchQuery, useQueryClient } from '@tanstack/react-query';
import { network } from '@tarvo/platform/network';
import { useAtom } from 'jotai';
import { useEffect } from 'react';
import { TAG_LIST_QUERY_KEY } from '../tags/useLuggoGetTagsQuery';
import { trackedFlightsLastFetchedAtAtom } from './bookmarkAtoms';
import { bookmarkListsKey } from './useBookmarkApi';

const SOURCES = [{ queryKey: bookmarkListsKey('flight') }, { queryKey: TAG_LIST_QUERY_KEY, exact: true }];

/** When the flight bookmarks or the tags last arrived over a connection known to be up. */
export function useLastFetchedAt() {
  const queryClient = useQueryClient();
  const [lastFetchedAt, setLastFetchedAt] = useAtom(trackedFlightsLastFetchedAtAtom);

  useEffect(
    () =>
      queryClient.getQueryCache().subscribe((event) => {
        // `manual` marks data written into the cache by hand, such as with `setQueryData`, which
        // proves no fetch.
        if (
          event.type !== 'updated' ||
          event.action.type !== 'success' ||
          event.action.manual ||
          !network.isConnected()
        )
          return;
        // The flight key matches every query that begins with it, the tag key just itself.
        if (SOURCES.some((source) => matchQuery(source, event.query)))
          setLastFetchedAt((stored) => Math.max(stored ?? 0, event.query.state.dataUpdatedAt));
      }),
    [queryClient, setLastFetchedAt],
  );

  return lastFetchedAt;
}
