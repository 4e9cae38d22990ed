import type { QueryClient } from '@tanstack/react-query';
import { alerts } from '@tarvo/platform/alerts';
import type { Translate } from '../../language/useSprintfTranslation';
import { logError } from '../../logging/crashLog';
import { rememberPage } from '../../navigation/front';
import { leaveAll, leaveUnseen } from '../../navigation/leaveUnseen';
import { navigationRef } from '../../navigation/navigationRef';
import { type BookingAnswer, forgetBooking, listBooking } from './bookingAnswers';
import {
  type BookingType,
  giveUpBooking,
  type ParkingBookingRecord,
  rememberBooking,
} from './bookingRecords';
import { type Changeable, hasChangedSince, rememberPaidChange } from './changes';
import { type Hold, isPaidFor, paymentInfoOf } from './holds';
import { goToLanding, showOverLanding } from './roadNavigation';
import { paymentOutcomeOf } from './statuses';

interface PaymentRoad<Booking> {
  bookingType: BookingType;
  record: ParkingBookingRecord;
  /** The booking as it was, where the payment is for a change of it. */
  booked?: Changeable;
  /** Past any cache. */
  read(record: ParkingBookingRecord): Promise<Booking | undefined>;
  showReceipt(booking: Booking): void;
  queryClient: QueryClient;
  t: Translate;
}

/** What follows each outcome of a payment. They outlive the screen that makes them, so they use no hook. */
function paymentCallbacksOf<Booking extends BookingAnswer & Changeable>(
  road: PaymentRoad<Booking>,
  isAtGateway: boolean,
) {
  const { bookingType, record, booked, t } = road;
  const onPaymentClose = () => goToLanding(bookingType);

  function showFailure() {
    giveUpBooking(bookingType, record);
    showOverLanding(bookingType, 'PaymentResultFailedScreen', {
      bookingType,
      bookingRefNo: record.bookRefNo,
      onFailClose: onPaymentClose,
    });
  }

  const offerToReadAgain = (readAgain: () => void) =>
    alerts.show({
      title: t('generic_error_title'),
      message: t(
        booked ? 'payment_change_unread_message' : 'payment_result_unread_message',
        record.bookRefNo,
      ),
      buttons: [
        { text: t('generic_ok'), style: 'cancel', onPress: onPaymentClose },
        { text: t('generic_try_again'), onPress: readAgain },
      ],
    });

  function outcomeOf(booking: Booking | undefined, isReportedPaid: boolean) {
    const outcome = paymentOutcomeOf(booking);
    if (outcome !== 'paid' || !booked || hasChangedSince(booked, booking)) return outcome;
    // It was valid before, which says nothing of the payment for its change.
    return isReportedPaid ? 'open' : 'unpaid';
  }

  /** The gateway can call a payment cancelled or failed that has gone through, so the booking is read in any case. */
  async function readOutcome(isReportedPaid: boolean) {
    const page = navigationRef.getCurrentRoute();
    const isStillThere = rememberPage();
    // The gateway can answer after the driver has gone on to another page.
    const isAwaited = !isAtGateway || page?.name === 'PaymentScreen';
    if (!isAwaited) leaveAll(['PaymentScreen']);
    forgetBooking(road.queryClient, record.bookRefNo);
    const booking = await road.read(record).catch(() => undefined);
    const outcome = outcomeOf(booking, isReportedPaid);
    // The backend may hear of the money only later.
    if (isReportedPaid || outcome === 'paid') rememberBooking(bookingType, record);
    if (booking) listBooking(road.queryClient, bookingType, booking);

    if (!isAwaited || !isStillThere()) {
      // Whoever did not wait comes back to the landing, and finds the booking there.
      if (page?.name === 'PaymentScreen') leaveUnseen(page.key);
    } else if (booking && outcome === 'paid') road.showReceipt(booking);
    else if (outcome === 'unpaid') showFailure();
    else offerToReadAgain(() => report(isReportedPaid));
  }

  const report = (isReportedPaid: boolean) => readOutcome(isReportedPaid).catch(logError);

  return {
    onPaymentSuccess() {
      if (booked && isAtGateway) rememberPaidChange(record.bookRefNo);
      return report(true);
    },
    onPaymentFail: () => report(false),
    onPaymentClose,
  };
}

/** From stored details to the payment, or straight to its outcome when there is nothing to pay. */
export async function takePaymentRoad<Booking extends BookingAnswer & Changeable>(
  hold: Hold,
  amount: number,
  road: PaymentRoad<Booking>,
) {
  const isAtGateway = isPaidFor(hold);
  const callbacks = paymentCallbacksOf(road, isAtGateway);
  if (!isAtGateway) return callbacks.onPaymentSuccess();
  const paymentInfo = paymentInfoOf(hold, amount);
  showOverLanding(road.bookingType, 'PaymentScreen', { paymentInfo, ...callbacks });
}
