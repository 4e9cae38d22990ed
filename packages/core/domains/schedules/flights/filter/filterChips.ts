/*
 * Derives the chips shown for a flight search from the filter and the picked suggestions. Codes
 * held by the filter become chips labelled from the sections, while flight numbers and countries
 * are carried over from the suggestions. The last step merges both and lets a fully selected
 * country replace its airports, so it expects the suggestion tags to have been derived first.
 */
import { differenceBy } from 'es-toolkit';
import type { FlightFilterSection, FlightListFilterState } from '../../filterSections';
import type { FlightSuggestion } from '../../suggestions';
import { toMinuteRange, toTimeLabel, WINDOW_SEPARATOR } from '../../timeOfDay';
import { isCountrySuggestionFullySelected } from './countrySuggestions';
import { FILTER_LIST_ALL_CODE, isFlightListFilterDimensionActive } from './filterState';

type Sections = readonly Pick<FlightFilterSection, 'filterKey' | 'items'>[];

/**
 * A chip is a `FlightSuggestion` and needs these ranking fields, though it was not found by a
 * query.
 */
const CHIP_RANK = { priority: 0, queryMatchIndex: 0 };
const withFilterCode = (filterCode: string) => ({ filterCode });

/**
 * The order of the rows is the order of the chips. `fieldsOf` fills the field from which the
 * filter edits read the code back, so that a chip can be handed to them for removal.
 */
const CODE_CHIPS = [
  { key: 'airlines', type: 'airline', fieldsOf: (iata: string) => ({ airline: { iata } }) },
  { key: 'airports', type: 'airport', fieldsOf: (iata: string) => ({ airport: { iata } }) },
  { key: 'terminals', type: 'terminal', fieldsOf: withFilterCode },
  { key: 'status', type: 'status', fieldsOf: withFilterCode },
  { key: 'operationalStatus', type: 'operationalStatus', fieldsOf: withFilterCode },
] as const;

/**
 * The label comes from the parsed range: ['570', '570'] gives "09:30", and ['soon', '600'] gives
 * "00:00 - 10:00".
 */
function timeChip(timeRange: string[]): FlightSuggestion {
  const { start, end } = toMinuteRange(timeRange);
  const display =
    start === end ? toTimeLabel(start) : toTimeLabel(start) + WINDOW_SEPARATOR + toTimeLabel(end);
  return { id: `time-${start}-${end}`, type: 'time', display, ...CHIP_RANK };
}

/** One chip for each restricting code. A code that no section knows is its own label. */
export function deriveTagsFromFilters(state: FlightListFilterState, sections: Sections): FlightSuggestion[] {
  const chips = CODE_CHIPS.flatMap(({ key, type, fieldsOf }) => {
    const items = sections.find((section) => section.filterKey === key)?.items;
    return state[key]
      .filter((code) => code !== FILTER_LIST_ALL_CODE)
      .map((code) => ({
        id: `${type}-${code}`,
        type,
        display: items?.find((item) => item.code === code)?.label ?? code,
        ...CHIP_RANK,
        ...fieldsOf(code),
      }));
  });
  // The time range holds two ends and not a list of codes, so it is left out of the table and
  // makes a single chip at the end.
  return isFlightListFilterDimensionActive('timeRange', state)
    ? [...chips, timeChip(state.timeRange)]
    : chips;
}

const isFlightNumber = (suggestion: FlightSuggestion) => suggestion.type === 'flight';

/** The flight numbers and countries, which the filter cannot hold, that may become chips. */
export function deriveFlightSuggestionTags({
  selectedSuggestions,
  derivedCountrySuggestions = [],
}: {
  selectedSuggestions: readonly FlightSuggestion[];
  derivedCountrySuggestions?: readonly FlightSuggestion[];
}) {
  // Other picked suggestions are dropped here, because their codes are in the filter and already
  // give chips.
  const picked = selectedSuggestions.filter((item) => isFlightNumber(item) || item.isCountrySuggestion);
  const pickedCountries = picked.filter((item) => item.isCountrySuggestion);
  // A country that was picked and is also derived appears once, as the picked suggestion.
  return [...picked, ...differenceBy(derivedCountrySuggestions, pickedCountries, (item) => item.id)];
}

/** A country's chip stands for the chips of its airports as long as all of them are selected. */
export function deriveDisplayedFlightSearchTags({
  filters,
  sections,
  suggestionTags,
}: {
  filters: FlightListFilterState;
  sections: Sections;
  suggestionTags: readonly FlightSuggestion[];
}) {
  // A picked country with only some of its airports selected falls out here, and the chips of
  // those airports stay: NOA alone shows "NOA" and not "Norland".
  const countries = suggestionTags.filter((tag) => isCountrySuggestionFullySelected(tag, filters.airports));
  const covered = new Set(countries.flatMap((country) => country.countryAirportIatas ?? []));
  // With NOB, SUA and NOA selected, Norland covers two of them, which leaves SUA, then the flight
  // numbers, then Norland. Chips without an airport pass the filter untouched.
  return [
    ...deriveTagsFromFilters(filters, sections).filter(
      ({ airport }) => !airport?.iata || !covered.has(airport.iata),
    ),
    ...suggestionTags.filter(isFlightNumber),
    ...countries,
  ];
}
