import { mendRecord } from '@tarvo/api/mend';
import type { ContentfulPersona } from '@tarvo/api/records';
import { createJSONStorage } from '../../../storage/createJSONStorage';
import { persistedAtom } from '../../../storage/persistedAtom';
import type { PersonaCategory } from './categories';

export interface SelectedPersonaData {
  /** A copy of the whole record, as it was when chosen. */
  persona: ContentfulPersona | null;
  category: PersonaCategory | null;
  /** In epoch milliseconds. */
  expiry: number | null;
  /** While false, the category follows the tracked flights. */
  isUserLastAction: boolean;
}

export const selectedPersonaInitialValue: SelectedPersonaData = {
  persona: null,
  category: null,
  expiry: null,
  isUserLastAction: false,
};

export const selectedPersonaAtom = persistedAtom(
  'selectedPersonaAtom',
  selectedPersonaInitialValue,
  createJSONStorage(mendRecord({ persona: 'ContentfulPersona?' })),
);
