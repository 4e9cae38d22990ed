import type { Localized } from '@tarvo/wallet-core';
import { getCurrentLocale, useLocale } from './locale';
import en from './tables/en.json';
import zhHans from './tables/zh-Hans.json';
import zhHant from './tables/zh-Hant.json';

export type TextKey = keyof typeof en;
type Language = 'en' | 'zh-Hant' | 'zh-Hans';
type Values = Record<string, string>;

export const WALLET_UI_TEXTS: Record<Language, Record<TextKey, string>> = {
  en,
  'zh-Hant': zhHant,
  'zh-Hans': zhHans,
};

/** The Traditional Chinese tag is a setting, so every Chinese tag that is not Simplified counts as it. */
export function languageOf(locale: string): Language {
  if (!locale.startsWith('zh')) return 'en';
  return locale.startsWith('zh-Hans') ? 'zh-Hans' : 'zh-Hant';
}

const translate = (locale: string, key: TextKey, values: Values = {}) =>
  WALLET_UI_TEXTS[languageOf(locale)][key].replace(/\{\{(\w+)\}\}/g, (_, name: string) => values[name] ?? '');

export const t = (key: TextKey, values?: Values) => translate(getCurrentLocale(), key, values);

export function useT(): typeof t {
  const { locale } = useLocale();
  return (key, values) => translate(locale, key, values);
}

/** Picks from a text that a service sent in several languages. */
export const inLocale = (text: Localized | undefined, locale: string) =>
  text?.[languageOf(locale)] ?? text?.en;
