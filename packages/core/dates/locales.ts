import { settings } from '@tarvo/settings';
import type { Dayjs } from 'dayjs';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import 'dayjs/locale/zh-cn';
import 'dayjs/locale/zh-hk';
import 'dayjs/locale/zh-tw';
import type { LanguageCode } from '../language/languages';
import { carriesZone, inHomeZone } from './zones';

/** The date library's own names. Each but English needs its import above. */
const LOCALES: Record<LanguageCode, string> = {
  en: 'en',
  'zh-Hant': settings.traditionalChinese.dateLocale,
  'zh-Hans': 'zh-cn',
  ja: 'ja',
  ko: 'ko',
};

export const dateLocaleOf = (language: LanguageCode = 'en') => LOCALES[language];

/** The value in the language's locale. One without a zone of its own moves into the airport's. */
export const localeMoment = (value: Dayjs, language?: LanguageCode) =>
  (carriesZone(value) ? value : inHomeZone(value)).locale(dateLocaleOf(language));
