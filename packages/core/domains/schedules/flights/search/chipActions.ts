import { globalStore } from '../../../../storage/globalStore';
import { isSameNumber, numberKeyOf } from '../../../../text/codes';
import { getTransportFilterAtoms } from '../../listAtoms';
import type { FlightSuggestion } from '../../suggestions';
import { addSuggestionToFilter } from '../filter/addSuggestionToFilter';
import { hasCountrySuggestionAirportOverlap } from '../filter/countrySuggestions';
import { matchFilterSectionExact, parseTimeRangeInput } from '../filter/directEntries';
import { addCodeToFilterDimension, removeSuggestionFromFilter } from '../filter/filterEdits';
import { flightListFilterSelectedAtom, resetFlightFilter } from '../filter/filterState';
import { flightListFilterAtom } from '../filter/sectionAtoms';

const { selectedSuggestionsAtom, searchKeyMapAtom } = getTransportFilterAtoms('flight');

/** Flight numbers and countries are kept as suggestions. Every other chip only mirrors the filter. */
const isKeptAsSuggestion = (item: FlightSuggestion) => item.type === 'flight' || item.isCountrySuggestion;

function keepSuggestions(test: (item: FlightSuggestion) => boolean) {
  globalStore.set(selectedSuggestionsAtom, (items) => (items.every(test) ? items : items.filter(test)));
}

export function addChip(item: FlightSuggestion) {
  if (isKeptAsSuggestion(item))
    globalStore.set(selectedSuggestionsAtom, (items) =>
      items.some(({ id }) => id === item.id) ? items : [...items, item],
    );
  globalStore.set(flightListFilterSelectedAtom, (filter) => addSuggestionToFilter(item, filter));
}

export function removeChip(chip: FlightSuggestion) {
  if (isKeptAsSuggestion(chip)) keepSuggestions(({ id }) => id !== chip.id);
  globalStore.set(flightListFilterSelectedAtom, (filter) => removeSuggestionFromFilter(chip, filter));
}

export function removeAllChips() {
  globalStore.set(selectedSuggestionsAtom, []);
  resetFlightFilter();
}

/** Forgets the countries none of whose airports is in the filter any more. */
export const pruneCountries = (airports: readonly string[]) =>
  keepSuggestions((item) => !item.isCountrySuggestion || hasCountrySuggestionAirportOverlap(item, airports));

/** Makes a chip of a text that is exactly a time range, a flight number or a filter item. Answers whether it was. */
export function addChipOfText(text: string) {
  const timeRange = parseTimeRangeInput(text);
  if (timeRange) {
    globalStore.set(flightListFilterSelectedAtom, (filter) => ({ ...filter, timeRange }));
    return true;
  }

  const flight = globalStore
    .get(searchKeyMapAtom)
    .flightNumbers?.find(({ display }) => isSameNumber(numberKeyOf(display), numberKeyOf(text)));
  if (flight) {
    addChip(flight);
    return true;
  }

  const item = matchFilterSectionExact(text, globalStore.get(flightListFilterAtom));
  if (item)
    globalStore.set(flightListFilterSelectedAtom, (filter) =>
      addCodeToFilterDimension(filter, item.filterKey, item.code),
    );
  return item !== null;
}
