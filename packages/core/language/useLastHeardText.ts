import { useAtomValue } from 'jotai';
import type { persistedAtom } from '../storage/persistedAtom';
import { useLastHeard } from '../storage/useLastHeard';
import type { LanguageCode } from './languages';
import { useLanguage } from './useLanguage';

type Heard<Value> = Partial<Record<LanguageCode, Value>>;

/** `useLastHeard` for what the backend words. After a change of language, nothing shows until it was heard in that one. */
export function useLastHeardText<Value>(
  atom: ReturnType<typeof persistedAtom<Heard<Value>>>,
  latest: Value | undefined,
): Value | undefined {
  const language = useLanguage();
  const stored = useAtomValue(atom);
  return useLastHeard(atom, latest === undefined ? undefined : { ...stored, [language]: latest })[language];
}
