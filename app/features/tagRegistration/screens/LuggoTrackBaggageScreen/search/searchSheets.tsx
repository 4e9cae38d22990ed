/*
 * Renders the bottom sheets that interrupt choosing and linking a flight: a stop to pick, a
 * destination or flight status that rules linking out, and notifications that are off. None of
 * them holds state: visibility and dismissal come in through SheetProps, and what a press leads to
 * is handed in as a callback. Buttons with dismissOnPress leave closing to the modal, whereas the
 * stop buttons lack it, so whoever supplies onChoose has to close that sheet.
 */
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { openSystemSettings } from '@tarvo/core/device/openSystemSettings';
import type { AirportDetails, LuggoFlightSearchRow } from '@tarvo/core/domains/tags/flightSearchRows';
import { linkRefusalKeyOf } from '@tarvo/core/domains/tags/linkStatus';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { SheetProps } from '../../../hooks/useSheets';

const NOTIFICATION_IDS = TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen.NOTIFICATION_MODAL;
const TRANSIT = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProTransitFlightScreen };

interface TransitAirportSheetProps extends SheetProps {
  /**
   * While this is missing the sheet gets no buttons at all, so it has to be set before the sheet
   * is shown.
   */
  flight?: LuggoFlightSearchRow;
  /** Whether any of the member's tags can be followed there. */
  canChoose(stop: AirportDetails | null): boolean;
  /**
   * Gets the details of the pressed stop as they stand in the flight row, which may be null, so
   * the receiver has to cope with that.
   */
  onChoose(stop: AirportDetails | null): void;
}

export function TransitAirportSheet(props: TransitAirportSheetProps) {
  const { visible, flight, canChoose, onChoose, onDismiss } = props;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap(TRANSIT);
  // The hook runs on every render, hidden or not, so the Firebase event is handed over only while
  // the sheet is visible. Otherwise merely mounting the sheet would count as a view of the screen.
  useLogPageEvent({
    pageName: 'luggoProTransitFlightScreen',
    firebase: visible ? { eventType: 'screen', eventParams: TRANSIT } : undefined,
  });
  return (
    <CustomBottomSheetModal
      visible={visible}
      title={t('luggo_pro_multiple_stops_title')}
      message={t('luggo_pro_multiple_stops_message')}
      buttons={flight?.transitFlightAirports.map(({ viaAirport, viaAirportDetails }) => ({
        children: viaAirport,
        disabled: !canChoose(viaAirportDetails),
        onPress: () => onChoose(viaAirportDetails),
      }))}
      onDismiss={() => {
        // The tap is logged before the dismissal is passed on, since this sheet takes onDismiss
        // apart instead of spreading it into the modal as the others do.
        logTap('luggoProTransitFlightCloseTransitFlightModalByBackdropTap');
        onDismiss();
      }}
    />
  );
}

/**
 * The city is filled into the translated message, so it has to be in the user's language already.
 */
export function DestinationNotSupportedSheet({
  city,
  onMoreInfoPress,
  ...sheet
}: SheetProps & { city: string; onMoreInfoPress(): void }) {
  const { t } = useSprintfTranslation();
  return (
    <CustomBottomSheetModal
      {...sheet}
      title={t('luggo_destination_not_supported_title')}
      message={t('luggo_destination_not_supported_message', city)}
      buttons={[
        {
          children: t('luggo_pro_health_check_step_accordion_title'),
          dismissOnPress: true,
          onPress: onMoreInfoPress,
        },
        { children: t('luggo_register_lost_cancel'), dismissOnPress: true, variant: 'secondaryWhite' },
      ]}
    />
  );
}

/**
 * The status picks the message through linkRefusalKeyOf, which is also called when the status is
 * null or missing.
 */
export function FlightStatusNotLinkableBottomSheetModal({
  flightStatus,
  ...sheet
}: SheetProps & { flightStatus?: string | null }) {
  const { t } = useSprintfTranslation();
  return (
    <CustomBottomSheetModal
      {...sheet}
      title={t('luggo_flight_link_flight_status_not_supported_title')}
      message={t(linkRefusalKeyOf(flightStatus))}
      buttons={[{ children: t('luggo_link_flight_search_flight_search'), dismissOnPress: true }]}
    />
  );
}

/**
 * Both buttons end in onProceed, so turning notifications on is an offer and not a condition for
 * going on.
 */
export function LinkNotificationSheet({ onProceed, ...sheet }: SheetProps & { onProceed(): void }) {
  const { t } = useSprintfTranslation();

  // Goes on at once and does not wait for the user to return from the settings, so onProceed must
  // not count on the permission having changed.
  function openSettings() {
    openSystemSettings();
    onProceed();
  }

  return (
    <CustomBottomSheetModal
      {...sheet}
      hasCloseButton
      closeButtonTestID={NOTIFICATION_IDS.CLOSE_BUTTON}
      message={t('turn_on_push_notifications')}
      buttons={[
        {
          children: t('settings_language_settings_button'),
          dismissOnPress: true,
          onPress: openSettings,
          testID: NOTIFICATION_IDS.SETTINGS_BUTTON,
        },
        {
          children: t('maybe_later'),
          variant: 'secondaryWhite',
          dismissOnPress: true,
          onPress: onProceed,
          testID: NOTIFICATION_IDS.MAYBE_LATER_BUTTON,
        },
      ]}
    />
  );
}
