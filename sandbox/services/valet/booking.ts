/*
 * Takes a valet booking from a held space to a paid or amended booking, and cancels it.
 * `holdSpace` places a hold and opens a payment order, `processCoupon` may replace both, and
 * `storeDetail` adds the customer's details. After that either the payment's result or, if nothing
 * is due, `storeDetail` itself calls `complete`. Holds and bookings live in the shared ledger
 * under the same reference, and each step after the first needs a live hold.
 */
import type { BookingLookup, LanguageCode, ValetParkingHoldSpace } from '@tarvo/api/records';
import { DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { ApiFailure } from '../../frame/envelope';
import type { OperationId, OperationRequest } from '../../frame/service';
import { assertInTime, assertModifiable, HOLD_MS, RESULT, resultCodeOf } from '../parking/holdRules';
import { refusal } from '../parking/refusals';
import { momentOf } from '../parking/wireTime';
import { openOrder } from '../payment/orders';
import {
  type Details,
  type Hold,
  ledger,
  liveHoldOf,
  newBooking,
  noteStatus,
  placeHold,
  releaseHold,
  requireBooking,
} from './ledger';
import { breakdownOf, FEES, feeOf, lengthOf, type Period, requireCoupon } from './offer';
import { hasRoom } from './quota';

type Body<Id extends OperationId> = OperationRequest<Id>['body'];

function requireHold({ bookRefNo, lang }: { bookRefNo: string; lang: LanguageCode }) {
  const hold = liveHoldOf(bookRefNo);
  if (!hold) throw refusal('lapsed', lang);
  return hold;
}

/**
 * Allows stays from 60 minutes to 30 days, both included. The first check that fails decides which
 * refusal the customer sees.
 */
function assertBookable(period: Period, lang: LanguageCode) {
  if (lengthOf(period) < 60 * MINUTE_MS || lengthOf(period) > 30 * DAY_MS) throw refusal('valetLength', lang);
  if (momentOf(period.entryDateTime) < now()) throw refusal('late', lang);
  if (!hasRoom(period)) throw refusal('full', lang);
}

/** An amended booking stays "VALID": only its history tells of the amendment. */
function complete(bookRefNo: string, { term, resultCode }: Hold, details: Details, paymentRefNo?: string) {
  // The hold goes even if there is no booking to update, so its order stops being payable.
  const booking = ledger().bookings.get(bookRefNo);
  releaseHold(bookRefNo);
  if (!booking) return;
  // Without a payment reference the last argument below is undefined, which `Object.assign`
  // ignores, so an amendment that cost nothing extra keeps the earlier reference.
  const isAmendment = resultCode !== RESULT.newBooking;
  Object.assign(
    booking,
    { status: 'VALID', term, details, change: isAmendment ? 1 : 0 },
    paymentRefNo && { paymentRefNo },
  );
  noteStatus(booking, isAmendment ? 'UPDATE_BOOKING' : 'VALID');
}

function offerHold(bookRefNo: string, hold: Hold, lang: LanguageCode) {
  placeHold(bookRefNo, hold);
  // Negative when an amendment is cheaper. Dropping the car wash gives 250 - 330 = -80; the answer
  // shows 80 as the total, and the result code comes from the signed difference.
  const difference = feeOf(hold.term) - hold.paid;
  const order = openOrder({
    bookRefNo,
    amount: difference,
    // Compares the hold object itself: once a coupon has led to a new hold, the earlier order
    // can't be paid. Details must be stored first, and `storeDetail` sets them on this same
    // object, so it must not be copied.
    isPayable: () => liveHoldOf(bookRefNo) === hold && !!hold.details,
    onResult(paymentRefNo) {
      if (paymentRefNo && hold.details) complete(bookRefNo, hold, hold.details, paymentRefNo);
      else releaseHold(bookRefNo);
    },
  });
  return {
    ...order,
    couponCode: hold.term.couponCode,
    breakdownList: breakdownOf(hold.term, lang),
    totalParkingFee: Math.abs(difference),
  };
}

export function holdSpace(body: Body<'valetParkingControllerHoldSpace'>): ValetParkingHoldSpace {
  const { lang, bookRefNo: amendedRef, emailAddress = '', carWash, ...period } = body;
  const amended = amendedRef ? requireBooking({ bookRefNo: amendedRef, emailAddress, lang }) : undefined;
  if (amended) assertModifiable(amended, lang);
  assertBookable(period, lang);

  // An amendment keeps its number. New ones count up from 200000, so the first is VP200001, clear
  // of the samples.
  const bookRefNo = amended?.bookRefNo ?? `VP${++ledger().lastNumber}`;
  const term = { ...period, carWash, couponCode: amended?.term.couponCode ?? null };
  // What was paid is worked out from the booked term, before the new term replaces it.
  const paid = amended ? feeOf(amended.term) : 0;
  const resultCode = amended ? resultCodeOf(feeOf(term) - paid) : RESULT.newBooking;
  const prices = offerHold(bookRefNo, { term, resultCode, paid, lapsesAt: now() + HOLD_MS }, lang);
  return { ...period, ...FEES, ...prices, bookRefNo, resultCode };
}

export function processCoupon(body: Body<'valetParkingControllerProcessCoupon'>) {
  const hold = requireHold(body);
  // An empty code removes the coupon. The new hold keeps its old lapse time but drops the details,
  // so they must be stored again before payment.
  const term = { ...hold.term, couponCode: body.couponCode ? requireCoupon(body.couponCode) : null };
  // The answer carries no result code, so the app would go on by the old one.
  if (hold.resultCode !== RESULT.newBooking && resultCodeOf(feeOf(term) - hold.paid) !== hold.resultCode)
    throw new ApiFailure(400, 'The coupon of this amendment cannot be changed', 402);
  return offerHold(body.bookRefNo, { ...hold, term, details: undefined }, body.lang);
}

export function storeDetail(body: Body<'valetParkingControllerStoreDetail'>) {
  const { lang, bookRefNo, gender, couponCode, acceptDataCollection, ...details } = body;
  const hold = requireHold(body);
  // A new booking enters the ledger here, ahead of payment, because `complete` only updates
  // bookings that it finds there.
  if (hold.resultCode === RESULT.newBooking)
    ledger().bookings.set(bookRefNo, newBooking(bookRefNo, hold.term, details));
  else ledger().bookings.get(bookRefNo)?.addresses.push(details.emailAddress.toLowerCase());

  // Only a positive difference waits for payment. A new booking costs at least 250 - 50 = 200, so
  // just amendments can complete right here.
  if (feeOf(hold.term) > hold.paid) hold.details = details;
  else complete(bookRefNo, hold, details);
}

export function cancelBooking(lookup: BookingLookup) {
  const booking = requireBooking(lookup);
  if (booking.status !== 'VALID') throw refusal('inactive', lookup.lang);
  assertInTime(booking, lookup.lang);
  booking.status = 'CANCELLED';
  noteStatus(booking, 'CANCELLED');
  // A pending amendment must go too, as completing it would set the booking back to "VALID".
  releaseHold(booking.bookRefNo);
}
