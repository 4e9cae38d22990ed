import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import dayOfYear from 'dayjs/plugin/dayOfYear';
import { fromWallClock, inHomeZone, inZone, timezone } from './zones';

dayjs.extend(customParseFormat);
dayjs.extend(dayOfYear);

const significantDigits = (text: string) => text.replace(/[^1-9]/g, '');
const hasOffsetField = (pattern: string) => pattern.replace(/\[.*?\]/g, '').includes('Z');

/** Lenient about separators and trailing text. A field out of range makes the result invalid. */
export function parseInHomeZone(text: string, pattern: string): Dayjs {
  if (hasOffsetField(pattern)) return inHomeZone(dayjs(text, pattern));
  const fields = dayjs.utc(text, pattern);
  // The library rolls month 13 over into the next year, which shows when the date is written back.
  const isInRange = significantDigits(text).startsWith(significantDigits(fields.format(pattern)));
  return isInRange ? fromWallClock(fields) : inHomeZone(Number.NaN);
}

export function parseStringToDate(text?: string | null, pattern = 'YYYY-MM-DD') {
  const parsed = text ? parseInHomeZone(text, pattern) : undefined;
  return parsed?.isValid() ? parsed.toDate() : null;
}

/** Reads the backend's parking entry and exit times. */
export const convertDateStringToDate = (text: string) => parseInHomeZone(text, 'YYYYMMDDHHmm').toDate();

/** @public */
export const convertDateStringFormatFromOriginToAnother = (text: string, from: string, to: string) =>
  dayjs(text, from).format(to);

const lengthOf = (year: number) => (year % 4 === 0 ? 366 : 365);
const FORTNIGHT = 14;

function yearOfDay(day: number, today: Dayjs) {
  const year = today.year();
  const isYearBeginning = today.dayOfYear() <= FORTNIGHT;
  if (isYearBeginning && day > lengthOf(year - 1) - FORTNIGHT) return year - 1;
  const isYearEnding = today.dayOfYear() > lengthOf(year) - FORTNIGHT;
  return isYearEnding && day <= FORTNIGHT ? year + 1 : year;
}

/** A boarding pass gives only the day of the year. Around New Year that may be a day of the year next door. */
export function convertDaysToDate(day: number, zone = timezone) {
  if (Number.isNaN(day)) return '';
  const year = yearOfDay(day, inZone(Date.now(), zone));
  return dayjs.utc(Date.UTC(year, 0, day)).format('YYYY-MM-DD');
}
