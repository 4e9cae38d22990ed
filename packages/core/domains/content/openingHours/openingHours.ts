import dayjs from 'dayjs';
import { type DateInput, fromWallClock, inHomeZone } from '../../../dates/zones';
import { getRealDate } from '../../../http/serverClock';

export interface OpeningHours {
  openingDate: Date;
  /** Always after the opening. */
  closingDate: Date;
}

const DAY_MINUTES = 24 * 60;

/** The server's time once it is known: a phone's clock may be wrong. */
export const currentTime = () => getRealDate()?.valueOf() ?? Date.now();

/** Whatever follows the minute's digits is ignored. NaN when the text is no time. */
function minutesOf(time: string) {
  const [hour = '', minute = ''] = time.trim().split(':');
  return Number.parseInt(hour, 10) * 60 + Number.parseInt(minute, 10);
}

/** Reads "10:00 - 22:00" as the range around now, on the airport's clocks. Null for any other text. */
export function mapToOpeningHours(text: string | null | undefined, now: DateInput): OpeningHours | null {
  const times = text?.split(/\s[-–]\s/).map(minutesOf) ?? [];
  const [opening, closing] = times;
  if (opening === undefined || closing === undefined || times.length > 2) return null;
  if (times.some(Number.isNaN)) return null;

  const today = inHomeZone(now);
  const midnight = dayjs.utc(today.format('YYYY-MM-DD'));
  const at = (minutes: number) => new Date(fromWallClock(midnight.add(minutes, 'minute')).valueOf());

  if (closing > opening) return { openingDate: at(opening), closingDate: at(closing) };
  const beganYesterday = today.valueOf() < at(opening).getTime();
  return beganYesterday
    ? { openingDate: at(opening - DAY_MINUTES), closingDate: at(closing) }
    : { openingDate: at(opening), closingDate: at(closing + DAY_MINUTES) };
}
