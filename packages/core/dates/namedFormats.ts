import { isDayjs } from 'dayjs';
import { getResolvedLanguage } from '../language/engine';
import type { LanguageCode } from '../language/languages';
import { localeMoment } from './locales';
import { type DateFormatName, patternOf } from './namedPatterns';
import { type DateInput, inHomeZone } from './zones';

/** Writes a date as its use demands in the language. In the airport's zone, unless the value carries its own. */
export const formatDate = (value: DateInput, name: DateFormatName, language?: LanguageCode) =>
  localeMoment(isDayjs(value) ? value : inHomeZone(value), language).format(patternOf(name, language));

/** The "YYYY-MM-DD" key of dated content and lists. */
export const getDateInContentfulDate = (value: DateInput) =>
  formatDate(value, 'contentfulDate', getResolvedLanguage());
