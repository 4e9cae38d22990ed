/*
 * Picks the current language's entry out of an atom that holds one per language. The second hook
 * also consults a fallback language. Both follow a change of the language or of the atom.
 */
import { type Atom, useAtomValue } from 'jotai';
import { type BackendLanguage, FALLBACK_LANGUAGE } from '../../language/languages';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import type { PerLanguage } from '../../startup/referenceSource';
import { layOverFallback } from './fallbackMerge';

/**
 * The whole map or a single entry may be missing.
 */
type LocaleAtom<Value> = Atom<PerLanguage<Value | null> | null | undefined>;

/** The current language's entry, or null while that is not loaded. */
export function useLocaleAtomValue<Value>(atom: LocaleAtom<Value>): Value | null {
  const language = useBackendLanguage();
  return useAtomValue(atom)?.[language] ?? null;
}

export function useLocaleAtomValueWithFallback<Value>(
  atom: LocaleAtom<Value>,
  fallbackLanguage: BackendLanguage = FALLBACK_LANGUAGE,
): Value | null {
  const language = useBackendLanguage();
  const map = useAtomValue(atom);
  // In the fallback language itself there is nothing to lay underneath, so the plain entry is
  // enough.
  if (language === fallbackLanguage) return map?.[language] ?? null;
  return layOverFallback<Value>(map?.[language], map?.[fallbackLanguage]);
}
