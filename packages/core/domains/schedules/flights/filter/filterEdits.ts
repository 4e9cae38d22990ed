/*
 * Edits single dimensions of the filter, giving a new record and leaving the old one as it was.
 * Both directions keep the "all" code from standing beside a real code, and removal keeps a list
 * from ending up empty.
 */
import { difference, union, without } from 'es-toolkit';
import type { FlightFilterKey, FlightListFilterState } from '../../filterSections';
import type { FlightSuggestion } from '../../suggestions';
import { airportCodesOf } from '../search/flightMatchers';
import { filterKeyForSuggestionType } from './addSuggestionToFilter';
import { DEFAULT_FLIGHT_LIST_FILTER_TIME_RANGE, FILTER_LIST_ALL_CODE } from './filterState';

/**
 * Adding Z4 to a list that holds only "all" gives ['Z4'], and adding it again changes nothing in
 * the list.
 */
export const addCodeToFilterDimension = (
  state: FlightListFilterState,
  key: FlightFilterKey,
  code: string,
): FlightListFilterState => ({ ...state, [key]: union(without(state[key], FILTER_LIST_ALL_CODE), [code]) });

/** A dimension that loses its last code admits everything again. */
export function removeSuggestionFromFilter(
  suggestion: FlightSuggestion,
  state: FlightListFilterState,
): FlightListFilterState {
  const { type, airline, filterCode } = suggestion;
  function removing(key: FlightFilterKey, codes: string[]) {
    const rest = difference(state[key], codes);
    // An empty list would admit no flight at all, so "all" takes its place.
    return { ...state, [key]: rest.length > 0 ? rest : [FILTER_LIST_ALL_CODE] };
  }

  // The default is a shared readonly pair, so the state gets its own copy.
  if (type === 'time') return { ...state, timeRange: [...DEFAULT_FLIGHT_LIST_FILTER_TIME_RANGE] };
  if (type === 'airport') return removing('airports', airportCodesOf(suggestion));
  if (type === 'airline' && airline?.iata) return removing('airlines', [airline.iata]);
  const key = filterKeyForSuggestionType(type);
  return key && filterCode ? removing(key, [filterCode]) : state;
}
