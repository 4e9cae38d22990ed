/*
 * Keeps the public bus data per language in an atom. The loader gets the request for one language
 * from here, and its storing side from `keptIn` on that same atom.
 */
import { mendAs } from '@tarvo/api/mend';
import { contentfulControllerFindAllBus } from '@tarvo/api/operations';
import type { PublicBusData } from '@tarvo/api/records';
import { keptIn } from '../../startup/referenceSource';
import { useReferenceLoader } from '../../startup/useReferenceLoader';
import { perLanguageAtom } from '../content/perLanguageAtom';

export const publicBusAtom = perLanguageAtom<PublicBusData>('publicBus', mendAs('PublicBusData'));

export const useInitializePublicBus = () =>
  useReferenceLoader({
    name: 'useInitializePublicBus',
    // The first `data` is the response body, the second the payload inside it.
    request: async (lang) => (await contentfulControllerFindAllBus({ query: { lang } })).data.data,
    ...keptIn(publicBusAtom),
  });
