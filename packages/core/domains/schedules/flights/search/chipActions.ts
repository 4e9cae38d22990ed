/*
 * Adds and removes the chips of the flight search and keeps two pieces of global state in step:
 * the selected suggestions and the selected filter. Flight numbers and countries live in the
 * suggestion list, and each added or removed chip is also passed to the filter edits. Typed text
 * can become a chip too, if it names exactly one thing; it then takes the same path as a picked
 * suggestion.
 */
import { globalStore } from '../../../../storage/globalStore';
import { isSameNumber, numberKeyOf } from '../../../../text/codes';
import { getTransportFilterAtoms } from '../../listAtoms';
import type { FlightSuggestion } from '../../suggestions';
import { addSuggestionToFilter } from '../filter/addSuggestionToFilter';
import { hasCountrySuggestionAirportOverlap } from '../filter/countrySuggestions';
import { matchFilterSectionExact, parseTimeRangeInput } from '../filter/directEntries';
import { deriveTagsFromFilters } from '../filter/filterChips';
import { addCodeToFilterDimension, removeSuggestionFromFilter } from '../filter/filterEdits';
import {
  createDefaultFlightListFilterState,
  flightListFilterSelectedAtom,
  resetFlightFilter,
} from '../filter/filterState';
import { flightListFilterAtom } from '../filter/sectionAtoms';

const { selectedSuggestionsAtom, searchKeyMapAtom } = getTransportFilterAtoms('flight');

/** Flight numbers and countries are kept as suggestions. Every other chip only mirrors the filter. */
const isKeptAsSuggestion = (item: FlightSuggestion) => item.type === 'flight' || item.isCountrySuggestion;

function keepSuggestions(test: (item: FlightSuggestion) => boolean) {
  // Returning the same array when nothing is dropped leaves the atom's value identical, so Jotai
  // doesn't notify its subscribers.
  globalStore.set(selectedSuggestionsAtom, (items) => (items.every(test) ? items : items.filter(test)));
}

export function addChip(item: FlightSuggestion) {
  // A suggestion whose id is already kept isn't added twice, but the filter update below still
  // runs.
  if (isKeptAsSuggestion(item))
    globalStore.set(selectedSuggestionsAtom, (items) =>
      items.some(({ id }) => id === item.id) ? items : [...items, item],
    );
  globalStore.set(flightListFilterSelectedAtom, (filter) => addSuggestionToFilter(item, filter));
}

export function removeChip(chip: FlightSuggestion) {
  // Mirrored chips have no entry in the suggestion list, so for them the filter edit is the whole
  // removal.
  if (isKeptAsSuggestion(chip)) keepSuggestions(({ id }) => id !== chip.id);
  globalStore.set(flightListFilterSelectedAtom, (filter) => removeSuggestionFromFilter(chip, filter));
}

export function removeAllChips() {
  // Both states are cleared, since resetting the filter alone would leave the kept flight numbers
  // and countries selected.
  globalStore.set(selectedSuggestionsAtom, []);
  resetFlightFilter();
}

/** Forgets the countries none of whose airports is in the filter any more. */
export const pruneCountries = (airports: readonly string[]) =>
  keepSuggestions((item) => !item.isCountrySuggestion || hasCountrySuggestionAirportOverlap(item, airports));

/** The chip of a text that is exactly a time range, a flight number or a filter item. */
function chipOfText(text: string) {
  const sections = globalStore.get(flightListFilterAtom);
  // Tags are derived from a fresh default filter with one change, not from the user's current
  // filter, whose own choices could otherwise supply the first tag.
  const everything = createDefaultFlightListFilterState();
  // The order decides what an ambiguous text means: a time range first, then a flight number, then
  // a filter item.
  const timeRange = parseTimeRangeInput(text);
  if (timeRange) return deriveTagsFromFilters({ ...everything, timeRange }, sections).at(0);

  // Only the flight numbers in the current search key map are considered, so a number that isn't
  // among them yields no chip here.
  const flight = globalStore
    .get(searchKeyMapAtom)
    .flightNumbers?.find(({ display }) => isSameNumber(numberKeyOf(display), numberKeyOf(text)));
  if (flight) return flight;

  const item = matchFilterSectionExact(text, sections);
  return (
    item &&
    deriveTagsFromFilters(addCodeToFilterDimension(everything, item.filterKey, item.code), sections).at(0)
  );
}

/** Gives the chip, if the text names one. */
export function addChipOfText(text: string) {
  const chip = chipOfText(text);
  if (chip) addChip(chip);
  return chip;
}
