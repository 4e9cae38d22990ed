import { alerts } from '@tarvo/platform/alerts';
import type { Translate } from '../language/useSprintfTranslation';
import { logError } from '../logging/crashLog';
import type { ParkingBookingRecord } from './bookingRecords';
import { replaceBookingSteps } from './roadNavigation';

interface PaymentRoad<Booking> {
  bookingType: 'park' | 'valetPark';
  record: ParkingBookingRecord;
  /** Past any cache. Nothing when the booking cannot be read. */
  read(record: ParkingBookingRecord): Promise<Booking | undefined>;
  remember(record: ParkingBookingRecord): void;
  showReceipt(booking: Booking): void;
  goToLanding(): void;
  t: Translate;
}

/** What follows each outcome of a payment. They outlive the screen that makes them, so they use no hook. */
export function paymentCallbacksOf<Booking extends { status?: string }>(road: PaymentRoad<Booking>) {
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
    const booking = await road.read(record);
    if (booking && booking.status !== 'VALID') return navigateToPaymentResultFailedScreen();
    // Also when the read failed: the card is charged, so the reference must not be lost.
    road.remember(record);
    if (booking) road.showReceipt(booking);
    else offerToReadAgain();
  }

  function onPaymentSuccess() {
    readOutcome().catch(logError);
  }

  return { onPaymentSuccess, onPaymentFail: navigateToPaymentResultFailedScreen, onPaymentClose };
}
