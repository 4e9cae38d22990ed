import type { LanguageCode } from '@tarvo/api/records';
import { DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { refusal } from './refusals';
import { momentOf } from './wireTime';

// What car park and valet bookings have in common.

/** The app's countdown of 15 minutes, and as long again for paying. */
export const HOLD_MS = 30 * MINUTE_MS;

export const RESULT = { newBooking: 200, refund: 500, extraPayment: 600, noPayment: 700 };

/** For a modification, by how much dearer it is. */
export function resultCodeOf(difference: number) {
  if (difference === 0) return RESULT.noPayment;
  return difference > 0 ? RESULT.extraPayment : RESULT.refund;
}

interface Changeable {
  status: string;
  change: number;
  term: { entryDateTime: string };
}

export function assertInTime({ term }: Changeable, lang: LanguageCode) {
  if (momentOf(term.entryDateTime) < now() + DAY_MS) throw refusal('late', lang);
}

export function assertModifiable(booking: Changeable, lang: LanguageCode) {
  if (booking.status !== 'VALID') throw refusal('inactive', lang);
  if (booking.change > 0) throw refusal('modified', lang);
  assertInTime(booking, lang);
}
