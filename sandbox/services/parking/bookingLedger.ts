import type { BookingLookup, BookingReference } from '@tarvo/api/records';
import { now } from '../../frame/clock';
import { checkNobodyPays } from '../payment/orders';
import { refusal } from './refusals';

// How car park and valet bookings are kept and found. Each service has its own terms, details and statuses.

export interface BookingOf<Term, Details, Status> {
  bookRefNo: string;
  status: Status | 'PAYMENT_PENDING';
  change: number;
  term: Term;
  details: Details;
  /** Every address that it has had, in lower case: a phone may remember it under an earlier one. */
  addresses: string[];
  paymentRefNo: string;
}

export interface HoldOf<Term, Details> {
  term: Term;
  resultCode: number;
  lapsesAt: number;
  /** Once they are stored, the hold waits for its payment. */
  details?: Details;
}

export const unpaidBooking = <Term, Details extends { emailAddress: string }>(
  bookRefNo: string,
  term: Term,
  details: Details,
): BookingOf<Term, Details, never> => ({
  bookRefNo,
  status: 'PAYMENT_PENDING',
  change: 0,
  term,
  details,
  addresses: [details.emailAddress.toLowerCase()],
  paymentRefNo: '',
});

export function lookupsIn<
  Booking extends BookingOf<unknown, unknown, string>,
  Hold extends HoldOf<unknown, unknown>,
>(ledger: () => { bookings: Map<string, Booking>; holds: Map<string, Hold> }) {
  function liveHoldOf(bookRefNo: string) {
    const hold = ledger().holds.get(bookRefNo);
    return hold && hold.lapsesAt > now() ? hold : undefined;
  }

  /** Takes the place of the reference's last hold, whose order can then no longer be paid. */
  function placeHold(bookRefNo: string, hold: Hold) {
    checkNobodyPays(bookRefNo);
    ledger().holds.set(bookRefNo, hold);
  }

  function releaseHold(bookRefNo: string) {
    checkNobodyPays(bookRefNo);
    ledger().holds.delete(bookRefNo);
  }

  function findBooking({ bookRefNo, emailAddress }: BookingReference) {
    const booking = ledger().bookings.get(bookRefNo.toUpperCase());
    return booking?.addresses.includes(emailAddress.toLowerCase()) ? booking : undefined;
  }

  /** Each once, under however many addresses it is asked for. */
  const findBookings = (references: BookingReference[]) => [
    ...new Set(references.flatMap((reference) => findBooking(reference) ?? [])),
  ];

  function requireBooking(lookup: BookingLookup) {
    const booking = findBooking(lookup);
    if (!booking) throw refusal('unknown', lookup.lang);
    return booking;
  }

  /** A modification is laid over its booking only once it is paid for, so a lapse has nothing to undo. */
  function statusOf({ bookRefNo, status }: Booking): Booking['status'] | 'PAYMENT_PENDING' | 'FAILED' {
    if (liveHoldOf(bookRefNo)?.details) return 'PAYMENT_PENDING';
    return status === 'PAYMENT_PENDING' ? 'FAILED' : status;
  }

  return { liveHoldOf, placeHold, releaseHold, findBooking, findBookings, requireBooking, statusOf };
}
