import { mendAs } from '@tarvo/api/mend';
import { type Atom, useAtomValue } from 'jotai';
import type { BackendLanguage } from '../../language/languages';
import { useBackendLanguage } from '../../language/useBackendLanguage';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';

/** Each language's records by their code. A language that has not loaded is missing. */
export type MetaByLanguage<Meta> = Partial<Record<BackendLanguage, Record<string, Meta> | null>>;

export const metaAtom = <Meta>(key: string, record: string) =>
  persistedAtom<MetaByLanguage<Meta> | null>(key, null, createJSONStorage(mendAs(`${record}{}{}`)));

/** The current language's records. */
export function useMeta<Meta>(source: Atom<MetaByLanguage<Meta> | null>) {
  const language = useBackendLanguage();
  return useAtomValue(source)?.[language];
}

/** Finds a record of the current language by its code. */
export function useMetaLookup<Meta>(source: Atom<MetaByLanguage<Meta> | null>) {
  const records = useMeta(source);
  return (code?: string | null): Meta | undefined => (code ? records?.[code] : undefined);
}
