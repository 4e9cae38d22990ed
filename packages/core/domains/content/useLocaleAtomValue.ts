import { type Atom, useAtomValue } from 'jotai';
import { FALLBACK_LANGUAGE, type LanguageCode } from '../../language/languages';
import { useLanguage } from '../../language/useLanguage';
import type { PerLanguage } from '../../startup/referenceSource';
import { layOverFallback } from './fallbackMerge';

type LocaleAtom<Value> = Atom<PerLanguage<Value | null> | null | undefined>;

/** The current language's entry, or null while that is not loaded. */
export function useLocaleAtomValue<Value>(atom: LocaleAtom<Value>): Value | null {
  const language = useLanguage();
  return useAtomValue(atom)?.[language] ?? null;
}

export function useLocaleAtomValueWithFallback<Value>(
  atom: LocaleAtom<Value>,
  fallbackLanguage: LanguageCode = FALLBACK_LANGUAGE,
): Value | null {
  const language = useLanguage();
  const map = useAtomValue(atom);
  if (language === fallbackLanguage) return map?.[language] ?? null;
  return layOverFallback<Value>(map?.[language], map?.[fallbackLanguage]);
}
