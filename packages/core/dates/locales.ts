import { settings } from '@tarvo/settings';
import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/ja';
import 'dayjs/locale/ko';
import 'dayjs/locale/zh-cn';
import 'dayjs/locale/zh-hk';
import 'dayjs/locale/zh-tw';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { carriesZone, inHomeZone } from './zones';

dayjs.extend(advancedFormat);
dayjs.extend(localizedFormat);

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
