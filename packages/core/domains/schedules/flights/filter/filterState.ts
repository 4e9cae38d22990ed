import { intersection } from 'es-toolkit';
import { atom, type SetStateAction } from 'jotai';
import { globalStore } from '../../../../storage/globalStore';
import { isFlightsOperateEnabledAtom } from '../../../flights/flightConfigAtoms';
import type { FlightFilterKey, FlightListFilterState } from '../../filterSections';

/** A list that holds only this code restricts nothing. Any other list does, the empty one too. */
export const FILTER_LIST_ALL_CODE = '__filter_all__';

export const DEFAULT_FLIGHT_LIST_FILTER_TIME_RANGE = ['0', '1439'] as const;

export const FLIGHT_LIST_FILTER_ACTIVE_KEYS: readonly FlightFilterKey[] = [
  'airports',
  'airlines',
  'terminals',
  'timeRange',
  'operationalStatus',
  'status',
];

export const createDefaultFlightListFilterState = (): FlightListFilterState => ({
  terminals: [FILTER_LIST_ALL_CODE],
  airports: [FILTER_LIST_ALL_CODE],
  airlines: [FILTER_LIST_ALL_CODE],
  timeRange: [...DEFAULT_FLIGHT_LIST_FILTER_TIME_RANGE],
  status: [FILTER_LIST_ALL_CODE],
  operationalStatus: [FILTER_LIST_ALL_CODE],
});

const appliedFilterAtom = atom(createDefaultFlightListFilterState());

/**
 * The filter applied to the flight list. Replace it to change it. The operating-only switch shows beside the chosen
 * airlines, so it goes off with the last of those for which it was set.
 */
export const flightListFilterSelectedAtom = atom(
  (get) => get(appliedFilterAtom),
  (get, set, update: SetStateAction<FlightListFilterState>) => {
    const { airlines } = get(appliedFilterAtom);
    set(appliedFilterAtom, update);
    if (intersection(airlines, get(appliedFilterAtom).airlines).length === 0)
      set(isFlightsOperateEnabledAtom, false);
  },
);

export const resetFlightFilter = () =>
  globalStore.set(flightListFilterSelectedAtom, createDefaultFlightListFilterState());

export const isAllSelected = (codes: readonly string[], allCode = FILTER_LIST_ALL_CODE) =>
  codes.length === 1 && codes[0] === allCode;

const isSameRange = (one: readonly string[], other: readonly string[]) =>
  one[0] === other[0] && one[1] === other[1];

const isDefaultRange = (range: readonly string[]) =>
  isSameRange(range, DEFAULT_FLIGHT_LIST_FILTER_TIME_RANGE);

export const isFlightListFilterDimensionActive = (key: FlightFilterKey, state: FlightListFilterState) =>
  key === 'timeRange' ? !isDefaultRange(state.timeRange) : !isAllSelected(state[key]);

export const isFlightListFilterActive = (state: FlightListFilterState) =>
  FLIGHT_LIST_FILTER_ACTIVE_KEYS.some((key) => isFlightListFilterDimensionActive(key, state));

/** Whether `next` would replace a range that the traveller chose. */
export const isTimeRangeChanged = (current: readonly string[], next: readonly string[]) =>
  !isDefaultRange(current) && !isSameRange(current, next);
