/*
 * Keeps the recent searches in one persisted atom, which all users of the hook share, and lets
 * them add and remove entries.
 */
import { useAtom } from 'jotai';
import { withNewestSearch } from '../../lists/withNewestSearch';
import { persistedAtom } from '../../storage/persistedAtom';

export interface RecentSearchEntry {
  id: string;
  query: string;
  timestamp: number;
}

/** Newest first. */
const recentSearchAtom = persistedAtom<RecentSearchEntry[]>('recentSearchAtom', []);

export function useRecentSearch() {
  const [recentSearches, setRecentSearches] = useAtom(recentSearchAtom);

  function addRecentSearch(text: string) {
    const timestamp = Date.now();
    // The time of adding doubles as the id used for removal. Text of blanks alone trims to nothing
    // and is not stored.
    const added = { id: String(timestamp), query: text.trim(), timestamp };
    if (added.query) setRecentSearches((entries) => withNewestSearch(entries, added));
  }

  function removeRecentSearch(id: string) {
    setRecentSearches((entries) => entries.filter((entry) => entry.id !== id));
  }

  return { recentSearches, addRecentSearch, removeRecentSearch };
}
