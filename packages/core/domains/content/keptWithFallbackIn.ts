import type { SetStateAction, WritableAtom } from 'jotai';
import { keptIn, type PerLanguage, storeIfChanged } from '../../startup/referenceSource';
import { globalStore } from '../../storage/globalStore';
import { getMergedDataByFallbackLangData } from './fallbackMerge';

/** Like `keptIn`, for data whose translations may have gaps that English must fill. */
export function keptWithFallbackIn<Value>(
  atom: WritableAtom<PerLanguage<Value>, [SetStateAction<PerLanguage<Value>>], void>,
) {
  return {
    ...keptIn(atom),
    store: (answers: PerLanguage<Value>) =>
      storeIfChanged(atom, getMergedDataByFallbackLangData({ ...globalStore.get(atom), ...answers })),
  };
}
