import type { TranslationKey } from '@tarvo/i18n/keys';
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { i18n as engine, getResolvedLanguage, NAMESPACE } from './engine';
import type { LanguageCode } from './languages';
import { type PlaceholderValue, replacePlaceholders } from './replacePlaceholders';

export type Translate<Key = TranslationKey> = (key: Key, ...values: PlaceholderValue[]) => string;

interface Translation {
  /** A key without a text, in the current language or in English, gives the empty text. */
  t: Translate;
  /** `t` for a key that arrives in data or is put together at run time, and so cannot be checked. */
  tFromData: Translate<string>;
  i18n: typeof engine & { resolvedLanguage: LanguageCode };
  ready: boolean;
}

/** Suspends until the texts are loaded. What it gives changes only with the language, so effects can depend on it. */
export function useSprintfTranslation(): Translation {
  const { t: lookUp, i18n: snapshot, ready } = useTranslation(NAMESPACE, { i18n: engine });
  const resolvedLanguage = getResolvedLanguage(snapshot);

  return useMemo(() => {
    const t: Translate<string> = (key, ...values) => {
      const text = lookUp(key);
      return text === key ? '' : replacePlaceholders(text, ...values);
    };
    const i18n = Object.create(engine, { resolvedLanguage: { value: resolvedLanguage } });
    return { t, tFromData: t, i18n, ready };
  }, [lookUp, resolvedLanguage, ready]);
}
