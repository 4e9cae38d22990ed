import { memoize } from 'es-toolkit';
import { dateLocaleOf } from './locales';
import { type DateInput, inDeviceZone, inHomeZone } from './zones';

// These show the phone's own clock fields, as the parking date choosers do.

export const convertTimestampToTime = (instant: DateInput) => inDeviceZone(instant).format('HH:mm');

/** Takes the locale named like the language. None is named like the two Chinese ones, which get English words. */
export const formatDateWithLocale = (instant: DateInput, pattern: string, language = 'en') =>
  inDeviceZone(instant)
    .locale(dateLocaleOf(language) === language ? language : 'en')
    .format(pattern);

function platformFormat(options: Intl.DateTimeFormatOptions) {
  const formatOf = memoize(
    (language: string) => new Intl.DateTimeFormat(language, { ...options, timeZone: 'UTC' }),
  );
  // A kept formatter would stay in the zone that the phone had before a flight, so it is given bare fields.
  return (date: Date, language = 'en') => {
    const fields = inDeviceZone(date).utc(true);
    return fields.isValid() ? formatOf(language || 'en').format(fields.toDate()) : String(date);
  };
}

const DATE = { day: 'numeric', month: 'short', year: 'numeric' } as const;
const TIME = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

const formatWithWeekday = platformFormat({ weekday: 'short', ...DATE, ...TIME });
const formatInDigits = platformFormat({ year: 'numeric', month: '2-digit', day: '2-digit', ...TIME });

const formatDay = platformFormat(DATE);

const isAbroad = (date: Date) =>
  inDeviceZone(date).isValid() && inDeviceZone(date).utcOffset() !== inHomeZone(date).utcOffset();

/** A phone abroad names its own offset, or the driver would take its time for the airport's. */
const deviceZoneName = (date: Date) => (isAbroad(date) ? inDeviceZone(date).format('[GMT]Z') : 'VMT');

/** Takes a day at the airport, as "YYYY-MM-DD". Its hours are shown below it, so a phone abroad names the zone. */
export const formatModalDisplayDateTime = (day: string, language?: string) =>
  formatDay(inDeviceZone(day).toDate(), language) + (isAbroad(inHomeZone(day).toDate()) ? ' VMT' : '');

export const formatDisplayDateTime = (date: Date, language?: string) =>
  `${formatWithWeekday(date, language)} ${deviceZoneName(date)}`;

export const formatDisplayDateTimeWithoutVMT = (date: Date, language?: string) =>
  formatInDigits(date, language).replaceAll('/', '-').replace('at', ',');
