/*
 * Reapplies the default category when the selection, the flights or the loading state change, with
 * a ref marking the first complete pass.
 */
import type { TrackedFlightItem } from '@tarvo/core/domains/bookmarks/trackedFlights';
import type { SelectedPersonaData } from '@tarvo/core/domains/home/personas/selectedPersonaAtom';
import { usePersonaData } from '@tarvo/core/domains/home/personas/usePersonaData';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Lets the category follow the first tracked flight unless the traveller chose one, and drops an expired choice. */
export function usePersonaDefaults(trackedFlights: TrackedFlightItem[] | null, isLoading: boolean) {
  const { selectedPersonaData, setCategoryBaseOnArrival, clearCategory, clearExpiredPersona } =
    usePersonaData();
  const isFirstPassDone = useRef(false);

  const apply = useEffectEvent(
    (selection: SelectedPersonaData, first: TrackedFlightItem | undefined, isWaiting: boolean) => {
      if (!selection.isUserLastAction) {
        // During loading a first flight can already fill an empty category, but the pass stays
        // open. Once loading ends, the flight replaces even an existing category. Later flights
        // fill only an empty one.
        const isFirstPass = !isFirstPassDone.current && !isWaiting;
        if (first && (isFirstPass || !selection.category)) setCategoryBaseOnArrival(first.flight.arrival);
        // Keeps the clearing and the expiry check below to the first complete pass, unless the
        // traveller chose last.
        if (!isFirstPass) return;
        if (!first) clearCategory(false);
      }
      clearExpiredPersona();
      isFirstPassDone.current = true;
    },
  );

  useEffect(
    () => apply(selectedPersonaData, trackedFlights?.[0], isLoading),
    [selectedPersonaData, trackedFlights, isLoading],
  );
}
