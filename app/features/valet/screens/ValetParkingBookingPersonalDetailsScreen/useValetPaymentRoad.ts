import { useQueryClient } from '@tanstack/react-query';
import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import { isPaidFor, paymentInfoOf } from '@tarvo/core/domains/booking/holds';
import { paymentCallbacksOf } from '@tarvo/core/domains/booking/paymentCallbacks';
import { goToLanding, showAsOnlyScreen, showOverLanding } from '@tarvo/core/domains/booking/roadNavigation';
import { valetReceiptOf } from '@tarvo/core/domains/valet/receipt';
import { readFreshValetBooking } from '@tarvo/core/domains/valet/valetQueries';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';

/** From stored details to the payment, or straight to the receipt when there is nothing to pay. */
export function useValetPaymentRoad(params: RouteParams['ValetParkingBookingPersonalDetailsScreen']) {
  const { dropOffDate, pickUpDate, parkingLocation, isEditBooking = false, bookingDetails } = params;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const queryClient = useQueryClient();

  const showPaymenySuccessScreen = (booking: ValetParkingBooking, hold: ValetParkingHoldSpace) =>
    showAsOnlyScreen('ValetParkingBookingConfirmationScreen', {
      info: valetReceiptOf(booking, {
        hold,
        stay: { entryDate: dropOffDate, exitDate: pickUpDate },
        parkingLocation,
        isEditBooking,
        t,
        language,
      }),
      bookingRefNo: booking.bookRefNo,
      onConfirmClose: () =>
        goToLanding('valetPark', { isPaymentSuccess: true, bookRefNo: booking.bookRefNo }),
    });

  return async (hold: ValetParkingHoldSpace, emailAddress: string) => {
    const callbacks = paymentCallbacksOf<ValetParkingBooking>({
      bookingType: 'valetPark',
      record: { bookRefNo: hold.bookRefNo, emailAddress },
      booked: isEditBooking ? bookingDetails : undefined,
      read: readFreshValetBooking,
      showReceipt: (booking) => showPaymenySuccessScreen(booking, hold),
      queryClient,
      t,
    });

    if (!isPaidFor(hold)) return callbacks.onPaymentSuccess();
    showOverLanding('valetPark', 'PaymentScreen', {
      paymentInfo: paymentInfoOf(hold, hold.totalParkingFee),
      ...callbacks,
    });
  };
}
