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

/** Reads "10:00 - 22:00" as the range that begins on a day, on the airport's clocks. Null for any other text. */
export function openingHoursOn(text: string | null | undefined, day: DateInput): OpeningHours | null {
  const times = text?.split(/\s[-–]\s/).map(minutesOf) ?? [];
  const [opening, closing] = times;
  if (opening === undefined || closing === undefined || times.length > 2) return null;
  if (times.some(Number.isNaN)) return null;

  const midnight = dayjs.utc(inHomeZone(day).format('YYYY-MM-DD'));
  const at = (minutes: number) => new Date(fromWallClock(midnight.add(minutes, 'minute')).valueOf());
  return { openingDate: at(opening), closingDate: at(closing > opening ? closing : closing + DAY_MINUTES) };
}

/** The range around now of a store with the same hours every day. */
export function mapToOpeningHours(text: string | null | undefined, now: DateInput) {
  const lastNight = openingHoursOn(text, inHomeZone(now).add(-1, 'day').valueOf());
  const isStillRunning = lastNight && inHomeZone(now).valueOf() < lastNight.closingDate.getTime();
  return isStillRunning ? lastNight : openingHoursOn(text, now);
}
