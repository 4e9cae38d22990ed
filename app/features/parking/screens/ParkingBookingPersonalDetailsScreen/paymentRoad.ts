import type { ParkingBooking, ParkingHoldSpace } from '@tarvo/api/records';
import { getResolvedLanguage } from '@tarvo/core/language/engine';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import { logError } from '@tarvo/core/logging/crashLog';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { addParkingBookingRecord } from '@tarvo/core/parking/bookingRecords';
import { stayOf } from '@tarvo/core/parking/bookingWindow';
import { readFreshParkingBooking } from '@tarvo/core/parking/carParkQueries';
import type { ParkingDetailsFormState } from '@tarvo/core/parking/detailsForm';
import { receiptOf } from '@tarvo/core/parking/receipt';
import {
  replaceBookingSteps,
  restartGeneralStack,
  showAsOnlyScreen,
} from '@tarvo/core/parking/roadNavigation';
import { alerts } from '@tarvo/platform/alerts';

const goToLanding = (params?: RouteParams['ParkingBookingLandingScreen']) =>
  restartGeneralStack('ParkingBookingLandingScreen', params);

/** Outlives the screen that calls it, so it works on what it was given and needs no hook. */
export function payForHold(hold: ParkingHoldSpace, { formValues }: ParkingDetailsFormState, t: Translate) {
  const record = { bookRefNo: hold.bookRefNo, emailAddress: formValues.emailAddress.value };

  const showFailure = () =>
    replaceBookingSteps('PaymentResultFailedScreen', {
      bookingType: 'park',
      bookingRefNo: hold.bookRefNo,
      onFailClose: () => goToLanding(),
    });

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

  const offerToReadAgain = () =>
    alerts.show({
      title: t('generic_error_title'),
      message: t('payment_result_unread_message', hold.bookRefNo),
      buttons: [
        { text: t('generic_ok'), style: 'cancel', onPress: () => goToLanding() },
        { text: t('generic_try_again'), onPress: confirmPayment },
      ],
    });

  async function readOutcome() {
    const booking = await readFreshParkingBooking(record);
    if (booking && booking.status !== 'VALID') return showFailure();
    // Also when the read failed: the card is charged, so the reference must not be lost.
    addParkingBookingRecord(record);
    if (booking) showReceipt(booking);
    else offerToReadAgain();
  }

  function confirmPayment() {
    readOutcome().catch(logError);
  }

  replaceBookingSteps('PaymentScreen', {
    paymentInfo: { amount: hold.parkingFee, orderRef: hold.refNoForPay, secureHash: hold.secureHash },
    onPaymentSuccess: confirmPayment,
    onPaymentFail: showFailure,
    onPaymentClose: () => goToLanding(),
  });
}
