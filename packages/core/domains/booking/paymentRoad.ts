import type { QueryClient } from '@tanstack/react-query';
import { alerts } from '@tarvo/platform/alerts';
import type { Translate } from '../../language/useSprintfTranslation';
import { logError } from '../../logging/crashLog';
import { rememberPage } from '../../navigation/front';
import { leaveUnseen } from '../../navigation/leaveUnseen';
import { navigationRef } from '../../navigation/navigationRef';
import { type BookingAnswer, forgetBooking, listBooking } from './bookingAnswers';
import {
  type BookingType,
  giveUpBooking,
  type ParkingBookingRecord,
  rememberBooking,
} from './bookingRecords';
import { type Changeable, hasChangedSince, isChangePaid, rememberPaidChange } from './changes';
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

/**
 * What became of a payment, by the gateway's word and the booking as it reads now. The gateway can call one failed that
 * has gone through. The backend can hear of the money, or of the failure, only later.
 */
export function outcomeOf(
  isCalledPaid: boolean,
  booking?: { status?: string } & Changeable,
  booked?: Changeable,
) {
  const payment = paymentOutcomeOf(booking);
  // It was valid before, which says nothing of the payment for its change.
  if (payment === 'paid' && booked && !hasChangedSince(booked, booking))
    return isCalledPaid ? 'unconfirmed' : 'unpaid';
  if (payment === 'open') return isCalledPaid ? 'unconfirmed' : 'refused';
  return payment;
}

const showFailure = ({ bookingType, record }: PaymentRoad<unknown>) =>
  showOverLanding(bookingType, 'PaymentResultFailedScreen', {
    bookingType,
    bookingRefNo: record.bookRefNo,
    onFailClose: () => goToLanding(bookingType),
  });

const offerToReadAgain = (
  { record: { bookRefNo }, t }: PaymentRoad<unknown>,
  { leave, readAgain }: Record<'leave' | 'readAgain', () => void>,
) =>
  alerts.show({
    title: t('generic_error_title'),
    message: t(
      isChangePaid(bookRefNo) ? 'payment_change_unread_message' : 'payment_result_unread_message',
      bookRefNo,
    ),
    buttons: [
      { text: t('generic_ok'), style: 'cancel', onPress: leave },
      { text: t('generic_try_again'), onPress: readAgain },
    ],
  });

/**
 * From stored details to the payment, or straight to its outcome when there is nothing to pay. What follows outlives the
 * screen that calls this, so it uses no hook.
 */
export async function takePaymentRoad<Booking extends BookingAnswer & Changeable>(
  hold: Hold,
  amount: number,
  road: PaymentRoad<Booking>,
) {
  const { bookingType, record, booked, queryClient } = road;
  const isAtGateway = isPaidFor(hold);

  async function conclude(isCalledPaid: boolean) {
    forgetBooking(queryClient, record.bookRefNo);
    const booking = await road.read(record).catch(() => undefined);
    const outcome = outcomeOf(isCalledPaid, booking, booked);
    if (outcome === 'paid') rememberBooking(bookingType, record);
    if (booking) listBooking(queryClient, bookingType, booking);

    if (!isAwaited()) return leave();
    if (booking && outcome === 'paid') return road.showReceipt(booking);
    if (outcome === 'unconfirmed')
      return offerToReadAgain(road, { leave, readAgain: () => report(isCalledPaid) });
    // The hold may have lapsed before the backend heard of the money.
    if (outcome === 'unpaid' && !isCalledPaid) giveUpBooking(bookingType, record);
    showFailure(road);
  }
  const report = (isCalledPaid: boolean) => conclude(isCalledPaid).catch(logError);

  function leave() {
    if (isAwaited()) goToLanding(bookingType);
    // Whoever has gone on to another page comes back to the landing, and finds the booking there.
    else if (isAtGateway && page) leaveUnseen(page.key);
  }

  if (isAtGateway)
    showOverLanding(bookingType, 'PaymentScreen', {
      paymentInfo: paymentInfoOf(hold, amount),
      onPaymentSuccess() {
        // At once: the driver may close the app before the booking is read.
        rememberBooking(bookingType, record);
        if (booked) rememberPaidChange(record.bookRefNo);
        return report(true);
      },
      onPaymentFail: () => report(false),
      // It may have gone through, so nobody may read that it has failed.
      onPaymentLost: () => report(true),
      onPaymentClose: () => goToLanding(bookingType),
    });
  // The driver waits for the outcome on the page that is now in front.
  const page = navigationRef.getCurrentRoute();
  const isAwaited = rememberPage();
  if (!isAtGateway) await report(true);
}
