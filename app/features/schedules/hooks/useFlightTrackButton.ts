import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { flightInfoConfigAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { TrackButtonStatus, trackButtonStatusOf } from '@tarvo/core/domains/flights/trackButton';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { hasLinkedTag } from '@tarvo/core/domains/tags/linkedTags';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useAtomValue } from 'jotai';
import { useRef } from 'react';
import { useUntrackFlight } from './useUntrackFlight';

/** A second press this soon was meant for the button as it was. */
const DOUBLE_PRESS_MS = 1000;

/** Asks the host to get the traveller's consent, since untracking will unlink a baggage tag too. */
export type UntrackRequest = (request: { flightId: string }) => void;

export function useFlightTrackButton(flightId?: string, onRequestUntrackWhenLinked?: UntrackRequest) {
  const navigation = useTypedNavigation();
  const isEnabled = useAtomValue(flightInfoConfigAtom)?.flightCard?.isBookmarkButtonEnabled === true;
  const { idMap } = useAtomValue(flightsAtom);
  const flight = isEnabled && flightId ? idMap?.[flightId] : undefined;
  const { airport } = useFlightMetaUtil(flight);
  const [tagList] = useLuggoGetTagsQuery({ enabled: false });
  const untrack = useUntrackFlight();
  const lastPressAt = useRef(-Infinity);

  const trackButtonStatus = flight && trackButtonStatusOf(flight);
  const isBookmarked = trackButtonStatus === TrackButtonStatus.Bookmarked;

  function handleTrackButtonPress() {
    const isRepeated = performance.now() - lastPressAt.current < DOUBLE_PRESS_MS;
    if (!flight || !flightId || isRepeated) return;
    lastPressAt.current = performance.now();
    if (trackButtonStatus === TrackButtonStatus.UnBookmarked) {
      navigation.navigate('GeneralStack', {
        screen: 'FlightInfoScreen',
        params: { flightId, autoTrack: true },
      });
    } else if (isBookmarked) {
      if (onRequestUntrackWhenLinked && hasLinkedTag(flight, airport, tagList?.tags))
        onRequestUntrackWhenLinked({ flightId });
      else untrack(flightId, false);
    }
  }

  return { trackButtonStatus, handleTrackButtonPress, isBookmarked };
}
