/*
 * Takes a parking booking from held space to payment, change or cancellation. `holdSpace` places a
 * hold and opens an order, `storeDetails` adds the driver's details, and the order's result then
 * reaches `settle`. A change that needs no extra payment takes effect as soon as details arrive.
 * Bookings and holds live in the shared ledger under the same reference number, and bookings are
 * changed in place.
 */
import type {
  BookingLookup,
  BookingReference,
  LanguageCode,
  ParkingDetails,
  ParkingHoldSpace,
} from '@tarvo/api/records';
import { now } from '../../frame/clock';
import { inLanguage } from '../../frame/languages';
import { openOrder } from '../payment/orders';
import { unpaidBooking } from './bookingLedger';
import { assertInTime, assertModifiable, HOLD_MS, RESULT, resultCodeOf } from './holdRules';
import {
  type Booking,
  type Details,
  findBooking,
  type Hold,
  ledger,
  liveHoldOf,
  placeHold,
  releaseHold,
  requireBooking,
} from './ledger';
import { CURRENCY, daysOf, feeOf, fullProducts, productOf, type Term } from './products';
import { refusal } from './refusals';
import { momentOf } from './wireTime';

const CANCELLATION_FEE = 50;

function assertBookable(term: Term, lang: LanguageCode) {
  // Both limits are allowed: 3 and 30 days pass, 2 and 31 are refused.
  if (daysOf(term) < 3 || daysOf(term) > 30) throw refusal('length', lang);
  if (momentOf(term.entryDateTime) < now()) throw refusal('late', lang);
  if (fullProducts().codes.includes(term.parkingLocation)) throw refusal('full', lang);
}

function modify(booking: Booking, term: Term, details: Details) {
  // Writes into the ledger's own object, so no separate save is needed.
  Object.assign(booking, { term, details, change: booking.change + 1 });
  releaseHold(booking.bookRefNo);
}

/**
 * The hold is read when the result arrives, so it includes details stored after the order was
 * opened.
 */
function settle(bookRefNo: string, { term, details, resultCode }: Hold, paymentRefNo?: string) {
  const booking = ledger().bookings.get(bookRefNo);
  // Released before the checks, so a failed payment frees the hold too.
  releaseHold(bookRefNo);
  if (!booking || !details || !paymentRefNo) return;
  Object.assign(booking, { status: 'VALID', paymentRefNo });
  // A new booking already has its term and details from `storeDetails`; only a paid change still
  // has to be applied.
  if (resultCode === RESULT.extraPayment) modify(booking, term, details);
}

export function holdSpace({
  lang,
  bookRefNo: modifiedRef,
  emailAddress = '',
  ...term
}: Term & Partial<BookingReference> & { lang: LanguageCode }): ParkingHoldSpace {
  const modified = modifiedRef ? requireBooking({ bookRefNo: modifiedRef, emailAddress, lang }) : undefined;
  if (modified) assertModifiable(modified, lang);
  assertBookable(term, lang);

  // A change keeps its number. A new number is drawn only after the checks, so a refused request
  // uses none up.
  const bookRefNo = modified?.bookRefNo ?? `CP${++ledger().lastNumber}`;
  // Going from a fee of 300 to 500 gives 200, and the reverse gives -200. The result code is
  // chosen from the signed figure, while `parkingFee` shows 200 in both cases.
  const difference = feeOf(term) - (modified ? feeOf(modified.term) : 0);
  const resultCode = modified ? resultCodeOf(difference) : RESULT.newBooking;
  const hold: Hold = { term, resultCode, lapsesAt: now() + HOLD_MS };
  placeHold(bookRefNo, hold);

  const order = openOrder({
    bookRefNo,
    amount: difference,
    // Compares the object itself, so the order stops being payable once another hold stands under
    // this number. Details must also have been stored.
    isPayable: () => liveHoldOf(bookRefNo) === hold && !!hold.details,
    onResult: (paymentRefNo) => settle(bookRefNo, hold, paymentRefNo),
  });
  const parkingName = inLanguage(productOf(term).name, lang);
  return {
    ...term,
    ...order,
    bookRefNo,
    resultCode,
    parkingName,
    parkingFee: Math.abs(difference),
    currency: CURRENCY,
  };
}

export function storeDetails(body: ParkingDetails): BookingReference {
  const { lang, bookRefNo, parkingLocation, currency, totalAmt, acceptDataCollection, ...details } = body;
  // A parking location means that the details belong to a hold, which must still be live. Without
  // one, only the details of an existing booking change.
  const hold = parkingLocation ? liveHoldOf(bookRefNo) : undefined;
  if (parkingLocation && !hold) throw refusal('lapsed', lang);

  if (hold?.resultCode === RESULT.newBooking) {
    hold.details = details;
    ledger().bookings.set(bookRefNo, unpaidBooking(bookRefNo, hold.term, details));
  } else {
    // Without a hold, the booking's own address is the only proof of whose it is.
    const booking = hold ? ledger().bookings.get(bookRefNo) : findBooking(body);
    if (!booking) throw refusal('unknown', lang);
    assertModifiable(booking, lang);
    booking.addresses.push(details.emailAddress.toLowerCase());
    // A dearer change waits in the hold until `settle` sees the payment. Otherwise it applies now,
    // with the old term if there is no hold.
    if (hold?.resultCode === RESULT.extraPayment) hold.details = details;
    else modify(booking, hold?.term ?? booking.term, details);
  }
  return { bookRefNo, emailAddress: details.emailAddress };
}

export function cancelBooking(lookup: BookingLookup) {
  const booking = requireBooking(lookup);
  if (booking.status === 'CANCELLED') throw refusal('inactive', lookup.lang);
  assertInTime(booking, lookup.lang);

  // Must be read before the status is overwritten. A paid fee of 500 refunds 450, a fee of 30
  // refunds 0, and an unpaid booking refunds 0.
  const paid = booking.status === 'VALID' ? feeOf(booking.term) : 0;
  booking.status = 'CANCELLED';
  releaseHold(booking.bookRefNo);
  return { refundAmt: Math.max(0, paid - CANCELLATION_FEE), refundCurrency: CURRENCY };
}
