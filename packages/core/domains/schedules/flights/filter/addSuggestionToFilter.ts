import { union } from 'es-toolkit';
import type { FlightFilterKey, FlightListFilterState } from '../../filterSections';
import type { FlightSuggestion } from '../../suggestions';
import { parseTimeSuggestionToRange } from '../../timeOfDay';
import { airportCodesOf } from '../search/flightMatchers';
import { FILTER_LIST_ALL_CODE } from './filterState';

const FILTER_KEYS: Partial<Record<FlightSuggestion['type'], FlightFilterKey>> = {
  terminal: 'terminals',
  status: 'status',
  operationalStatus: 'operationalStatus',
};

/** The dimension of a suggestion that carries a `filterCode`. */
export const filterKeyForSuggestionType = (type: FlightSuggestion['type']) => FILTER_KEYS[type];

/** Gives the same record back for a suggestion that has no place in the filter, such as a flight number. */
export function addSuggestionToFilter(
  suggestion: FlightSuggestion,
  state: FlightListFilterState,
): FlightListFilterState {
  const { type, airline, filterCode } = suggestion;
  const adding = (key: FlightFilterKey, codes: string[]) =>
    codes.length === 0
      ? state
      : { ...state, [key]: union(state[key].includes(FILTER_LIST_ALL_CODE) ? [] : state[key], codes) };

  if (type === 'time') return { ...state, timeRange: parseTimeSuggestionToRange(suggestion.display) };
  if (type === 'airport') return adding('airports', airportCodesOf(suggestion));
  if (type === 'airline' && airline?.iata) return adding('airlines', [airline.iata]);
  const key = filterKeyForSuggestionType(type);
  return key && filterCode ? adding(key, [filterCode]) : state;
}
