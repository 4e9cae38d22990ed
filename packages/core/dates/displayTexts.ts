/*
 * Writes instants and the backend's compact texts as dates and times on the airport's clock. The
 * exported functions choose a pattern, mostly in English order, and `display` fits it to the
 * language; compact texts are first parsed as airport time. An unreadable value comes out as an
 * empty text.
 */
import type { LanguageCode } from '../language/languages';
import { localeMoment } from './locales';
import { localPattern } from './namedPatterns';
import { parseInHomeZone } from './parsing';
import { type DateInput, inHomeZone } from './zones';

const DATE = { withYear: 'D MMM YYYY', withoutYear: 'D MMM' };
/**
 * Has no "MMM", so `localPattern` leaves it and its spaces alone.
 */
const CHINESE_DATE = { withYear: 'YYYY年 M月 DD日', withoutYear: 'M月DD日' };

/**
 * Locale and pattern need the same language: one gives the words, the other their order.
 */
const display = (value: DateInput, pattern: string, language?: LanguageCode) =>
  localeMoment(inHomeZone(value), language).format(localPattern(pattern, language));

export function convertTimestampToLocaleDate(
  value?: DateInput | null,
  language: LanguageCode = 'en',
  hasYear = true,
) {
  if (!value) return '';
  const { withYear, withoutYear } = language.startsWith('zh') ? CHINESE_DATE : DATE;
  return display(value, hasYear ? withYear : withoutYear, language);
}

/**
 * `hasAt` matters in English only, as `localPattern` drops the "at" elsewhere.
 */
export const convertTimestampToDateTime = (value: DateInput, language: LanguageCode = 'en', hasAt = true) =>
  display(value, hasAt ? 'D MMM YYYY [at] HH:mm [VMT]' : 'D MMM YYYY HH:mm [VMT]', language);

export function formatShortDisplayDateTime(instant: DateInput, language: LanguageCode = 'en') {
  const date = convertTimestampToLocaleDate(instant, language);
  // A blank date ends here, so no lone " VMT" is returned.
  return date && date + (language === 'en' ? ' at ' : ' ') + display(instant, 'HH:mm [VMT]');
}

/**
 * The leading zero of the day survives in English only.
 */
export const formatDateToDDMMMYYYY = (instant: DateInput, language?: LanguageCode) =>
  display(instant, 'DD MMM YYYY', language);

/** Takes "YYYYMMDD" at the airport. */
export const formatCompactDateToDDMMMYYYY = (text: string, language?: LanguageCode) =>
  formatDateToDDMMMYYYY(parseInHomeZone(text, 'YYYYMMDD'), language);

/** Takes "YYYYMMDDHHmmss" at the airport. */
export const formatTimeStringToDDMMMYYYY = (text: string, language?: LanguageCode) =>
  formatCompactDateToDDMMMYYYY(text.slice(0, 8), language);

/** The hour stays a 24-hour one beside the word: "15:30 pm". */
const TIME_PATTERNS: Partial<Record<LanguageCode, string>> = {
  en: 'HH:mm a',
  'zh-Hant': 'a HH:mm',
  'zh-Hans': 'a HH:mm',
};

/** Takes "YYYYMMDDHHmmss" at the airport. */
export const formatTimeStringToHHMM = (text: string, language: LanguageCode = 'en') =>
  display(
    parseInHomeZone(text.padEnd(14, '0'), 'YYYYMMDDHHmmss'),
    TIME_PATTERNS[language] ?? 'HH:mm',
    language,
  );
