import type { Dayjs } from 'dayjs';
import { memoize } from 'es-toolkit';
import { inDeviceZone, inHomeZone } from './zones';

// Dates as the platform itself writes them in each language.

function platformFormat(options: Intl.DateTimeFormatOptions) {
  const formatOf = memoize(
    (language: string) => new Intl.DateTimeFormat(language, { ...options, timeZone: 'UTC' }),
  );
  // A kept formatter would stay in the zone that the phone had before a flight, so it is given bare fields.
  return (date: Dayjs, language = 'en') =>
    date.isValid() ? formatOf(language || 'en').format(new Date(date.format('YYYY-MM-DDTHH:mm[Z]'))) : '';
}

const DATE = { day: 'numeric', month: 'short', year: 'numeric' } as const;
const TIME = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

const formatDay = platformFormat(DATE);
const formatWithWeekday = platformFormat({ weekday: 'short', ...DATE, ...TIME });
const formatInDigits = platformFormat({ year: 'numeric', month: '2-digit', day: '2-digit', ...TIME });

export function formatDisplayDateTime(date: Date, language?: string) {
  const text = formatWithWeekday(inHomeZone(date), language);
  return text && `${text} VMT`;
}

/** Takes a day at the airport, as "YYYY-MM-DD". A phone abroad is told whose day it is. */
export function formatModalDisplayDateTime(day: string, language?: string) {
  const date = inHomeZone(day);
  const isAbroad = inDeviceZone(date.toDate()).utcOffset() !== date.utcOffset();
  return formatDay(date, language) + (isAbroad ? ' VMT' : '');
}

/** On the phone's own clock. */
export const formatDisplayDateTimeWithoutVMT = (date: Date, language?: string) =>
  formatInDigits(inDeviceZone(date), language).replaceAll('/', '-').replace('at', ',');
