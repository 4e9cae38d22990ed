/*
 * Keeps the recent searches in a persisted list and gives a component the means to change it.
 * Adding and removing pass updaters to the atom, so they start from its current list and not from
 * that of the last render.
 */
import { useAtom } from 'jotai';
import { persistedAtom } from '../storage/persistedAtom';
import { normalizeString } from '../text/wordSearch';
import type { FlightSuggestion } from './suggestions';

export interface TransportRecentSearch {
  id: string;
  query: string;
  timestamp: number;
  /** The suggestion or chip that the search stands for. A plain text has none. */
  searchKey?: FlightSuggestion;
}

const MAX_ENTRIES = 10;

/** Newest first. */
const transportRecentSearchAtom = persistedAtom<TransportRecentSearch[]>('transportRecentSearchAtom', []);

/**
 * Searches are compared by normalised text, so "Café" and "cafe" are one.
 */
function withSearch(entries: TransportRecentSearch[], query: string, searchKey?: FlightSuggestion) {
  const isSame = (entry: TransportRecentSearch) => normalizeString(entry.query) === normalizeString(query);
  // Repeating the newest search changes nothing: its entry keeps its id, time and `searchKey`.
  if (entries[0] && isSame(entries[0])) return entries;
  const timestamp = Date.now();
  const added = { id: `${timestamp}-${searchKey?.id ?? query}`, query, timestamp, searchKey };
  // An older match is dropped before the cut, so repeating one of ten searches moves it to the
  // front and loses no other. An eleventh distinct one pushes out the oldest.
  return [added, ...entries.filter((entry) => !isSame(entry))].slice(0, MAX_ENTRIES);
}

export function useTransportRecentSearch() {
  const [recentSearches, setRecentSearches] = useAtom(transportRecentSearchAtom);

  return {
    recentSearches,
    addRecentSearch(text: string, searchKey?: FlightSuggestion) {
      const query = text.trim();
      if (query) setRecentSearches((entries) => withSearch(entries, query, searchKey));
    },
    removeRecentSearch: (id: string) =>
      setRecentSearches((entries) => entries.filter((entry) => entry.id !== id)),
    clearAllRecentSearches: () => setRecentSearches([]),
  };
}
