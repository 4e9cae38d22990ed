/*
 * Keeps the valet bookings, holds and enquiries, and seeds them with sample bookings placed
 * relative to the current time. The lookups come from the parking code and are bound to this
 * ledger, while prices come from the offer. Changes of status go through `noteStatus`, which adds
 * to the history but leaves `status` itself to the caller. `recordOf` turns a stored booking into
 * the form that the API returns.
 */
import type {
  BookingStatusRecord,
  LanguageCode,
  ValetParkingBooking,
  ValetParkingBookingStatus,
} from '@tarvo/api/records';
import { HOUR_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import type { OperationRequest } from '../../frame/service';
import { defineState } from '../../frame/state';
import { type BookingOf, type HoldOf, lookupsIn, unpaidBooking } from '../parking/bookingLedger';
import { SAMPLE_EMAIL } from '../parking/ledger';
import { CURRENCY } from '../parking/products';
import { wireTimeOf } from '../parking/wireTime';
import { breakdownOf, feeOf, MAP_POINTS, nameOf, type Term } from './offer';

export type Details = Pick<
  ValetParkingBooking,
  'name' | 'emailAddress' | 'contactNo' | 'carPlateNo' | 'arrivalDate' | 'arrivalFlightNo'
>;

export interface Booking extends BookingOf<Term, Details, ValetParkingBookingStatus> {
  /** Newest first. */
  statusRecord: BookingStatusRecord[];
}

/**
 * Covers both new bookings and amendments; `paid` is 0 for a new one, so the amount due is the new
 * fee minus `paid` in either case.
 */
export interface Hold extends HoldOf<Term, Details> {
  /** What the booking has cost so far. */
  paid: number;
}

export function noteStatus(booking: Booking, status: ValetParkingBookingStatus, moment = now()) {
  const seconds = String(new Date(moment).getSeconds()).padStart(2, '0');
  // The wire time stops at the minute, so the seconds are appended. Adding at the front keeps the
  // newest entry first, provided that callers note entries in order of time.
  booking.statusRecord.unshift({ status, time: wireTimeOf(moment) + seconds });
}

export const newBooking = (bookRefNo: string, term: Term, details: Details): Booking => ({
  ...unpaidBooking(bookRefNo, term, details),
  statusRecord: [],
});

/**
 * Whatever a sample leaves out of the term falls back to no car wash and no coupon, and its period
 * is derived from `hoursAhead`.
 */
interface Sample extends Partial<Term> {
  bookRefNo: string;
  label: string;
  hoursAhead: number;
}

/** Each stays three days. Those whose times have passed were dropped off and picked up on time. */
export const SAMPLE_BOOKINGS: Sample[] = [
  { bookRefNo: 'VP100001', label: 'can be amended', hoursAhead: 30 },
  { bookRefNo: 'VP100002', label: 'with a car wash', hoursAhead: 30, carWash: true },
  { bookRefNo: 'VP100003', label: 'with a coupon', hoursAhead: 240, carWash: true, couponCode: 'SAVE50' },
  { bookRefNo: 'VP100004', label: 'drop-off in 3 hours', hoursAhead: 3 },
  { bookRefNo: 'VP100005', label: 'car dropped off', hoursAhead: -5 },
  { bookRefNo: 'VP100006', label: 'picked up 8 days ago', hoursAhead: -11 * 24 },
];

const QUARTER_MS = 15 * MINUTE_MS;

function sampleBooking({ bookRefNo, hoursAhead, carWash = false, couponCode = null }: Sample) {
  // Rounds the current time down to a quarter of an hour before shifting it. At 12:07 the sample
  // with `hoursAhead` 3 enters at 15:00, and the one with -5 entered at 07:00.
  const entry = Math.floor(now() / QUARTER_MS) * QUARTER_MS + hoursAhead * HOUR_MS;
  const exit = entry + 72 * HOUR_MS;
  const term = { entryDateTime: wireTimeOf(entry), exitDateTime: wireTimeOf(exit), carWash, couponCode };
  const booking = newBooking(bookRefNo, term, {
    name: 'Mira',
    emailAddress: SAMPLE_EMAIL,
    contactNo: '91234567',
    carPlateNo: 'VM 2048',
    arrivalDate: term.exitDateTime.slice(0, 8),
    arrivalFlightNo: 'ZQ013',
  });
  booking.paymentRefNo = bookRefNo.replace('VP', 'PAY');
  // Oldest first, so that `noteStatus` ends with the newest on top. The first entry lies 50 hours
  // before the earlier of entry and now, so it is always past and every sample is at least
  // "VALID".
  const history = [
    ['VALID', Math.min(entry, now()) - 50 * HOUR_MS],
    ['CHECKED_IN', entry],
    ['CHECKED_OUT', exit],
  ] as const;
  // The last step that has passed sets the status. With -264 hours the exit was 192 hours ago, so
  // that sample ends as "CHECKED_OUT"; with -5 only the entry has passed, which gives
  // "CHECKED_IN".
  for (const [status, moment] of history.filter(([, moment]) => moment < now())) {
    booking.status = status;
    noteStatus(booking, status, moment);
  }
  return booking;
}

/**
 * `lastNumber` starts above the numbers of the samples, so new bookings can't overwrite them.
 */
export const ledger = defineState(() => ({
  bookings: new Map(SAMPLE_BOOKINGS.map((sample) => [sample.bookRefNo, sampleBooking(sample)])),
  holds: new Map<string, Hold>(),
  enquiries: [] as OperationRequest<'valetParkingControllerLeaveMessage'>['body'][],
  lastNumber: 200_000,
}));

export const { liveHoldOf, placeHold, releaseHold, findBooking, findBookings, requireBooking, statusOf } =
  lookupsIn(ledger);

export function recordOf(booking: Booking, lang: LanguageCode): ValetParkingBooking {
  // Takes `addresses` out so that it never reaches the answer, and `status` because `statusOf`
  // supplies the one to show. The amount and breakdown are recomputed from the term, so a change
  // of prices also shows in existing bookings.
  const { term, details, addresses, status, ...rest } = booking;
  return {
    ...rest,
    ...term,
    ...details,
    ...MAP_POINTS,
    status: statusOf(booking),
    parkingName: nameOf('valet', lang),
    payMethod: nameOf('card', lang),
    amt: feeOf(term),
    currency: CURRENCY,
    breakdownList: breakdownOf(term, lang),
  };
}
