/*
 * Describes the sheet that confirms untracking a flight and the one that offers to add a further
 * flight. Both adapt to the flight detail, and their handlers pass the work on to its tracking and
 * back functions.
 */
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { CustomBottomSheetModalProps as Sheet } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { FlightDetail } from '../hooks/useFlightDetail';

const IDS = TEST_IDS.flightDetailPage.trackFlight;

/**
 * For a linked flight the texts speak of unlinking too, and a message is added; the proceed action
 * is tracking.untrack in both cases.
 */
export const untrackSheet = (t: Translate, { tags: { isLinked }, tracking }: FlightDetail): Sheet => ({
  title: t(
    isLinked
      ? 'flight_detail_unlink_and_remove_bookmark_popup_title'
      : 'flight_details_remove_flight_confirmation_title',
  ),
  message: isLinked ? t('flight_detail_unlink_and_remove_bookmark_popup_message') : undefined,
  buttons: [
    {
      children: t(
        isLinked
          ? 'flight_detail_unlink_and_remove_bookmark_popup_proceed'
          : 'flight_details_remove_flight_confirmation_ok',
      ),
      testID: IDS.UNTRACK_FLIGHT_BUTTON,
      onPress: tracking.untrack,
    },
    { children: t('generic_cancel'), variant: 'secondaryWhite', testID: IDS.CANCEL_UNTRACK_BUTTON },
  ],
});

export function optionsSheet(t: Translate, { flight, back, events }: FlightDetail): Sheet {
  // A missing flight counts as a departure.
  const isArrival = Boolean(flight?.arrival);
  const returning = {
    children: t('flight_details_bookmark_returning_flight_button'),
    testID: IDS[isArrival ? 'arrival' : 'departure'].ADD_RETURNING_FLIGHT_BUTTON,
    // Waits for the next frame, so the caller can close this sheet first; the tap is logged before
    // back runs. An arrival calls back(false), a departure back(true).
    onPress() {
      requestAnimationFrame(() => back(!isArrival));
      events.logTap('addReturningFlight');
    },
  };
  // Offered for arrivals alone, hence the fixed arrival test id. The second argument of back sets
  // it apart from an arrival's returning flight.
  const connecting = {
    children: t('flight_details_bookmark_connecting_flight_button'),
    testID: IDS.arrival.ADD_CONNECTING_FLIGHT_BUTTON,
    onPress() {
      requestAnimationFrame(() => back(false, true));
      events.logTap('addConnectingFlight');
    },
  };

  return {
    title: t('flight_details_bookmark_option_bottom_sheet_title'),
    message: t('flight_details_bookmark_returning_flight_title'),
    hasCloseButton: true,
    closeButtonTestID: IDS.CROSS_ICON,
    buttons: isArrival ? [returning, connecting] : [returning],
  };
}
