/*
 * Builds the handlers that run when a payment succeeds, fails or is closed. Success is not taken
 * at its word: the booking is read again, and its own status picks the receipt, the failure screen
 * or an offer to read once more. That offer leads back into the same success handler, so the
 * driver can repeat the read until it settles or they leave.
 */
import type { QueryClient } from '@tanstack/react-query';
import { alerts } from '@tarvo/platform/alerts';
import type { Translate } from '../../language/useSprintfTranslation';
import { logError } from '../../logging/crashLog';
import { navigationRef } from '../../navigation/navigationRef';
import { type BookingAnswer, forgetBooking, listBooking } from './bookingAnswers';
import { type BookingType, type ParkingBookingRecord, rememberPaidBooking } from './bookingRecords';
import { replaceBookingSteps } from './roadNavigation';
import { paymentOutcomeOf } from './statuses';

interface PaymentRoad<Booking> {
  bookingType: BookingType;
  record: ParkingBookingRecord;
  /** Past any cache. */
  read(record: ParkingBookingRecord): Promise<Booking | undefined>;
  showReceipt(booking: Booking): void;
  goToLanding(): void;
  queryClient: QueryClient;
  t: Translate;
}

/** What follows each outcome of a payment. They outlive the screen that makes them, so they use no hook. */
export function paymentCallbacksOf<Booking extends BookingAnswer>(road: PaymentRoad<Booking>) {
  const { bookingType, record, t } = road;
  const onPaymentClose = () => road.goToLanding();

  const navigateToPaymentResultFailedScreen = () =>
    replaceBookingSteps('PaymentResultFailedScreen', {
      bookingType,
      bookingRefNo: record.bookRefNo,
      onFailClose: onPaymentClose,
    });

  const offerToReadAgain = () =>
    alerts.show({
      title: t('generic_error_title'),
      message: t('payment_result_unread_message', record.bookRefNo),
      buttons: [
        { text: t('generic_ok'), style: 'cancel', onPress: onPaymentClose },
        { text: t('generic_try_again'), onPress: onPaymentSuccess },
      ],
    });

  async function readOutcome() {
    // Noted before the read, since the driver may move to another page while it runs.
    const page = navigationRef.getCurrentRoute()?.key;
    forgetBooking(road.queryClient, record.bookRefNo);
    // A failed read counts as no booking, which leads to the offer to try again and not to the
    // failure screen.
    const booking = await road.read(record).catch(() => undefined);
    const outcome = paymentOutcomeOf(booking);
    // Remembering and listing come before the page check, so the booking is kept even if the
    // driver has moved on.
    if (outcome === 'paid') rememberPaidBooking(bookingType, record);
    if (booking) listBooking(road.queryClient, bookingType, booking);
    // Whoever did not wait finds the booking on the landing.
    if (navigationRef.getCurrentRoute()?.key !== page) return;
    if (booking && outcome === 'paid') road.showReceipt(booking);
    else if (outcome === 'unpaid') navigateToPaymentResultFailedScreen();
    else offerToReadAgain();
  }

  function onPaymentSuccess() {
    // Catches what the steps after the read may throw, as the caller may not wait for this
    // promise.
    return readOutcome().catch(logError);
  }

  return { onPaymentSuccess, onPaymentFail: navigateToPaymentResultFailedScreen, onPaymentClose };
}
