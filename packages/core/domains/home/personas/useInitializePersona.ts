/*
 * Sets up the loader that requests the personas of a given language and keeps them in personaAtom,
 * where usePersonaData finds them.
 */
import { contentfulControllerFindAllPersona } from '@tarvo/api/operations';
import { keptIn } from '../../../startup/referenceSource';
import { useReferenceLoader } from '../../../startup/useReferenceLoader';
import { personaAtom } from './personaAtom';

export const useInitializePersona = () =>
  useReferenceLoader({
    name: 'useInitializePersona',
    request: async (lang) => (await contentfulControllerFindAllPersona({ query: { lang } })).data.data,
    ...keptIn(personaAtom),
  });
