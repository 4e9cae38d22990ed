/*
 * Loads the tags and the announcement and turns them into what the landing screen draws.
 * Remembered tags fill in until the request answers, so the screen can show a list early. Gaining
 * the focus and pulling down both run reload, but only the pull raises the flag for the spinner.
 */
import { useQueryClient } from '@tanstack/react-query';
import { tagsAtom } from '@tarvo/core/domains/bookmarks/bookmarkAtoms';
import { renewTags } from '@tarvo/core/domains/tags/tagCache';
import { getActiveTags, isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagsLazyQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useLuggoAnnouncementAndMaintenance } from '@tarvo/core/domains/tags/useLuggoAnnouncementAndMaintenance';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { unlessStalled, useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useLastHeard } from '@tarvo/core/storage/useLastHeard';
import { useState } from 'react';

export function useCentreData() {
  const [payload, tagsQuery] = useLuggoGetTagsLazyQuery();
  const tags = useLastHeard(tagsAtom, payload?.tags);
  const [announcement, announcementQuery, isUnderMaintenance] = useLuggoAnnouncementAndMaintenance();
  const queryClient = useQueryClient();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isNoticeComing = useIsWorthWaiting(announcementQuery.isLoading);

  // Both requests start before the first await, so they run side by side. unlessStalled wraps only
  // the announcement.
  async function reload() {
    const answers = [tagsQuery.refetch(), unlessStalled(announcementQuery.refetch())];
    renewTags(queryClient);
    await Promise.all(answers);
  }

  async function refresh() {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  }

  useOnFocusChange({ onFocus: reload });

  // With remembered tags a pending request doesn't count as loading, though an announcement worth
  // waiting for still does. basicTags holds the active tags that are not pro ones.
  return {
    // The list is asked for only once the screen has the focus. Until it comes, the tags that the phone knows will do.
    tagList: {
      ...tagsQuery,
      data: payload ?? tags[0],
      isLoading: (tagsQuery.isPending && tags.length === 0) || isNoticeComing,
    },
    basicTags: getActiveTags(tags).filter((tag) => !isLuggoPro(tag)),
    announcement,
    isUnderMaintenance,
    // Offline the refresh ends only with the network, and must not spin until then.
    isRefreshing: isRefreshing && (tagsQuery.isFetching || announcementQuery.isFetching),
    refresh,
  };
}
