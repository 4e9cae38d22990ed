import type { LanguageCode } from '../language/languages';
import { dateLocaleOf } from './locales';
import { type DateInput, inDeviceZone } from './zones';

// These show the phone's own clock fields.

export const convertTimestampToTime = (instant: DateInput) => inDeviceZone(instant).format('HH:mm');

/**
 * Takes the locale named like the language. None is named like the two Chinese ones, which get English words.
 * @public
 */
export const formatDateWithLocale = (instant: DateInput, pattern: string, language: LanguageCode = 'en') =>
  inDeviceZone(instant)
    .locale(dateLocaleOf(language) === language ? language : 'en')
    .format(pattern);
