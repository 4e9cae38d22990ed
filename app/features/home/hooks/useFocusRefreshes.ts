/*
 * Starts a set of independent refreshes at each focus of the screen, none of which waits for
 * another. Tracked flights may skip their first turn, and notifications are set up again only
 * under a condition. The tags alone need an inner order: read them, refresh their devices, then
 * renew the cache once more.
 */
import { useQueryClient } from '@tanstack/react-query';
import { FEATURE_MAINTENANCE_IDS } from '@tarvo/core/domains/content/ids/featureMaintenance';
import { useExclusiveForYouList } from '@tarvo/core/domains/home/recommendations/useExclusiveForYouList';
import { useNotification } from '@tarvo/core/domains/notifications/notificationContext';
import { readOwnTags } from '@tarvo/core/domains/tags/ownTags';
import { renewTags } from '@tarvo/core/domains/tags/tagCache';
import { useLuggoRefreshDeviceInfoMutation } from '@tarvo/core/domains/tags/tagMutations';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { network } from '@tarvo/platform/network';
import { useFeatureMaintenance } from '@tarvo/ui/hooks/useFeatureMaintenance';
import { noop } from 'es-toolkit';
import { useRef } from 'react';

/** What is read again each time the home tab comes to the front. */
export function useFocusRefreshes(refetchTrackedFlights: () => void) {
  const [checkFlightMaintenance] = useFeatureMaintenance(FEATURE_MAINTENANCE_IDS.FLIGHT);
  const queryClient = useQueryClient();
  const [, deviceInfoRefresh] = useLuggoRefreshDeviceInfoMutation();
  const { isNotificationHandlersSetupRef, setupNotificationManually } = useNotification();
  // Disabled here, so that the refetch on focus decides when the list is read.
  const exclusiveForYou = useExclusiveForYouList({ enabled: false });
  // The list fetches itself when the screen is created. A link may have led elsewhere since.
  const isFirstRefresh = useRef(useTypedNavigation().isFocused());

  // If the screen has focus when the hook first runs, the first call only clears the flag. If it
  // is created in the background, the flag starts as false and the first focus already refetches.
  // Without a connection nothing is asked.
  function refreshTrackedFlights() {
    if (isFirstRefresh.current) isFirstRefresh.current = false;
    else if (network.isConnected()) refetchTrackedFlights();
  }

  // A failed read becomes undefined and ends the function just as an empty list does, before any
  // device is refreshed.
  async function refreshTags() {
    const answer = readOwnTags().catch(noop);
    renewTags(queryClient);
    const tags = await answer;
    if (!tags?.length) return;
    // It brings the places where the bags were last seen.
    await deviceInfoRefresh.mutateAsync(tags.map(({ id }) => id));
    renewTags(queryClient);
  }

  useOnFocusChange({
    onFocus() {
      refreshTrackedFlights();
      void checkFlightMaintenance();
      void refreshTags();
      // The ref is read at the moment of focus, so a setup finished since the last render counts.
      if (isNotificationHandlersSetupRef.current) void setupNotificationManually();
      void exclusiveForYou.refetch();
    },
  });
}
