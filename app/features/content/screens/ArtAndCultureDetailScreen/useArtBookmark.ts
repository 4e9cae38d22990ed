import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useEffect } from 'react';
import { logPress } from './logPress';

const debug = debugLogger('tarvo:app:screens:ArtAndCultureDetailScreen');

export function useArtBookmark(uniqueId: string) {
  const { bookmarkQuery, bookmarkRes, addBookmark, deleteBookMark } = useBookmarkApi('art');
  const { refetch } = bookmarkQuery;
  const isBookmarked = bookmarkRes?.bookmarkList?.some(({ id }) => id === uniqueId) ?? false;

  useEffect(() => void refetch(), [refetch]);

  function toggle() {
    logPress(isBookmarked ? 'unbookmark button' : 'bookmark button');
    const write = isBookmarked ? deleteBookMark : addBookmark;
    write(uniqueId, refetch, (error) => debug('Failed to change the bookmark:', error));
  }

  return [isBookmarked, toggle] as const;
}
