import { useQueryClient } from '@tanstack/react-query';
import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import { paymentCallbacksOf } from '@tarvo/core/domains/booking/paymentCallbacks';
import {
  replaceBookingSteps,
  restartGeneralStack,
  showAsOnlyScreen,
} from '@tarvo/core/domains/booking/roadNavigation';
import { HoldSpaceResultCode } from '@tarvo/core/domains/booking/statuses';
import { valetReceiptOf } from '@tarvo/core/domains/valet/receipt';
import { useParkingValetParkingGetBookingMutation } from '@tarvo/core/domains/valet/valetQueries';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';

const navigateToValetParkingLandingPage = (params?: RouteParams['ValetParkingBookingLandingScreen']) =>
  restartGeneralStack('ValetParkingBookingLandingScreen', params);

/** Goes where the result code of a stored hold says. False for a code that leads nowhere. */
export function useValetPaymentRoad(params: RouteParams['ValetParkingBookingPersonalDetailsScreen']) {
  const { dropOffDate, pickUpDate, parkingLocation, isEditBooking = false } = params;
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const queryClient = useQueryClient();
  const [, reading] = useParkingValetParkingGetBookingMutation();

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
        navigateToValetParkingLandingPage({ isPaymentSuccess: true, bookRefNo: booking.bookRefNo }),
    });

  return (hold: ValetParkingHoldSpace, emailAddress: string) => {
    const callbacks = paymentCallbacksOf<ValetParkingBooking>({
      bookingType: 'valetPark',
      record: { bookRefNo: hold.bookRefNo, emailAddress },
      read: (record) =>
        reading.mutateAsync(record).then(
          (answer) => answer.data?.data,
          () => undefined,
        ),
      showReceipt: (booking) => showPaymenySuccessScreen(booking, hold),
      goToLanding: navigateToValetParkingLandingPage,
      queryClient,
      t,
    });

    switch (hold.resultCode) {
      case HoldSpaceResultCode.NewBooking:
      case HoldSpaceResultCode.ExtraPayment:
        replaceBookingSteps('PaymentScreen', {
          paymentInfo: {
            amount: hold.totalParkingFee,
            orderRef: hold.refNoForPay,
            secureHash: hold.secureHash,
          },
          ...callbacks,
        });
        return true;
      case HoldSpaceResultCode.NoPayment:
      case HoldSpaceResultCode.Refund:
        callbacks.onPaymentSuccess();
        return true;
      default:
        return false;
    }
  };
}
