/*
 * Describes the sheets about linking a tag to a flight. Each function only builds props, picking
 * texts and buttons from the flight detail, and leaves showing and closing to the caller, which is
 * why some buttons carry no handler.
 */
import { linkRefusalKeyOf } from '@tarvo/core/domains/tags/linkStatus';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { CustomBottomSheetModalProps as Sheet } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { FlightDetail } from '../hooks/useFlightDetail';

const IDS = TEST_IDS.flightDetailPage.trackFlight.luggoModal;

/**
 * Both buttons log their tap, but only proceed leads on to the tag screen. The dismissal handler
 * is separate from both.
 */
export const linkPopupSheet = (t: Translate, { next, events }: FlightDetail): Sheet => ({
  title: t('luggo_link_flight_popup_title'),
  message: t('luggo_link_flight_popup_message'),
  modalTrackingName: 'flightDetailLuggoModal',
  onDismiss: next.onLinkPopupDismissed,
  buttons: [
    {
      children: t('luggo_link_flight_popup_proceed'),
      testID: IDS.PROCEED_BUTTON,
      onPress() {
        next.openTagScreen({ isJustTracked: true });
        events.logLinkPopupTap('flightLuggoModalProceed');
      },
    },
    {
      children: t('generic_cancel'),
      variant: 'secondaryWhite',
      testID: IDS.CANCEL_BUTTON,
      onPress: () => events.logLinkPopupTap('flightLuggoModalCancel'),
    },
  ],
});

/**
 * isProLinked picks only the message; title and button stay the same. The lone button needs no
 * handler, as there is nothing to do beyond closing.
 */
export const bagTrackedSheet = (t: Translate, { next }: FlightDetail): Sheet => ({
  title: t('baggage_history_event_linked_title_bold'),
  message: t(
    next.isProLinked
      ? 'flight_detail_linked_luggo_popup_message'
      : 'flight_detail_linked_normal_luggo_popup_message',
  ),
  buttons: [{ children: t('flight_detail_linked_luggo_popup_proceed') }],
});

export const unlinkSheet = (t: Translate, { tags }: FlightDetail): Sheet => ({
  title: t('flight_detail_unlink_luggo_popup_title'),
  message: t('luggo_unlink_flight_popup_message'),
  buttons: [
    { children: t('luggo_unlink_flight_popup_proceed'), onPress: tags.unlink },
    { children: t('generic_cancel'), variant: 'secondaryWhite' },
  ],
});

/**
 * The flight's status label selects the reason shown. Without a flight, linkRefusalKeyOf receives
 * undefined and must still give a text key.
 */
export const linkNotSupportedSheet = (t: Translate, { flight }: FlightDetail): Sheet => ({
  title: t('luggo_flight_link_flight_status_not_supported_title'),
  message: t(linkRefusalKeyOf(flight?.statusLabel)),
  buttons: [{ children: t('generic_ok') }],
});
