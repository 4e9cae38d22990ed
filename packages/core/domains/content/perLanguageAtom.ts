import { type Mend, mendMap } from '@tarvo/api/mend';
import type { PerLanguage } from '../../startup/referenceSource';
import { createJSONStorage } from '../../storage/createJSONStorage';
import { persistedAtom } from '../../storage/persistedAtom';

/** A stored map with an entry for each language, which is null until that language has been loaded. */
export const perLanguageAtom = <Value>(key: string, mend: Mend) =>
  persistedAtom<PerLanguage<Value | null>>(
    key,
    { en: null, 'zh-Hant': null, 'zh-Hans': null, ja: null, ko: null },
    createJSONStorage(mendMap(mend)),
  );
