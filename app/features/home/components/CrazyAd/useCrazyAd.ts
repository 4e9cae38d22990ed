/*
 * Fetches the advertisements and their settings on mount, picks one that is due and tells the host
 * whether to show it. The choice and the dismissal are local state, while the blacklist and the
 * last-seen time go to shared atoms. The host must call the show and dismiss callbacks for those
 * to be updated.
 */
import type { ContentfulAdvertisement } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { CONFIG_IDS } from '@tarvo/core/domains/content/ids/configs';
import { useMetaContentfulConfigLazyQuery } from '@tarvo/core/domains/content/queries/configs';
import { useMetaContentfulAdvertisementListLazyQuery } from '@tarvo/core/domains/content/queries/promotions';
import {
  chooseDueAdvertisement,
  crazyAdBlacklistedIdsAtom,
  crazyAdLastSeenTimestampAtom,
} from '@tarvo/core/domains/home/advertisements/advertisementChoice';
import { useModal } from '@tarvo/ui/providers/modal/modalContext';
import { union } from 'es-toolkit';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useState } from 'react';

/** Chooses at most one advertisement in the life of its host. One that is not due then waits for the next run. */
export function useCrazyAd() {
  const { isModalOpen } = useModal();
  const logTap = useLogTap();
  const [, listQuery] = useMetaContentfulAdvertisementListLazyQuery();
  const [, configQuery] = useMetaContentfulConfigLazyQuery(CONFIG_IDS.ADVERTISEMENTS);
  const setBlacklist = useSetAtom(crazyAdBlacklistedIdsAtom);
  const setLastSeen = useSetAtom(crazyAdLastSeenTimestampAtom);
  const [advertisement, setAdvertisement] = useState<ContentfulAdvertisement>();
  const [isDismissed, setIsDismissed] = useState(false);

  // Both refetches run in parallel, and the choice waits for the two results. A missing list
  // counts as empty.
  const choose = useEffectEvent(async () => {
    const [list, config] = await Promise.all([listQuery.refetch(), configQuery.refetch()]);
    const minutesBetween = config.data?.data?.json?.minutesBetweenAdvertisements;
    setAdvertisement(chooseDueAdvertisement(list.data?.data?.advertisements ?? [], minutesBetween));
  });
  useEffect(() => void choose(), []);

  function onCrazyAdDismiss({ id }: ContentfulAdvertisement, dontShowAgain: boolean) {
    if (dontShowAgain) {
      // The union keeps an id from being listed twice.
      setBlacklist((ids) => union(ids, [id]));
      logTap('crazyAdDontShow', { adID: id });
    }
    setIsDismissed(true);
  }

  // An open modal merely holds the advertisement back; the choice stays in state and shows once
  // that modal closes.
  return {
    visible: advertisement !== undefined && !isDismissed && !isModalOpen,
    advertisement,
    // Stamped on showing, not on choosing, so a held-back advertisement doesn't count as seen.
    onCrazyAdShow: () => setLastSeen(Date.now()),
    onCrazyAdDismiss,
  };
}
