/*
 * Holds the airports and airlines of each language, with texts prepared for searching. A raw list
 * goes through a transform that gives a record by code, each entry a copy with its normalised
 * search texts added. The countries are worked out from the airports whenever those change, and
 * need no request of their own.
 */
import type { Airline, Airport, AirportCountry } from '@tarvo/api/records';
import { atom } from 'jotai';
import { BACKEND_LANGUAGES } from '../../language/languages';
import { normalizeString } from '../../text/wordSearch';
import { type MetaByLanguage, metaAtom } from '../timetables/metaAtom';

export interface AirportMeta extends Airport {
  searchName?: string;
  searchCity?: string;
  searchIcao?: string;
}

export interface AirlineMeta extends Airline {
  searchName?: string;
  searchIcao?: string;
}

export const airportMetaAtom = metaAtom<AirportMeta>('airport', 'Airport');
export const airlineMetaAtom = metaAtom<AirlineMeta>('airlineMeta', 'Airline');

/** Derived, so that it is also there after a start without a network. */
export const airportCountryMetaAtom = atom((get) => {
  const airports = get(airportMetaAtom);
  return airports && buildAirportCountryMetaByLanguage(airports);
});

/**
 * An entry without an ICAO code gets no searchIcao at all, since spreading a falsy value adds
 * nothing.
 */
const searchTextsOf = ({ name, icao }: Airport | Airline) => ({
  searchName: normalizeString(name),
  ...(icao && { searchIcao: normalizeString(icao) }),
});

/** Its IATA code, except where the content gives none. */
const keyOf = ({ iata, icao, name }: Airport | Airline) => iata || icao || name;

/**
 * Airports that share a key collapse into one, and the last in the list wins.
 */
export const transformAirport = (airports: Airport[]): Record<string, AirportMeta> =>
  Object.fromEntries(
    airports.map((airport) => [
      keyOf(airport),
      {
        ...airport,
        ...searchTextsOf(airport),
        ...(airport.city && { searchCity: normalizeString(airport.city) }),
      },
    ]),
  );

export const transformAirline = (airlines: Airline[]): Record<string, AirlineMeta> =>
  Object.fromEntries(airlines.map((airline) => [keyOf(airline), { ...airline, ...searchTextsOf(airline) }]));

export function buildAirportCountryMetaByLanguage(airports: MetaByLanguage<AirportMeta>) {
  const byLanguage: MetaByLanguage<AirportCountry> = {};
  for (const language of BACKEND_LANGUAGES) {
    const countries: Record<string, AirportCountry> = {};
    // The first airport of a country supplies its record, and later ones with the same code change
    // nothing.
    for (const { country } of Object.values(airports[language] ?? {}))
      if (country?.countryCode) countries[country.countryCode] ??= country;
    // A language without countries gets no entry, so looking it up gives undefined and not an
    // empty record.
    if (Object.keys(countries).length > 0) byLanguage[language] = countries;
  }
  return byLanguage;
}
