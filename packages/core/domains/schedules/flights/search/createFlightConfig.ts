/*
 * Builds the search configuration of the flight list: how text becomes grouped suggestions, which
 * matchers apply them to flights, and how the header looks. Text runs through the suggestion
 * searches into one key map. If a store is given, the airports, airlines, flight numbers and time
 * in that map are then marked with whether stored flights exist for them.
 */
import { compact, uniq } from 'es-toolkit';
import type { Translate } from '../../../../language/useSprintfTranslation';
import type { FlightStore, StoredFlight } from '../../../flights/flightStore';
import { recordsOfDate } from '../../../timetables/scheduleStore';
import { HEADER_TINT, type ListRoute, type SearchConfig } from '../../listConfig';
import type { FlightSuggestion, SearchKeyMap } from '../../suggestions';
import { homeDayFromToday } from '../../upcoming';
import { weakMemo } from '../../weakMemo';
import { isOptionFilterMatch } from '../filter/isOptionFilterMatch';
import { airportCodesOf, isKeywordMatch, matchSuggestion } from './flightMatchers';
import { buildPresenceIndexes } from './presenceIndexes';
import type { FlightSuggestionSearch } from './useFlightSuggestionSearch';

/**
 * One code found in the index is enough, so a country has data as soon as one of its airports
 * does. A suggestion without codes, such as an airline lacking an IATA code, gets false.
 */
const markedBy =
  (index: Set<string>, codesOf: (suggestion: FlightSuggestion) => string[]) =>
  (suggestion: FlightSuggestion) => ({
    ...suggestion,
    hasData: codesOf(suggestion).some((code) => index.has(code)),
  });

/**
 * Looks at the selected day, today, yesterday and tomorrow. A missing date is dropped, and a
 * selected day that is one of the other three is scanned once.
 */
const hasFlightAt = (time: FlightSuggestion, store: FlightStore, date?: string) =>
  uniq(compact([date, ...[0, -1, 1].map(homeDayFromToday)])).some((day) =>
    recordsOfDate(store, day).some((flight) => matchSuggestion(flight, time)),
  );

/**
 * A single shared object, so that a store without an idMap hands the memoized function the same
 * argument each time instead of a new literal.
 */
const NO_FLIGHTS = {};
const indexesOf = weakMemo(buildPresenceIndexes);

/** A code has data when it flies on any stored day; a time, on the selected day or around today. */
function withDataMarks(keyMap: SearchKeyMap, store: FlightStore, date?: string): SearchKeyMap {
  const indexes = indexesOf(store.idMap ?? NO_FLIGHTS);
  // Terminals and statuses pass through the spread unmarked. Overwriting keys after it also keeps
  // their order, which decides the order of the groups when the map is flattened.
  return {
    ...keyMap,
    airports: keyMap.airports?.map(markedBy(indexes.byAirport, airportCodesOf)),
    airlines: keyMap.airlines?.map(markedBy(indexes.byAirline, ({ airline }) => compact([airline?.iata]))),
    flightNumbers: keyMap.flightNumbers?.map(markedBy(indexes.byFlightNumber, ({ id }) => [id])),
    ...(keyMap.time && { time: { ...keyMap.time, hasData: hasFlightAt(keyMap.time, store, date) } }),
  };
}

export function createFlightConfig(
  route: ListRoute,
  t: Translate,
  search: FlightSuggestionSearch,
): SearchConfig<StoredFlight, FlightStore> {
  function getSearchKeyMap(text: string, store?: FlightStore, date?: string) {
    const time = search.getTimeSuggestion(text);
    const terminals = search.getTerminalSuggestion(text);
    const statuses = search.getStatusSuggestion(text);
    const operationalStatuses = search.getOperationalStatusSuggestion(text);
    // Airports, airlines and flight numbers are present even when empty, whereas the other groups
    // appear only with a hit.
    const keyMap: SearchKeyMap = {
      airports: search.getAirportSuggestion(text),
      airlines: search.getAirlineSuggestion(text),
      flightNumbers: search.getFlightNumberSuggestion(text, store),
      ...(time && { time }),
      ...(terminals.length > 0 && { terminals }),
      ...(statuses.length > 0 && { statuses }),
      ...(operationalStatuses.length > 0 && { operationalStatuses }),
    };
    // Without a store hasData isn't set here at all, which differs from false.
    return store ? withDataMarks(keyMap, store, date) : keyMap;
  }

  return {
    type: 'flight',
    route,
    getSearchKeyMap,
    filterMatchers: { matchSuggestion, matchKeyword: isKeywordMatch, matchOptionFilter: isOptionFilterMatch },
    headerConfig: {
      headerTintColor: HEADER_TINT,
      headerTitle: t('flight_list_title'),
      headerLeftButtonType: route.params?.showBackBtn ? 'back' : 'none',
    },
    disclaimerKey: 'flight_list_disclaimer',
  };
}
