/*
 * Tells the user that paying for a booking failed, with one button to finish. The route supplies
 * the booking's kind and reference for the page event, and the callback that decides where the
 * button leads.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ResultMessage } from '../../components/ResultMessage';

const IDS = TEST_IDS.global.paymentResultFail;

export function PaymentResultFailedScreen({ route }: ScreenProps<'PaymentResultFailedScreen'>) {
  const { bookingType, bookingRefNo, onFailClose } = route.params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();

  // A bookingType of 'valetPark' is logged as valetParkBookingPaymentFailed, so renaming a type
  // also renames its page event.
  useLogPageEvent({
    pageName: `${bookingType}BookingPaymentFailed`,
    firebase: { eventType: 'screen', eventParams: { bookingReferenceNumber: bookingRefNo } },
  });
  useHeaderNavigationV2();

  // Logs the tap first, as the callback may take this screen away. Without onFailClose the button
  // does nothing but log.
  function finish() {
    logTap('paymentResultScreenFailureDone');
    onFailClose?.();
  }

  return (
    <ActionPage
      testID={IDS.PAYMENT_FAILED_SCROLL_VIEW}
      action={{ children: t('generic_done'), onPress: finish, testID: IDS.PAYMENT_FAILED_BUTTON }}
    >
      <ResultMessage
        image="icPaymentFail/icPaymentFail"
        title={t('payment_result_title_failure')}
        message={t('payment_result_subtitle_failure')}
      />
    </ActionPage>
  );
}
