/*
 * Draws the one or two buttons at the foot of the flight page, and nothing until there is a
 * flight. Both call the same toggle and share its lock, so a press on one also holds off the
 * other. The second, which tracks and goes on to link a bag, appears only for an untracked flight
 * that is linkable and has a compatible status.
 */
import { TrackButtonStatus, trackButtonStatusOf } from '@tarvo/core/domains/flights/trackButton';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { TrackFlightButton } from '../../components/TrackFlightButton';
import type { FlightDetail } from './hooks/useFlightDetail';

const IDS = TEST_IDS.flightDetailPage.trackFlight;

export function TrackButtons({ detail: { flight, tracking, tags } }: { detail: FlightDetail }) {
  const { t } = useSprintfTranslation();
  if (!flight) return null;
  const { isTracked } = flight;

  // On a tracked flight the first button removes nothing by itself: toggle opens the 'untrack'
  // sheet. Each button has its own loading flag, so only the pressed one need show that a request
  // is being sent.
  return (
    <>
      <TrackFlightButton
        buttonText={t(isTracked ? 'flight_details_remove_flight_button' : 'flight_details_save_this_flight')}
        isBookmarked={isTracked}
        isDisabled={trackButtonStatusOf(flight) === TrackButtonStatus.Disabled}
        isLoading={tracking.isBusy}
        isDebounceDisabled={tracking.isLocked}
        testID={IDS.TRACK_BUTTON}
        onPress={() => tracking.toggle()}
      />
      {tags.isLinkable && tags.isStatusCompatible && !isTracked && (
        <TrackFlightButton
          buttonText={t('flight_details_save_this_flight_and_track_bag')}
          isLoading={tracking.isBusyWithBag}
          isDebounceDisabled={tracking.isLocked}
          testID={IDS.TRACK_BUTTON_AND_TRACK_BAG}
          onPress={() => tracking.toggle({ withBag: true })}
        />
      )}
    </>
  );
}
