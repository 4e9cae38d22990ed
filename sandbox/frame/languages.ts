import type { LanguageCode } from '@tarvo/api/records';

/** One text in the five languages. */
export type Translated = readonly [en: string, zhHant: string, zhHans: string, ja: string, ko: string];

const POSITIONS = { en: 0, 'zh-Hant': 1, 'zh-Hans': 2, ja: 3, ko: 4 } as const;

export const inLanguage = (text: Translated, lang: LanguageCode = 'en') => text[POSITIONS[lang]];

export const isLanguage = (text: string): text is LanguageCode => Object.hasOwn(POSITIONS, text);

/** A record with an entry for each language. */
export const perLanguage = <T>(make: (lang: LanguageCode) => T): Record<LanguageCode, T> => ({
  en: make('en'),
  'zh-Hant': make('zh-Hant'),
  'zh-Hans': make('zh-Hans'),
  ja: make('ja'),
  ko: make('ko'),
});
