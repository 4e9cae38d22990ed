/*
 * Returns a function that takes a held space through payment and ends on the confirmation screen.
 * The screen's route params supply the stay, the location and whether this is an amendment, while
 * the hold and the email address arrive with the call. The booking that payment yields is joined
 * with that hold to build the receipt.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { ValetParkingBooking, ValetParkingHoldSpace } from '@tarvo/api/records';
import { takePaymentRoad } from '@tarvo/core/domains/booking/paymentRoad';
import { goToLanding, showAsOnlyScreen } from '@tarvo/core/domains/booking/roadNavigation';
import { valetReceiptOf } from '@tarvo/core/domains/valet/receipt';
import { readFreshValetBooking } from '@tarvo/core/domains/valet/valetQueries';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';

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
      // Closing the confirmation leads to the valet landing, which is told that payment succeeded
      // and for which booking.
      onConfirmClose: () =>
        goToLanding('valetPark', { isPaymentSuccess: true, bookRefNo: booking.bookRefNo }),
    });

  // The earlier booking is passed on for an amendment only; for a new booking it stays undefined
  // even if the params carry details.
  return (hold: ValetParkingHoldSpace, emailAddress: string) =>
    takePaymentRoad<ValetParkingBooking>(hold, hold.totalParkingFee, {
      bookingType: 'valetPark',
      record: { bookRefNo: hold.bookRefNo, emailAddress },
      booked: isEditBooking ? bookingDetails : undefined,
      read: readFreshValetBooking,
      // The closure carries the hold along, since the receipt needs it beside the booking.
      showReceipt: (booking) => showPaymenySuccessScreen(booking, hold),
      queryClient,
      t,
    });
}
