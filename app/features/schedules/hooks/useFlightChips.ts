/*
 * Gathers the chips to show above the flight list from the selected filters, the chosen
 * suggestions and the countries derived from the selected airports. The chips are derived anew on
 * each render, so their order would follow the derivation; a remembered list of ids keeps every
 * chip in its place instead.
 */
import { airportCountryMetaAtom, airportMetaAtom } from '@tarvo/core/domains/flights/metaAtoms';
import { deriveFullySelectedCountrySuggestions } from '@tarvo/core/domains/schedules/flights/filter/countrySuggestions';
import {
  deriveDisplayedFlightSearchTags,
  deriveFlightSuggestionTags,
} from '@tarvo/core/domains/schedules/flights/filter/filterChips';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { flightListFilterAtom } from '@tarvo/core/domains/schedules/flights/filter/sectionAtoms';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { useMeta } from '@tarvo/core/domains/timetables/metaAtom';
import { intersection, isEqual, sortBy, union } from 'es-toolkit';
import { useAtomValue } from 'jotai';
import { useState } from 'react';

/** The chips of the flight search, in the order in which they appeared. */
export function useFlightChips() {
  const filters = useAtomValue(flightListFilterSelectedAtom);
  const sections = useAtomValue(flightListFilterAtom);
  const selectedSuggestions = useAtomValue(getTransportFilterAtoms('flight').selectedSuggestionsAtom);
  const derivedCountrySuggestions = deriveFullySelectedCountrySuggestions({
    selectedAirports: filters.airports,
    airportsByIata: useMeta(airportMetaAtom) ?? {},
    countriesByCode: useMeta(airportCountryMetaAtom) ?? {},
  });
  const suggestionTags = deriveFlightSuggestionTags({ selectedSuggestions, derivedCountrySuggestions });
  const chips = deriveDisplayedFlightSearchTags({ filters, sections, suggestionTags });

  const [knownOrder, setKnownOrder] = useState<string[]>([]);
  const ids = chips.map((chip) => chip.id);
  // Ids that are still present keep their old order, and new ones go to the end. Known A, B, C
  // with current C, D, A gives A, C and then D. A chip that was removed and comes back therefore
  // counts as new.
  const order = union(intersection(knownOrder, ids), ids);
  // Setting state while rendering is only possible because of this comparison by content: the next
  // pass computes the same order and stops. Comparing the arrays by identity would loop for ever.
  if (!isEqual(order, knownOrder)) setKnownOrder(order);

  return sortBy(chips, [(chip) => order.indexOf(chip.id)]);
}
