import type { QueryClient } from '@tanstack/react-query';
import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import { getResolvedLanguage } from '@tarvo/core/language/engine';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { stayOf } from '@tarvo/core/parking/bookingWindow';
import { readFreshParkingBooking } from '@tarvo/core/parking/carParkQueries';
import type { ParkingDetailsFormState } from '@tarvo/core/parking/detailsForm';
import { paymentCallbacksOf } from '@tarvo/core/parking/paymentCallbacks';
import { receiptOf } from '@tarvo/core/parking/receipt';
import {
  replaceBookingSteps,
  restartGeneralStack,
  showAsOnlyScreen,
} from '@tarvo/core/parking/roadNavigation';

const goToLanding = (params?: RouteParams['ParkingBookingLandingScreen']) =>
  restartGeneralStack('ParkingBookingLandingScreen', params);

/** Outlives the screen that calls it, so it works on what it was given and needs no hook. */
export function payForHold(
  hold: ParkingHoldSpace,
  { formValues }: ParkingDetailsFormState,
  context: { t: Translate; queryClient: QueryClient },
) {
  const { t } = context;
  const record = { bookRefNo: hold.bookRefNo, emailAddress: formValues.emailAddress.value };

  function showReceipt(booking: ParkingBooking) {
    const flightDates = {
      departure: formValues.departureFlight.date,
      arrival: formValues.arrivalFlight.date,
    };
    showAsOnlyScreen('ParkingBookingConfirmationScreen', {
      info: receiptOf({ booking, stay: stayOf(hold), flightDates, t, language: getResolvedLanguage() }),
      bookingRefNo: booking.bookRefNo,
      onConfirmClose: () => goToLanding({ isPaymentSuccess: true, bookRefNo: booking.bookRefNo }),
    });
  }

  replaceBookingSteps('PaymentScreen', {
    paymentInfo: { amount: hold.parkingFee, orderRef: hold.refNoForPay, secureHash: hold.secureHash },
    ...paymentCallbacksOf({
      ...context,
      bookingType: 'park',
      record,
      read: readFreshParkingBooking,
      showReceipt,
      goToLanding,
    }),
  });
}
