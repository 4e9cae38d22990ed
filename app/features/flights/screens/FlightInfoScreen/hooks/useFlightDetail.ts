/*
 * Builds the single object that the flight page works from. The flight from useShownFlight feeds
 * the events, tags and follow-up hooks, and all of these feed the tracking hook, so they must be
 * called in that order. On top of them sit the actions that need more than one part: closing,
 * linking tags and tracking on arrival.
 */
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { useCustomSwipeBack } from '@tarvo/core/navigation/useCustomSwipeBack';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useFlightNavigation } from '../../../hooks/useFlightNavigation';
import { useAfterTracking } from './useAfterTracking';
import { useFlightAlerts } from './useFlightAlerts';
import { useFlightEvents } from './useFlightEvents';
import { useFlightTags } from './useFlightTags';
import { useFlightTracking } from './useFlightTracking';
import { useOverlays } from './useOverlays';
import { useShownFlight } from './useShownFlight';

export type FlightDetail = ReturnType<typeof useFlightDetail>;

/**
 * Runs the action the first time isDue is true and not again while mounted: false, true, false,
 * true gives one call. The ref is set before the call, and the effect event makes the call use the
 * latest render's values.
 */
function useOnceWhen(isDue: boolean, action: () => void) {
  const isDone = useRef(false);
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!isDue || isDone.current) return;
    isDone.current = true;
    act();
  }, [isDue]);
}

/** Joins the parts of the flight screen, and holds the actions that span several of them. */
export function useFlightDetail(params: RouteParams['FlightInfoScreen']) {
  const navigation = useTypedNavigation();
  const shown = useShownFlight(params);
  const { flight } = shown;
  const { back } = useFlightNavigation(flight);
  const overlays = useOverlays();
  const events = useFlightEvents(flight, params.pageTrackingName);
  const tags = useFlightTags(flight, overlays);
  const next = useAfterTracking(flight, overlays);
  const tracking = useFlightTracking(shown, { overlays, events, tags, next });

  useFlightAlerts(shown.problem);
  useCustomSwipeBack(close);
  // A link's query arrives as text, and a link must not track a flight without a tap.
  useOnceWhen(
    params.autoTrack === true && flight !== undefined && next.isPushStateKnown && !next.isAwaitingOffers,
    () => {
      // toggle on a tracked flight would open the 'untrack' sheet, so a flight that is tracked
      // already is left alone.
      if (!flight?.isTracked) tracking.toggle();
    },
  );

  // From the flight list the way back is the one useFlightNavigation gives for this flight. The
  // swipe gesture uses this function too, so both ways out are logged alike.
  function close() {
    events.logPageTap('flightDetailClose');
    if (params.isFromFlightList) back();
    else navigation.goBack();
  }

  // Status is tested first, so an incompatible flight is not tracked for the sake of its bag. An
  // untracked one is tracked first, and its success opens 'linkPopup'.
  function linkTags() {
    if (!tags.isStatusCompatible) overlays.open('linkNotSupported');
    else if (flight?.isTracked) next.openTagScreen();
    else tracking.toggle({ withBag: true });
  }

  function onLinkLinePress() {
    if (!tags.linkedTag) return linkTags();
    navigation.navigate('GeneralStack', {
      screen: 'LuggoDetailModalScreen',
      params: { luggo: tags.linkedTag },
    });
  }

  // With a linked tag the two presses differ: the link line opens the tag's details, while the
  // baggage press opens the 'unlink' sheet. Without one, both lead to linkTags.
  return {
    ...shown,
    overlays,
    events,
    tags,
    next,
    tracking,
    back,
    close,
    onLinkLinePress,
    onBaggagePress: tags.isLinked ? () => overlays.open('unlink') : linkTags,
  };
}
