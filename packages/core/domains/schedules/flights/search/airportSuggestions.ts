/*
 * Turns typed text into country and airport suggestions. Languages are searched one after another,
 * countries before airports within each, and the hits are then reduced to one per id. Since the
 * current language goes first, its hit is the one kept, with its rank. Matching uses the searched
 * language, while the displayed text comes from the current one if it has the record.
 */
import type { AirportCountry } from '@tarvo/api/records';
import { union, uniqBy } from 'es-toolkit';
import { BACKEND_LANGUAGES, type BackendLanguage } from '../../../../language/languages';
import {
  indexOfQueryAtWordStart,
  indexOfQueryAtWordStartNormalized,
  normalizeString,
} from '../../../../text/wordSearch';
import type { AirportMeta } from '../../../flights/metaAtoms';
import type { MetaByLanguage } from '../../../timetables/metaAtom';
import { atStart, NO_MATCH, rankOnLadder, whole } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import { airportCodesByCountry, createCountrySuggestion } from '../filter/countrySuggestions';

interface Places {
  airports: MetaByLanguage<AirportMeta> | null;
  countries: MetaByLanguage<AirportCountry> | null;
  language: BackendLanguage;
}

/**
 * City comes before name at both the prefix and the word-start stage. "nor" starts the city Norby
 * and gives priority 3, while "field" is only a later word of the name Alder Field and gives 7 at
 * index 6.
 */
function rankAirport(airport: AirportMeta, query: string) {
  const name = airport.searchName ?? normalizeString(airport.name);
  const city = airport.searchCity ?? normalizeString(airport.city);
  const icao = airport.searchIcao ?? normalizeString(airport.icao);
  return rankOnLadder([
    whole(airport.iata?.toLowerCase(), query),
    whole(icao, query),
    atStart(city, query),
    atStart(name, query),
    atStart(icao, query),
    indexOfQueryAtWordStartNormalized(city, query),
    indexOfQueryAtWordStartNormalized(name, query),
  ]);
}

/** Searches every language, the current one first, and shows what it finds in the current one. */
export function findAirports(text: string, { airports, countries, language }: Places) {
  const query = normalizeString(text);
  if (!query) return [];
  const shownCountries = Object.values(countries?.[language] ?? {});

  function suggestCountry(country: AirportCountry, searched: BackendLanguage): FlightSuggestion | undefined {
    // The first keyword that matches decides, in the order of keywordMapping, not the one with the
    // lowest index. For "fjor", "great fjords" gives 6.
    const queryMatchIndex = country.keywordMapping
      ?.map((keyword) => indexOfQueryAtWordStart(keyword, query))
      .find((position) => position !== NO_MATCH);
    // Index 0 is a valid hit, so the test is for undefined and not for falsiness.
    if (queryMatchIndex === undefined) return undefined;
    const itsAirports = airportCodesByCountry(airports?.[searched] ?? {}).get(country.code) ?? [];
    return {
      ...createCountrySuggestion(country, itsAirports),
      display: shownCountries.find(({ code }) => code === country.code)?.name ?? country.name,
      originalPriority: 0,
      queryMatchIndex,
    };
  }

  function suggestAirport(code: string, airport: AirportMeta): FlightSuggestion | undefined {
    const rank = rankAirport(airport, query);
    if (!rank) return undefined;
    // Both records travel with the suggestion: the matched one as airport, and this one for
    // display.
    const currentLangAirport = airports?.[language]?.[code] ?? airport;
    return {
      id: code,
      type: 'airport',
      display: currentLangAirport.city ?? '',
      icon: 'icLocation',
      ...rank,
      originalPriority: rank.priority,
      airport,
      currentLangAirport,
      countryCode: airport.country?.code,
    };
  }

  // The union puts the current language first and keeps it from being searched twice.
  const found = union([language], BACKEND_LANGUAGES).flatMap((searched) => [
    ...Object.values(countries?.[searched] ?? {}).flatMap(
      (country) => suggestCountry(country, searched) ?? [],
    ),
    ...Object.entries(airports?.[searched] ?? {}).flatMap((entry) => suggestAirport(...entry) ?? []),
  ]);
  // Entries without a display text, such as an airport with no city, go before duplicates are
  // removed, so that a blank hit can't displace a later one with the same id that has a text.
  return uniqBy(
    found.filter(({ display }) => display),
    ({ id }) => id,
  );
}
