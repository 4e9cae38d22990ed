import type { LanguageCode as BackendLanguage } from '@tarvo/api/records';
import type { TranslatedLanguage } from '@tarvo/i18n/builtInTexts';
import { settings } from '@tarvo/settings';
import { uniq } from 'es-toolkit';

export type { BackendLanguage };

interface Language {
  code: TranslatedLanguage;
  /** The language in which the backend answers those who read the app in this one. */
  backend: BackendLanguage;
  label: string;
  webViewLocale: string;
}

/** In the order of the language picker. The operator's web sites have no Japanese or Korean. */
export const LANGUAGES = [
  { code: 'en', backend: 'en', label: 'English', webViewLocale: 'en_US' },
  {
    code: 'zh-Hant',
    backend: 'zh-Hant',
    label: '繁體中文',
    webViewLocale: settings.traditionalChinese.webLocale,
  },
  { code: 'zh-Hans', backend: 'zh-Hans', label: '简体中文', webViewLocale: 'zh_CN' },
  { code: 'ja', backend: 'ja', label: '日本語', webViewLocale: 'en_US' },
  { code: 'ko', backend: 'ko', label: '한국어', webViewLocale: 'en_US' },
] as const satisfies Language[];

/** A language in which the app's own texts show. */
export type LanguageCode = (typeof LANGUAGES)[number]['code'];

export const LANGUAGES_CODES: readonly LanguageCode[] = LANGUAGES.map(({ code }) => code);

export const BACKEND_LANGUAGES: readonly BackendLanguage[] = uniq(LANGUAGES.map(({ backend }) => backend));

export const backendLanguageOf = (shown: LanguageCode): BackendLanguage =>
  LANGUAGES.find(({ code }) => code === shown)?.backend ?? FALLBACK_LANGUAGE;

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
