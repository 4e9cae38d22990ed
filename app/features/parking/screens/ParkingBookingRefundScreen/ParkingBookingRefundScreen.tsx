/*
 * Tells the user how much will be refunded and waits for one confirmation. All it shows and needs
 * comes from the route's parameters. The button runs the caller's onConfirmPress or, without one,
 * opens the booking's details, while the header button just goes back.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { priceText } from '@tarvo/core/domains/booking/receiptParts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ResultMessage } from '../../../booking/components/ResultMessage';

export function ParkingBookingRefundScreen({ route }: ScreenProps<'ParkingBookingRefundScreen'>) {
  const navigation = useTypedNavigation();
  // onConfirmPress is optional. The flow that stores changed details passes none, and so ends on
  // the details screen with isUpdateSuccess set.
  const { bookRefNo, emailAddress, refundCurrency, refundAmount, onConfirmPress } = route.params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // Shared by the page event and both taps, so the three carry the same booking reference.
  const eventParams = { bookingReferenceNumber: bookRefNo };

  useLogPageEvent({ pageName: 'parkingBookingRefund', firebase: { eventType: 'screen', eventParams } });
  useHeaderNavigationV2({
    onHeaderLeftButtonPress() {
      logTap('parkingBookingRefundScreenClose', eventParams);
      navigation.goBack();
    },
  });

  // The tap is logged before either way out, so it is recorded whichever one is taken.
  function proceed() {
    logTap('parkingBookingRefundScreenUnderstandTap', eventParams);
    if (onConfirmPress) onConfirmPress();
    else
      navigation.navigate('ParkingBookingDetailsScreen', { bookRefNo, emailAddress, isUpdateSuccess: true });
  }

  // The currency and the amount fill two separate places in the translated title, which leaves
  // their order to each language.
  return (
    <ActionPage
      action={{
        children: t('parking_booking_cancel_refund_confirm_button'),
        onPress: proceed,
        testID: TEST_IDS.parkingBookDetailPage.cancelBookingPage.CONTINUE_BUTTON,
      }}
    >
      <ResultMessage
        image="icRefund/icRefund"
        title={t('parking_booking_cancel_refund_currency_amount', refundCurrency, priceText(t, refundAmount))}
        message={t('parking_booking_cancel_refund_policy')}
        gap={SPACINGS.c30}
      />
    </ActionPage>
  );
}
