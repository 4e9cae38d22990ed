/*
 * Keeps the tracked flights' data at hand between fetches. The lists and the fetch time go through
 * persisted storage, while the sync flag is a plain atom and starts as false at each launch.
 */
import { mendAs } from '@tarvo/api/mend';
import type { BookmarkItem, LuggoTag } from '@tarvo/api/records';
import { atom } from 'jotai';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';

/** The server's last list of flight bookmarks. */
export const bookmarksAtom = persistedAtom<BookmarkItem[]>(
  'bookmarks',
  [],
  createJSONStorage(mendAs('BookmarkItem[]')),
);

export const tagsAtom = persistedAtom<LuggoTag[]>('tags', [], createJSONStorage(mendAs('LuggoTag[]')));

/** In epoch milliseconds. It only grows. */
export const trackedFlightsLastFetchedAtAtom = persistedAtom<number | null>(
  'trackedFlightsLastFetchedAt',
  null,
);

/**
 * One flag for all screens, so that a sync by one counts for the others.
 */
export const hasSyncedFlightBookmarksThisConnectionAtom = atom(false);
