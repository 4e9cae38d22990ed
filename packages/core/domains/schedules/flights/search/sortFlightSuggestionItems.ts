/*
 * Sorts suggestions by priority within two blocks, those whose `hasData` is exactly true and the
 * rest, and cuts only the joined list. Countries are therefore moved up within their own block,
 * not across both.
 */
import { partition, union } from 'es-toolkit';
import { type FlightSuggestion, sortByPriority } from '../../suggestions';

/** The countries, then their airports, then the other airports. */
function reorderAirportSuggestions(items: FlightSuggestion[]) {
  const [countries, others] = partition(items, (item) => Boolean(item.isCountrySuggestion));
  if (countries.length === 0) return items;
  // Once a country is present, an item that is neither a country nor has an airport code is left
  // out.
  const airports = others.filter((item) => item.airport?.iata);
  const ofCountries = countries.flatMap(({ countryCode }) =>
    countryCode ? airports.filter((airport) => airport.countryCode === countryCode) : [],
  );
  return [...countries, ...union(ofCountries, airports)];
}

/** Suggestions that lead to flights come first. */
export const sortFlightSuggestionItems = (
  items: readonly FlightSuggestion[],
  { reorderAirports = false, maxResults = items.length } = {},
) =>
  partition(items, (item) => item.hasData === true)
    .map((part) => sortByPriority(part, items.length))
    .flatMap((part) => (reorderAirports ? reorderAirportSuggestions(part) : part))
    .slice(0, maxResults);
