/*
 * Serves the current language's personas beside the stored selection, and offers the writes to
 * that selection. A write merges its fields into the stored value and leaves the others alone.
 * Reading does not check the expiry: an old choice stays in sight until clearExpiredPersona is
 * called.
 */
import type { ContentfulPersona } from '@tarvo/api/records';
import { useAtom } from 'jotai';
import { inHomeZone } from '../../../dates/zones';
import { useLocaleAtomValue } from '../../content/useLocaleAtomValue';
import type { PersonaCategory } from './categories';
import { personaAtom } from './personaAtom';
import {
  type SelectedPersonaData,
  selectedPersonaAtom,
  selectedPersonaInitialValue,
} from './selectedPersonaAtom';

const DEFAULT_DAYS_VALID = 7;

const expiryAfter = (days: number) => inHomeZone().add(days, 'day').valueOf();

/**
 * An expiry of null never passes, so a category that was set without a persona stays. A choice
 * that has expired takes its category and isUserLastAction with it.
 */
const unlessExpired = (selection: SelectedPersonaData) =>
  selection.expiry !== null && Date.now() > selection.expiry ? selectedPersonaInitialValue : selection;

/** The current language's personas, and the traveller's choice among them. */
export function usePersonaData() {
  const persona = useLocaleAtomValue(personaAtom);
  const [selectedPersonaData, setSelection] = useAtom(selectedPersonaAtom);

  // Built on the atom's own value, since the one that the caller last drew may be out of date.
  const change = (fields: Partial<SelectedPersonaData>) =>
    setSelection((current) => ({ ...current, ...fields }));

  return {
    persona,
    selectedPersonaData,
    saveSelectedPersona(
      chosen: ContentfulPersona,
      category: PersonaCategory | null,
      isUserLastAction = false,
    ) {
      // Only a missing validity gets the default. A validity of 0 is kept, and lets the choice
      // expire at once. The days count from now, so saving again starts the period anew.
      const expiry = expiryAfter(persona?.daysPersonaSelectionValid ?? DEFAULT_DAYS_VALID);
      change({ persona: chosen, category, expiry, isUserLastAction });
    },
    // Leaves isUserLastAction as it was, so a caller that must respect the user's own choice has
    // to look at it first.
    setCategoryBaseOnArrival: (isArrival: boolean) =>
      change({ category: isArrival ? 'arrival' : 'departure' }),
    // Keeps the persona and its expiry. Without an argument it also hands the category back to the
    // tracked flights.
    clearCategory: (isUserLastAction = false) => change({ category: null, isUserLastAction }),
    setIsUserLastAction: (isUserLastAction: boolean) => change({ isUserLastAction }),
    clearExpiredPersona: () => setSelection(unlessExpired),
  };
}
