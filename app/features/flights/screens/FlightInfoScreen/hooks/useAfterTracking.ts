import { StackActions } from '@react-navigation/native';
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { useBookmarkApi } from '@tarvo/core/domains/bookmarks/useBookmarkApi';
import { useExclusiveForYouList } from '@tarvo/core/domains/home/recommendations/useExclusiveForYouList';
import { useIsNotificationPermissionGranted } from '@tarvo/core/domains/notifications/useIsNotificationPermissionGranted';
import { goBack, navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { useLatest } from '@tarvo/core/storage/useLatest';
import { network } from '@tarvo/platform/network';
import { useRef, useState } from 'react';
import type { Overlays } from './useOverlays';

export type AfterTracking = ReturnType<typeof useAfterTracking>;

/** Where the traveller is led once the flight is tracked: to link tags, and on to the confirmation. */
export function useAfterTracking(flight: OperatingFlightSegment | undefined, overlays: Overlays) {
  const navigation = useTypedNavigation();
  const { bookmarkQuery } = useBookmarkApi('flight');
  const offers = useExclusiveForYouList({ enabled: false }, flight);
  const isAwaitingOffers = useIsWorthWaiting(offers.isLoading);
  const isPushGranted = useIsNotificationPermissionGranted();
  const [isProLinked, setIsProLinked] = useState(false);
  const isConfirmationOwed = useRef(false);

  function askForPushIfNeeded() {
    if (!isPushGranted) overlays.open('pushPermission');
  }

  /**
   * With nothing to recommend, a sheet stands in for the confirmation screen, which asks for notifications by itself.
   * The tag screen is in front when it reports, so it is left through the container.
   */
  function confirm({ isOnTagScreen = false } = {}) {
    if (!flight) return;
    const hasOffers = network.isConnected() !== false && offers.exclusiveForYouData.items.length > 0;
    const params = { flightId: flight.id };

    if (!hasOffers) {
      if (isOnTagScreen) goBack();
      overlays.open('options');
      askForPushIfNeeded();
    } else if (isOnTagScreen)
      navigationRef.dispatch(StackActions.replace('FlightBookmarkSuccessScreen', params));
    else navigation.navigate('GeneralStack', { screen: 'FlightBookmarkSuccessScreen', params });
  }

  function reportBagTracked() {
    void bookmarkQuery.refetch();
    goBack();
    overlays.open(isPushGranted ? 'bagTracked' : 'pushPermission');
  }

  // The tag screen reports back long after the render that opened it. The offers arrive meanwhile.
  const latest = useLatest({ confirm, reportBagTracked });

  function openTagScreen({ isJustTracked = false } = {}) {
    isConfirmationOwed.current = false;
    navigation.navigate('GeneralStack', {
      screen: 'LuggoTrackBaggageScreen',
      params: {
        flightInfo: flight,
        onBackButtonPress: isJustTracked ? () => latest.current.confirm() : undefined,
        onTrackBaggageSuccess(hasProTag) {
          setIsProLinked(hasProTag);
          if (isJustTracked) latest.current.confirm({ isOnTagScreen: true });
          else latest.current.reportBagTracked();
        },
      },
    });
  }

  return {
    isProLinked,
    isPushStateKnown: isPushGranted !== undefined,
    isAwaitingOffers,
    askForPushIfNeeded,
    openTagScreen,
    onTracked(withBag: boolean) {
      void offers.refetch();
      isConfirmationOwed.current = withBag;
      if (withBag) overlays.open('linkPopup');
      else confirm();
    },
    onLinkPopupDismissed() {
      if (isConfirmationOwed.current) confirm();
      isConfirmationOwed.current = false;
    },
  };
}
