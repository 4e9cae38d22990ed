import { persistedAtom } from '../storage/persistedAtom';

export interface SelectedPersonaData {
  /** A copy of the whole record, as it was when chosen. */
  persona: object | null;
  category: 'departure' | 'arrival' | null;
  /** In epoch milliseconds. */
  expiry: number | null;
  /** While false, the category follows the tracked flights. */
  isUserLastAction: boolean;
}

const selectedPersonaInitialValue: SelectedPersonaData = {
  persona: null,
  category: null,
  expiry: null,
  isUserLastAction: false,
};

export const selectedPersonaAtom = persistedAtom('selectedPersonaAtom', selectedPersonaInitialValue);
