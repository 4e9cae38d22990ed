/*
 * Shows the receipt after a successful parking payment and reports the page view with the booking
 * reference. What happens on leaving is decided by the caller, whose callback comes in the route
 * parameters; this screen does no navigation of its own.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ConfirmationPage } from '../../../booking/components/ConfirmationPage';
import { ParkingBookingConfirmationInfoView } from './ParkingBookingConfirmationInfoView';

const IDS = TEST_IDS.parkingBookPersonalDetailPage.resultView;

export function ParkingBookingConfirmationScreen({ route }: ScreenProps<'ParkingBookingConfirmationScreen'>) {
  const { info, bookingRefNo, onConfirmClose } = route.params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();

  useLogPageEvent({
    pageName: 'parkBookingPaymentSuccess',
    firebase: { eventType: 'screen', eventParams: { bookingReferenceNumber: bookingRefNo } },
  });
  // The header's left button runs the same callback as the done button but without logging the
  // done tap. The optional call makes the press do nothing here when no callback was given.
  useHeaderNavigationV2({
    onHeaderLeftButtonPress: () => onConfirmClose?.(),
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
  });

  // Logs first, since the callback may take the user away from this screen.
  function finish() {
    logTap('paymentResultScreenSuccessDone');
    onConfirmClose?.();
  }

  return (
    <ConfirmationPage title={t('payment_result_title_success')} onDone={finish} testIDs={IDS}>
      <ParkingBookingConfirmationInfoView info={info} />
    </ConfirmationPage>
  );
}
