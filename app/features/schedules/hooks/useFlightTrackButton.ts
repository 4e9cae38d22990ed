/*
 * Turns a flight id into the state of a track button and the handler for its press. The flight is
 * looked up in the shared flights atom, and only while the config switches the button on. Without
 * a flight the status is undefined and a press does nothing. A press on an untracked flight opens
 * its detail screen with autoTrack set, and a press on a tracked one goes on to the host or
 * straight to untracking.
 */
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { flightInfoConfigAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { TrackButtonStatus, trackButtonStatusOf } from '@tarvo/core/domains/flights/trackButton';
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { hasLinkedTag } from '@tarvo/core/domains/tags/linkedTags';
import { useLuggoGetTagsQuery } from '@tarvo/core/domains/tags/useLuggoGetTagsQuery';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useIsFirstPress } from '@tarvo/ui/hooks/useIsFirstPress';
import { useAtomValue } from 'jotai';
import { useUntrackFlight } from './useUntrackFlight';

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
  const isFirstPress = useIsFirstPress();

  const trackButtonStatus = flight && trackButtonStatusOf(flight);
  const isBookmarked = trackButtonStatus === TrackButtonStatus.Bookmarked;

  function handleTrackButtonPress() {
    // The first-press check comes last, so a press made while there is no flight does not reach
    // it.
    if (!flight || !flightId || !isFirstPress()) return;
    if (trackButtonStatus === TrackButtonStatus.UnBookmarked) {
      navigation.navigate('GeneralStack', {
        screen: 'FlightInfoScreen',
        params: { flightId, autoTrack: true },
      });
    } else if (isBookmarked) {
      // A host that gave no callback gets the flight untracked even with a tag linked. The false
      // leaves that link in place.
      if (onRequestUntrackWhenLinked && hasLinkedTag(flight, airport, tagList?.tags))
        onRequestUntrackWhenLinked({ flightId });
      else untrack(flightId, false);
    }
  }

  return { trackButtonStatus, handleTrackButtonPress, isBookmarked };
}
