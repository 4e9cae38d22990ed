/*
 * Keeps the car park bookings and holds of the sandbox, starting from a set of samples whose dates
 * are reckoned from the present. A booking stores its term and details but no fee. The shared
 * lookups read this state through the ledger function, and recordOf turns a stored booking into
 * the answer for the app, working out fee and status afresh.
 */
import type { LanguageCode, ParkingBooking, ParkingBookingStatus, ParkingDetails } from '@tarvo/api/records';
import { addDays, airportMoment, atAirport, DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { inLanguage, type Translated } from '../../frame/languages';
import { defineState } from '../../frame/state';
import { SAMPLE_MEMBERS } from '../identity/sampleMembers';
import { type BookingOf, type HoldOf, lookupsIn, unpaidBooking } from './bookingLedger';
import { CURRENCY, feeOf, productOf, type Term } from './products';
import { wireTimeOf } from './wireTime';

/**
 * The reference is kept on the booking and the car park in its term, and the fee is worked out
 * from the term, so none of them is stored a second time here.
 */
export type Details = Omit<
  ParkingDetails,
  'lang' | 'bookRefNo' | 'currency' | 'totalAmt' | 'parkingLocation' | 'acceptDataCollection'
>;

export type Booking = BookingOf<Term, Details, ParkingBookingStatus>;
export type Hold = HoldOf<Term, Details>;

export const SAMPLE_EMAIL = SAMPLE_MEMBERS.mira.email;

const SAMPLE_DETAILS: Details = {
  emailAddress: SAMPLE_EMAIL,
  entryMethod: 'CREDIT_CARD',
  cardNo: '411122*1234',
  carPlateNo: 'VM 2048',
  contactNo: '91234567',
};

/**
 * Counts in days of the airport's calendar, so the result is noon there whatever the hour now.
 */
const noonIn = (days: number) => airportMoment(addDays(atAirport(now()).date, days), '12:00');
const HALF_HOUR_MS = 30 * MINUTE_MS;

/**
 * Entry times are functions, so they are reckoned when a sample is built. Stays last 3 days: an
 * entry 10 days ago means an exit 7 days ago. CP100004 is rounded down to the half hour, so it
 * enters no more than 24 hours ahead.
 */
export const SAMPLE_BOOKINGS: [
  bookRefNo: string,
  label: string,
  entry: () => number,
  more?: Partial<Booking>,
][] = [
  ['CP100001', 'can be modified', () => noonIn(10)],
  ['CP100002', 'can be modified too', () => noonIn(10)],
  ['CP100003', 'can be modified as well', () => noonIn(10)],
  ['CP100004', 'enters within a day', () => Math.floor((now() + DAY_MS) / HALF_HOUR_MS) * HALF_HOUR_MS],
  ['CP100005', 'already modified', () => noonIn(14), { change: 1 }],
  ['CP100006', 'cancelled', () => noonIn(20), { status: 'CANCELLED' }],
  ['CP100007', 'left 7 days ago', () => noonIn(-10)],
  ['CP100008', 'left 8 days ago', () => noonIn(-11)],
];

function sampleBooking([bookRefNo, , entry, more]: (typeof SAMPLE_BOOKINGS)[number]): Booking {
  const term = {
    entryDateTime: wireTimeOf(entry()),
    exitDateTime: wireTimeOf(entry() + 3 * DAY_MS),
    parkingLocation: 'P4I',
  };
  const flights = {
    departureFlightNo: 'ZQ012',
    departureDate: term.entryDateTime.slice(0, 8),
    arrivalFlightNo: 'ZQ013',
    arrivalDate: term.exitDateTime.slice(0, 8),
  };
  // The order matters: VALID replaces the pending status of an unpaid booking, and the sample's
  // own changes come last so that they win, as CANCELLED does for CP100006.
  return {
    ...unpaidBooking(bookRefNo, term, { ...SAMPLE_DETAILS, ...flights }),
    status: 'VALID',
    paymentRefNo: bookRefNo.replace('CP', 'PAY'),
    ...more,
  };
}

export const ledger = defineState(() => ({
  bookings: new Map(SAMPLE_BOOKINGS.map((sample) => [sample[0], sampleBooking(sample)])),
  holds: new Map<string, Hold>(),
  lastNumber: 200_000,
}));

/**
 * The ledger is passed uncalled, so each lookup reads the state as it is at that moment.
 */
export const { liveHoldOf, placeHold, releaseHold, findBooking, findBookings, requireBooking, statusOf } =
  lookupsIn(ledger);

const DAILY_PARKING: Translated = ['Daily parking', '每日泊車', '每日停车', '1日駐車', '1일 주차'];

/**
 * The status comes from statusOf, since a live hold with details makes even a valid booking
 * pending. Dividing the fee by the daily rate gives back the started days: 480 / 160 = 3. A term
 * with an unknown car park throws.
 */
export function recordOf(booking: Booking, lang: LanguageCode): ParkingBooking {
  const { bookRefNo, change, term, details, paymentRefNo } = booking;
  const [{ name, dailyFee }, amt] = [productOf(term), feeOf(term)];
  return {
    ...term,
    ...details,
    bookRefNo,
    change,
    paymentRefNo,
    status: statusOf(booking),
    parkingName: inLanguage(name, lang),
    amt,
    currency: CURRENCY,
    breakdownList: [
      {
        unitDescription: inLanguage(DAILY_PARKING, lang),
        quantity: amt / dailyFee,
        unitPrice: dailyFee,
        unitAmount: amt,
      },
    ],
  };
}
