/*
 * Turns a format name and a language into a pattern for the date library. The English table is the
 * source for every name, and other languages get their pattern by rewriting its dates, unless an
 * override gives a complete one. Month and weekday names that stay in a pattern are left to the
 * locale of the value being formatted.
 */
import type { LanguageCode } from '../language/languages';

/**
 * Text in brackets is written as it stands, so "[GMT+8]" shifts nothing, while a bare "Z" writes
 * the value's own offset. Patterns in digits alone are the same in each language.
 */
const ENGLISH = {
  contentfulDate: 'YYYY-MM-DD',
  scheduledDate: 'YYYY-MM-DD',
  dayMonthYearCompact: 'DDMMYYYY',
  dayAbbreviated: 'ddd',
  monthAbbreviated: 'MMM',
  hourTime24: 'HH:mm',
  flightInfoTimeDifference: 'H:mm',
  fullDateAndTime: 'D MMM YYYY [at] HH:mm',
  couponLateUpdatedTime: 'DD MMM YYYY, HH:mm',
  couponExpiryDate: 'D MMM YYYY',
  membershipCardExpiryDate: 'YYYY-MM-DD[T]HH:mm:ss.SSS[Z]',
  chatMessageDate: 'D MMM YYYY',
  forecastWeatherDate: 'DD MMM',
  monthDayAndTimeWithGMT8: 'D MMM [at] HH:mm [GMT+8]',
  parkingInfoLastUpdatedTime: 'DD/MM/YYYY, HH:mm',
  votaFlightDate: 'MMM DD, YYYY',
  votaFlightUpdateDate: 'MMM DD, YYYY, HH:mm',
  valetParkingReceiptDate: 'D MMM YYYY',
  contentfulDateTime: 'YYYY-MM-DD[T]HH:mmZ',
  dayMonthYearDate: 'DD MMM YYYY',
  mediumDateAndTime: 'DD MMM YYYY HH:mm',
  fullMonth: 'MMMM',
  dayOfTheMonth: 'D',
  fullMonthWithDay: 'MMMM D',
  fullDate: 'dddd, MMMM D, YYYY',
  shareDay: 'MMM D',
  fullDateWithTime: 'MMMM DD, YYYY, hh:mma',
  parkingDate: 'ddd DD MMM YYYY',
  parkingDateRangeSelection: 'ddd DD MMM YYYY HH:mm',
  selectedParkingDate: 'DD MMM YYYY HH:mm',
  parkingBookingRequestTime: 'YYYYMMDDHHmmss',
  parkingBookingEntryExit: 'YYYYMMDDHHmm',
  parkingBookingScheduledTime: 'YYYY-MM-DD HH:mm',
  parkingBookingDateOfFlight: 'YYYYMMDD',
  singleCharacterDayMonthYear: 'D MMM YYYY',
  monthYear: 'MMM YY',
  dayFull: 'dddd',
  dayNarrow: 'dd',
  fullDateAndTimeWithSlashSeparator: 'YYYY/MM/DD HH:mm',
  flightDetailDeeplinkDate: 'YYYY-MM-DD[T]HH:mm:ssZ',
  monthFullYear: 'MMM YYYY',
  month: 'MM',
  year: 'YYYY',
  monthNumberFullYear: 'MM YYYY',
  luggoAddedDate: 'DD MMM YYYY HH:mm',
  dayShortMonth: 'DD MMM',
  flightSharelink: 'YYYY-MM-DD[T]HH:mm:ssZ',
  fullMonthFullYear: 'MMMM YYYY',
  valetParkingFullBookList: 'YYYYMMDD',
  dayMonthYearWithSlashSeparator: 'DD/MM/YYYY',
  airportLineEstimatedTime: 'YYYY-MM-DD HH:mm:ss',
  luggoProLastHealthCheck: 'DD MMM YYYY HH:mm',
  flightItemTimeWithDate: 'DD MMM YYYY HH:mm',
  trackedFlightLastUpdated: 'DD MMM, HH:mm',
};

/**
 * Follows the table's keys, so a new entry there is at once a valid name.
 */
export type DateFormatName = keyof typeof ENGLISH;

/** How each language other than English writes a day, with and without its year, and a month of a year. */
const CHARACTERS = { date: 'YYYY年M月D日', day: 'M月D日', month: 'YYYY年M月' };
const WRITTEN_DATES: Partial<Record<LanguageCode, typeof CHARACTERS>> = {
  'zh-Hant': CHARACTERS,
  'zh-Hans': CHARACTERS,
  ja: CHARACTERS,
  ko: { date: 'YYYY년 M월 D일', day: 'M월 D일', month: 'YYYY년 M월' },
};

/** The English pattern with its dates in the order and the characters of the language. */
export function localPattern(pattern: string, language: LanguageCode = 'en') {
  // English has no entry and keeps its pattern.
  const written = WRITTEN_DATES[language];
  if (!written) return pattern;
  // The order matters: dates with a year go first. If "D MMM" were replaced before "D MMM YYYY",
  // the year would be left behind the day. With it, "D MMM YYYY [at] HH:mm" becomes "YYYY年M月D日
  // HH:mm". A month alone, such as "MMMM", matches nothing and stays.
  return pattern
    .replace(/D+ M{3,4} YYYY|M{3,4} D+, YYYY/, written.date)
    .replace(/D+ M{3,4}|M{3,4} D+/, written.day)
    .replace(/M{3,4} Y+/, written.month)
    .replace(' [at]', '');
}

/**
 * These are used as they stand, without `localPattern`, so each must already be in Chinese order.
 */
const CHINESE: Partial<Record<DateFormatName, string>> = {
  monthDayAndTimeWithGMT8: 'M月D日 [GMT+8] HH:mm',
  valetParkingReceiptDate: 'YYYY年 M月 DD日',
};

const OVERRIDES: Partial<Record<LanguageCode, typeof CHINESE>> = { 'zh-Hant': CHINESE, 'zh-Hans': CHINESE };

/**
 * Languages or names without an override fall through to the rewritten English pattern.
 */
export const patternOf = (name: DateFormatName, language: LanguageCode = 'en') =>
  OVERRIDES[language]?.[name] ?? localPattern(ENGLISH[name], language);
