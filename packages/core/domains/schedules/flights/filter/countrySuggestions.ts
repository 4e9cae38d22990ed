/*
 * Lets a whole country act as one airport suggestion. Airports are grouped by country code, a
 * country is wrapped as a suggestion that carries the IATA codes of its group, and that list is
 * then held against the selected airports. The filter stores airport codes and no countries, so
 * whether a country is selected has to be worked out from them.
 */
import type { AirportCountry } from '@tarvo/api/records';
import type { AirportMeta } from '../../../flights/metaAtoms';
import type { FlightSuggestion } from '../../suggestions';
import { weakMemo } from '../../weakMemo';
import { FILTER_LIST_ALL_CODE } from './filterState';

export const airportCodesByCountry = weakMemo((airports: Record<string, AirportMeta>) => {
  const byCountry = new Map<string, string[]>();
  // An airport without an IATA code or a country code is left out, as it could not be selected or
  // grouped.
  for (const { iata, country } of Object.values(airports))
    if (iata && country?.code) byCountry.set(country.code, [...(byCountry.get(country.code) ?? []), iata]);
  return byCountry;
});

export const createCountrySuggestion = (
  country: AirportCountry,
  countryAirportIatas: string[],
): FlightSuggestion => ({
  id: country.code,
  type: 'airport',
  display: country.name,
  icon: 'icLocation',
  priority: 0,
  queryMatchIndex: 0,
  country,
  countryCode: country.code,
  countryAirportIatas,
  isCountrySuggestion: true,
});

/** "All" selects no country in particular. */
const airportsToTest = (suggestion: FlightSuggestion, selectedAirports: readonly string[]) =>
  suggestion.isCountrySuggestion && !selectedAirports.includes(FILTER_LIST_ALL_CODE)
    ? (suggestion.countryAirportIatas ?? [])
    : [];

export function isCountrySuggestionFullySelected(
  suggestion: FlightSuggestion,
  selectedAirports: readonly string[],
) {
  const airports = airportsToTest(suggestion, selectedAirports);
  // `every` holds for an empty list, so the length check keeps a country without airports, or any
  // suggestion while "all" is selected, from counting as fully selected.
  return airports.length > 0 && airports.every((iata) => selectedAirports.includes(iata));
}

/**
 * One shared airport is enough: with only NOA selected, a country of NOA and NOB overlaps but is
 * not fully selected.
 */
export const hasCountrySuggestionAirportOverlap = (
  suggestion: FlightSuggestion,
  selectedAirports: readonly string[],
) => airportsToTest(suggestion, selectedAirports).some((iata) => selectedAirports.includes(iata));

/** Ticking every airport of a country gives the country's chip too. */
export function deriveFullySelectedCountrySuggestions({
  selectedAirports,
  airportsByIata,
  countriesByCode,
}: {
  selectedAirports: readonly string[];
  airportsByIata?: Record<string, AirportMeta> | null;
  countriesByCode?: Record<string, AirportCountry> | null;
}) {
  if (!airportsByIata || !countriesByCode) return [];
  const byCountry = airportCodesByCountry(airportsByIata);
  // A country with no grouped airport gets an empty list, which the filter step then drops.
  return Object.values(countriesByCode)
    .map((country) => createCountrySuggestion(country, byCountry.get(country.code) ?? []))
    .filter((suggestion) => isCountrySuggestionFullySelected(suggestion, selectedAirports));
}
