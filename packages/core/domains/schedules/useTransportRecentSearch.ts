/*
 * Keeps the list of recent searches in a persisted atom, so every user of the hook shares one
 * list. Each new entry is stamped here and handed to withNewestSearch, which decides how it joins
 * the others.
 */
import { useAtom } from 'jotai';
import { withNewestSearch } from '../../lists/withNewestSearch';
import { persistedAtom } from '../../storage/persistedAtom';
import type { FlightSuggestion } from './suggestions';

export interface TransportRecentSearch {
  id: string;
  query: string;
  timestamp: number;
  /** The suggestion or chip that the search stands for. A plain text has none. */
  searchKey?: FlightSuggestion;
}

/** Newest first. */
const transportRecentSearchAtom = persistedAtom<TransportRecentSearch[]>('transportRecentSearchAtom', []);

function withSearch(entries: TransportRecentSearch[], query: string, searchKey?: FlightSuggestion) {
  const timestamp = Date.now();
  // The text or suggestion id is part of the id, since two searches added within one millisecond
  // share a timestamp.
  const added = { id: `${timestamp}-${searchKey?.id ?? query}`, query, timestamp, searchKey };
  return withNewestSearch(entries, added);
}

export function useTransportRecentSearch() {
  const [recentSearches, setRecentSearches] = useAtom(transportRecentSearchAtom);

  return {
    recentSearches,
    addRecentSearch(text: string, searchKey?: FlightSuggestion) {
      const query = text.trim();
      // The updater form lets several searches added in one go build on each other instead of on
      // the last rendered list.
      if (query) setRecentSearches((entries) => withSearch(entries, query, searchKey));
    },
    removeRecentSearch: (id: string) =>
      setRecentSearches((entries) => entries.filter((entry) => entry.id !== id)),
    clearAllRecentSearches: () => setRecentSearches([]),
  };
}
