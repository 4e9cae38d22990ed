/*
 * Binds the suggestion finders to the current language, the airport, country and airline data and
 * the visibility settings, and hands them out as functions that take the typed text. Most are
 * wrapped so that a switched-off filter yields an empty list without searching. Nothing is
 * searched until a caller runs one of the functions.
 */
import type { Switches } from '@tarvo/api/records';
import { useAtomValue } from 'jotai';
import { useEffect, useMemo } from 'react';
import { ensureTranslationLanguagesLoaded } from '../../../../language/ensureTranslationLanguagesLoaded';
import { useBackendLanguage } from '../../../../language/useBackendLanguage';
import { useSprintfTranslation } from '../../../../language/useSprintfTranslation';
import type { FlightStore } from '../../../flights/flightStore';
import { airlineMetaAtom, airportCountryMetaAtom, airportMetaAtom } from '../../../flights/metaAtoms';
import type { FlightFilterKey } from '../../filterSections';
import { getTimeSuggestion } from '../../ranking';
import type { FlightSuggestion } from '../../suggestions';
import {
  FLIGHT_FILTER_TERMINAL_ITEMS,
  getVisibleFlightStatusItems,
  getVisibleOperationalStatusItems,
} from '../filter/filterItems';
import { findAirlines } from './airlineSuggestions';
import { findAirports } from './airportSuggestions';
import { findFixedItems } from './fixedItemSuggestions';
import { findFlightNumbers } from './flightNumberSuggestions';

interface SearchConfigs {
  flightStatusConfig?: Switches;
  operationalStatusConfig?: Switches;
  flightFilterDisplayConfig?: Switches;
}

export type FlightSuggestionSearch = ReturnType<typeof useFlightSuggestionSearch>;

/** The lists come unsorted and uncut. The functions change only with what they search, so effects can depend on them. */
export function useFlightSuggestionSearch({
  flightStatusConfig,
  operationalStatusConfig,
  flightFilterDisplayConfig,
}: SearchConfigs = {}) {
  const { t } = useSprintfTranslation();
  const language = useBackendLanguage();
  const airports = useAtomValue(airportMetaAtom);
  const countries = useAtomValue(airportCountryMetaAtom);
  const airlines = useAtomValue(airlineMetaAtom);

  // Starts the loading once per mount and doesn't wait for it, so the functions are usable
  // straight away.
  useEffect(() => {
    void ensureTranslationLanguagesLoaded();
  }, []);

  // The settings are compared by identity. A caller that builds a new config object on every
  // render gets new functions every time, and its effects that depend on them run again.
  return useMemo(() => {
    // Only an explicit `false` hides a kind. A missing config or a missing key leaves it
    // searchable.
    const unlessHidden =
      (key: FlightFilterKey, find: (text: string) => FlightSuggestion[]) => (text: string) =>
        flightFilterDisplayConfig?.[key] === false ? [] : find(text);

    return {
      getAirportSuggestion: unlessHidden('airports', (text) =>
        findAirports(text, { airports, countries, language }),
      ),
      getAirlineSuggestion: unlessHidden('airlines', (text) => findAirlines(text, airlines, language)),
      // The store comes with each call and is not read from an atom here, so a change in the
      // flights doesn't replace the functions. No switch hides flight numbers.
      getFlightNumberSuggestion: (text: string, store?: FlightStore) =>
        findFlightNumbers(text, store, airlines?.[language]),
      getTimeSuggestion,
      getTerminalSuggestion: unlessHidden('terminals', (text) =>
        findFixedItems(text, 'terminal', FLIGHT_FILTER_TERMINAL_ITEMS, t),
      ),
      getStatusSuggestion: unlessHidden('status', (text) =>
        findFixedItems(text, 'status', getVisibleFlightStatusItems(flightStatusConfig), t),
      ),
      getOperationalStatusSuggestion: unlessHidden('operationalStatus', (text) =>
        findFixedItems(
          text,
          'operationalStatus',
          getVisibleOperationalStatusItems(operationalStatusConfig),
          t,
        ),
      ),
    };
  }, [
    airports,
    countries,
    airlines,
    language,
    t,
    flightStatusConfig,
    operationalStatusConfig,
    flightFilterDisplayConfig,
  ]);
}
