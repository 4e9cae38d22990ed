import { keyBy } from 'es-toolkit';
import { BACKEND_LANGUAGES, type BackendLanguage } from '../../language/languages';
import { type ReferenceSource, storeIfChanged } from '../../startup/referenceSource';
import { globalStore } from '../../storage/globalStore';
import type { MetaByLanguage, metaAtom } from './metaAtom';

type Keeper<Data> = Pick<ReferenceSource<Data>, 'holds' | 'store'>;

export const keyByCode = <Meta extends { code: string }>(records?: Meta[]) =>
  records && keyBy(records, ({ code }) => code);

/** Keeps one list of each answer in an atom. A language whose answer lacks the list keeps what it has. */
export function keptAsMeta<Data, Meta>(
  atom: ReturnType<typeof metaAtom<Meta>>,
  recordsOf: (data: Data) => Record<string, Meta> | undefined,
): Keeper<Data> {
  return {
    holds: (language: BackendLanguage) => Boolean(globalStore.get(atom)?.[language]),
    store(answers) {
      const maps: MetaByLanguage<Meta> = { ...globalStore.get(atom) };
      for (const language of BACKEND_LANGUAGES) {
        const data = answers[language];
        maps[language] = (data && recordsOf(data)) ?? maps[language];
      }
      storeIfChanged(atom, maps);
    },
  };
}

/** For an answer that fills several atoms. */
export const keptInAll = <Data>(...keepers: Keeper<Data>[]): Keeper<Data> => ({
  holds: (language) => keepers.every((keeper) => keeper.holds(language)),
  store(answers) {
    for (const keeper of keepers) keeper.store(answers);
  },
});
