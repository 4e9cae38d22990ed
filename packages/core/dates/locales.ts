import { settings } from '@tarvo/settings';
import type { Dayjs } from 'dayjs';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import 'dayjs/locale/zh-cn';
import 'dayjs/locale/zh-hk';
import 'dayjs/locale/zh-tw';
import { carriesZone, inHomeZone } from './zones';

const LOCALES: Record<string, string> = {
  'zh-Hant': settings.traditionalChinese.dateLocale,
  'zh-Hans': 'zh-cn',
  ja: 'ja',
  ko: 'ko',
};

export const dateLocaleOf = (language = 'en') => LOCALES[language] ?? 'en';

/** The value in the language's locale. One without a zone of its own moves into the airport's. */
export const localeMoment = (value: Dayjs, language?: string) =>
  (carriesZone(value) ? value : inHomeZone(value)).locale(dateLocaleOf(language));
