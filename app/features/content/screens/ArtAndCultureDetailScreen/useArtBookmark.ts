/*
 * Tells whether a programme is bookmarked and offers a toggle that adds or removes it.
 */
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { logPress } from './logPress';

const debug = debugLogger('tarvo:app:screens:ArtAndCultureDetailScreen');

export function useArtBookmark(uniqueId: string) {
  const { bookmarkRes, addBookmark, deleteBookMark } = useBookmarkApi('art', { enabled: true });
  // Derived from the fetched list, not kept as local state; it is false until that list arrives.
  const isBookmarked = bookmarkRes?.bookmarkList?.some(({ id }) => id === uniqueId) ?? false;

  function toggle() {
    logPress(isBookmarked ? 'unbookmark button' : 'bookmark button');
    const write = isBookmarked ? deleteBookMark : addBookmark;
    // A failed write reaches only the debug log.
    write(uniqueId, undefined, (error) => debug('Failed to change the bookmark:', error));
  }

  return [isBookmarked, toggle] as const;
}
