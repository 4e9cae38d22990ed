import { getActiveTags, isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useLuggoGetTagsLazyQuery } from '@tarvo/core/domains/tags/tagQueries';
import { useLuggoAnnouncementAndMaintenance } from '@tarvo/core/domains/tags/useLuggoAnnouncementAndMaintenance';
import { unlessStalled, useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useState } from 'react';
import { useWhileFocused } from '../../hooks/useWhileFocused';

export function useCentreData() {
  const [payload, tagsQuery] = useLuggoGetTagsLazyQuery();
  const [announcement, announcementQuery, isUnderMaintenance] = useLuggoAnnouncementAndMaintenance();
  const [isRefreshing, setIsRefreshing] = useState(false);

  async function reload() {
    await Promise.all([tagsQuery.refetch(), unlessStalled(announcementQuery.refetch())]);
  }

  async function refresh() {
    setIsRefreshing(true);
    await reload();
    setIsRefreshing(false);
  }

  useWhileFocused(reload);
  const isNoticeComing = useIsWorthWaiting(announcementQuery.isFetching);
  const isFetching = tagsQuery.isFetching || isNoticeComing;

  return {
    basicTags: getActiveTags(payload?.tags).filter((tag) => !isLuggoPro(tag)),
    announcement,
    isUnderMaintenance,
    isLoading: isFetching && !isRefreshing,
    // Offline the refresh ends only with the network, and must not spin until then.
    isRefreshing: isRefreshing && isFetching,
    refresh,
  };
}
