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
    return fields.isValid() ? formatOf(language || 'en').format(fields.toDate()) : '';
  };
}

const DATE = { day: 'numeric', month: 'short', year: 'numeric' } as const;
const TIME = { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' } as const;

const formatWithWeekday = platformFormat({ weekday: 'short', ...DATE, ...TIME });
const formatInDigits = platformFormat({ year: 'numeric', month: '2-digit', day: '2-digit', ...TIME });

export const formatModalDisplayDateTime = platformFormat(DATE);

/** A phone abroad names its own offset, or the driver would take its time for the airport's. */
function deviceZoneName(date: Date) {
  const onPhone = inDeviceZone(date);
  const isAbroad = onPhone.utcOffset() !== inHomeZone(date).utcOffset();
  return isAbroad ? onPhone.format('[GMT]Z') : 'VMT';
}

export function formatDisplayDateTime(date: Date, language?: string) {
  const text = formatWithWeekday(date, language);
  return text && `${text} ${deviceZoneName(date)}`;
}

export const formatDisplayDateTimeWithoutVMT = (date: Date, language?: string) =>
  formatInDigits(date, language).replaceAll('/', '-').replace('at', ',');
