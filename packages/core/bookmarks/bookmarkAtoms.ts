import type { BookmarkItem } from '@tarvo/api/records';
import { atom } from 'jotai';
import { persistedAtom } from '../storage/persistedAtom';

/** The server's last list of flight bookmarks. */
export const bookmarksAtom = persistedAtom<BookmarkItem[]>('bookmarks', []);

/** In epoch milliseconds. It only grows. */
export const trackedFlightsLastFetchedAtAtom = persistedAtom<number | null>(
  'trackedFlightsLastFetchedAt',
  null,
);

export const hasSyncedFlightBookmarksThisConnectionAtom = atom(false);
