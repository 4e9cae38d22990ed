/*
 * Keeps the persona content apart for each language, with the mending for its record type.
 */
import { mendAs } from '@tarvo/api/mend';
import type { ContentfulPersonaData } from '@tarvo/api/records';
import { perLanguageAtom } from '../../content/perLanguageAtom';

export const personaAtom = perLanguageAtom<ContentfulPersonaData>(
  'personaAtom',
  mendAs('ContentfulPersonaData'),
);
