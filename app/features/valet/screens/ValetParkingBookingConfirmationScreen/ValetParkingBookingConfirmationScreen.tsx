/*
 * Closes the booking flow with a confirmation page around the receipt, for new and edited bookings
 * alike. Its data comes from the route params: info fills the receipt and picks the title, and
 * bookingRefNo goes into the page event. The header's left button and the page's done action share
 * one close handler.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ConfirmationPage } from '../../../booking/components/ConfirmationPage';
import { ValetParkingBookingConfirmationInfoView } from './ValetParkingBookingConfirmationInfoView';

export function ValetParkingBookingConfirmationScreen({
  route,
}: ScreenProps<'ValetParkingBookingConfirmationScreen'>) {
  const { info, bookingRefNo, onConfirmClose } = route.params;
  const { t } = useSprintfTranslation();
  // Does nothing when the opener passed no onConfirmClose, as this screen does not navigate by
  // itself.
  const close = () => onConfirmClose?.();
  // A backslash and an n standing as two characters in the payment text become a real line break;
  // a string pattern replaces the first occurrence only.
  const title = info.isEditBooking
    ? t('valet_parking_edit_booking_updated')
    : t('valet_parking_payment_confirmed_msg').replace('\\n', '\n');

  useLogPageEvent({
    pageName: 'valetParkBookingPaymentSuccess',
    firebase: { eventType: 'screen', eventParams: { bookingReferenceNumber: bookingRefNo } },
  });
  useHeaderNavigationV2({
    onHeaderLeftButtonPress: close,
    infoButtonContentfulPageId: PAGE_IDS.VALET_PARKING_BOOKING_GENERAL_INFO,
  });

  return (
    <ConfirmationPage
      title={title}
      onDone={close}
      testIDs={TEST_IDS.valetParkingBookPersonalDetailPage.resultView}
    >
      <ValetParkingBookingConfirmationInfoView info={info} />
    </ConfirmationPage>
  );
}
