/*
 * Builds the header options of a timetable list and decides what going back means there. The
 * header's back button and the device's back key both run goBack, so they undo the same things. A
 * flight list opened with showBackBtn clears its search and leaves the screen, while other flight
 * lists restore the snapshot and stay. If there is neither a screen to leave nor an open overlay,
 * the config's own header passes through as it is.
 */
import { useIsFocused } from '@react-navigation/native';
import { restoreOverlaySnapshot } from '@tarvo/core/domains/schedules/flights/search/overlaySnapshot';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportListConfig } from '@tarvo/core/domains/schedules/listConfig';
import { clearSearch, closeSearch } from '@tarvo/core/domains/schedules/searchActions';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { backKey } from '@tarvo/platform/backKey';
import type { HeaderOptions } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

/** The screen's header. On a flight list, going back from the search overlay undoes what was done in it. */
export function useListHeader({ type, route, headerConfig }: TransportListConfig): HeaderOptions {
  const navigation = useTypedNavigation();
  const isFocused = useIsFocused();
  const isFlight = type === 'flight';
  // The atom is read before the type is tested, because a hook may not be skipped on some renders.
  const isOverlayOpen = useAtomValue(getTransportFilterAtoms(type).isShowOverlayAtom) && isFlight;
  const leavesScreen = isFlight && route.params?.showBackBtn === true;

  function goBack() {
    if (leavesScreen) clearSearch(type);
    else restoreOverlaySnapshot();
    closeSearch(type);
    if (leavesScreen) navigation.goBack();
  }

  const onBackKey = useEffectEvent(() => {
    goBack();
    // True claims the key press, so nothing further happens on it.
    return true;
  });

  useEffect(() => {
    // What subscribe returns becomes the effect's cleanup, so the key is given up once the overlay
    // closes or another screen covers the list.
    if (isOverlayOpen && isFocused) return backKey.subscribe(() => onBackKey());
  }, [isOverlayOpen, isFocused]);

  if (!leavesScreen && !isOverlayOpen) return headerConfig;
  return {
    ...headerConfig,
    headerLeftButtonType: 'back',
    headerLeftButtonTestID: TEST_IDS.transportListViewPage.listingPage.BACK_BUTTON,
    onHeaderLeftButtonPress: goBack,
  };
}
