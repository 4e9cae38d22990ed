import type { TranslatedLanguage } from '@tarvo/i18n/builtInTexts';
import { settings } from '@tarvo/settings';

/** In the order of the language picker. The operator's web sites have no Japanese or Korean. */
export const LANGUAGES = [
  { code: 'en', label: 'English', webViewLocale: 'en_US' },
  { code: 'zh-Hant', label: '繁體中文', webViewLocale: settings.traditionalChinese.webLocale },
  { code: 'zh-Hans', label: '简体中文', webViewLocale: 'zh_CN' },
  { code: 'ja', label: '日本語', webViewLocale: 'en_US' },
  { code: 'ko', label: '한국어', webViewLocale: 'en_US' },
] as const satisfies { code: TranslatedLanguage; label: string; webViewLocale: string }[];

export type LanguageCode = (typeof LANGUAGES)[number]['code'];

export const LANGUAGES_CODES: readonly LanguageCode[] = LANGUAGES.map(({ code }) => code);

export const SUPPORTED_LANGUAGES = [...LANGUAGES_CODES];

export const FALLBACK_LANGUAGE = 'en';

/** The card payment gateway's own letters. It has no Korean. */
export const PAYMENT_LANG_MAPPER: Record<LanguageCode, string> = {
  en: 'E',
  'zh-Hant': 'C',
  'zh-Hans': 'X',
  ja: 'J',
  ko: 'E',
};

export const isLanguageCode = (code: unknown): code is LanguageCode =>
  LANGUAGES_CODES.some((supported) => supported === code);
