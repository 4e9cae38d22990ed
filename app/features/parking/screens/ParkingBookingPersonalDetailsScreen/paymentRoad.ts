/*
 * Sends a hold and its fee down the shared payment road, adding the parts that belong to parking:
 * how to read the booking afresh and how to show its receipt.
 */
import type { QueryClient } from '@tanstack/react-query';
import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { takePaymentRoad } from '@tarvo/core/domains/booking/paymentRoad';
import { goToLanding, showAsOnlyScreen } from '@tarvo/core/domains/booking/roadNavigation';
import { readFreshParkingBooking } from '@tarvo/core/domains/parking/carParkQueries';
import type { ParkingDetailsFormState } from '@tarvo/core/domains/parking/detailsForm';
import { receiptOf } from '@tarvo/core/domains/parking/receipt';
import { getResolvedLanguage } from '@tarvo/core/language/engine';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';

/** Outlives the screen that calls it, so it works on what it was given and needs no hook. */
export function payForHold(
  hold: ParkingHoldSpace,
  { formValues }: ParkingDetailsFormState,
  context: { t: Translate; queryClient: QueryClient; booked?: ParkingBooking },
) {
  const { t } = context;
  // The reference comes from the hold and the email address from the form, so an address typed
  // just now is the one used.
  const record = { bookRefNo: hold.bookRefNo, emailAddress: formValues.emailAddress.value };

  // The receipt draws on three sources: the booking handed in, the stay of the hold and the flight
  // dates of the form. The language is looked up when the receipt is built, not when payment
  // starts.
  function showReceipt(booking: ParkingBooking) {
    const flightDates = {
      departure: formValues.departureFlight.date,
      arrival: formValues.arrivalFlight.date,
    };
    showAsOnlyScreen('ParkingBookingConfirmationScreen', {
      info: receiptOf({ booking, stay: stayOf(hold), flightDates, t, language: getResolvedLanguage() }),
      bookingRefNo: booking.bookRefNo,
      onConfirmClose: () => goToLanding('park', { isPaymentSuccess: true, bookRefNo: booking.bookRefNo }),
    });
  }

  // The context is spread first, so the parking entries after it win on an equal key.
  return takePaymentRoad(hold, hold.parkingFee, {
    ...context,
    bookingType: 'park',
    record,
    read: readFreshParkingBooking,
    showReceipt,
  });
}
