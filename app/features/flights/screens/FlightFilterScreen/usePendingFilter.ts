/*
 * Keeps a draft of the filter and of the operating-only choice beside the applied values, which
 * live in shared atoms. The draft is filled from the atoms when the screen gains focus, changed by
 * setCodes and clear, and written back by apply, which also decides on the scan button and records
 * the recent searches.
 */
import { useIsFocused } from '@react-navigation/native';
import {
  isFlightsOperateEnabledAtom,
  shouldShowScanPassButtonAtom,
} from '@tarvo/core/domains/flights/flightConfigAtoms';
import type { FlightFilterKey, FlightListFilterState } from '@tarvo/core/domains/schedules/filterSections';
import { deriveTagsFromFilters } from '@tarvo/core/domains/schedules/flights/filter/filterChips';
import {
  createDefaultFlightListFilterState,
  FILTER_LIST_ALL_CODE,
  flightListFilterSelectedAtom,
  isFlightListFilterActive,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { flightListFilterAtom } from '@tarvo/core/domains/schedules/flights/filter/sectionAtoms';
import { useTransportRecentSearch } from '@tarvo/core/domains/schedules/useTransportRecentSearch';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';

/**
 * Looks at the first code alone, so the all code must come first when it is present. An empty list
 * counts as a restriction.
 */
const restrictsAirlines = ({ airlines }: FlightListFilterState) => airlines[0] !== FILTER_LIST_ALL_CODE;

/** The screen's working copy of the filter. Nothing reaches the flight list before `apply`. */
export function usePendingFilter() {
  const isFocused = useIsFocused();
  const [appliedFilter, setAppliedFilter] = useAtom(flightListFilterSelectedAtom);
  const [appliedOperatingOnly, setAppliedOperatingOnly] = useAtom(isFlightsOperateEnabledAtom);
  const setShowsScanButton = useSetAtom(shouldShowScanPassButtonAtom);
  const allSections = useAtomValue(flightListFilterAtom);
  const { addRecentSearch } = useTransportRecentSearch();
  const [filter, setFilter] = useState(appliedFilter);
  const [isOperatingOnly, setIsOperatingOnly] = useState(appliedOperatingOnly);

  // Gaining focus discards edits that were never applied. Without focus the draft is left alone,
  // and it catches up on the next focus.
  useEffect(() => {
    if (!isFocused) return;
    setFilter(appliedFilter);
    setIsOperatingOnly(appliedOperatingOnly);
  }, [isFocused, appliedFilter, appliedOperatingOnly]);

  function clear() {
    setFilter(createDefaultFlightListFilterState());
    setIsOperatingOnly(false);
  }

  function apply(hadScanButton: boolean) {
    // A copy, so that the list also hears of a filter that is applied again unchanged.
    setAppliedFilter({ ...filter });
    // The switch can stay on in the draft after the airlines went back to all, when it is no
    // longer shown. The choice then counts as off.
    setAppliedOperatingOnly(isOperatingOnly && restrictsAirlines(filter));
    setShowsScanButton(hadScanButton && !isFlightListFilterActive(filter));
    for (const chip of deriveTagsFromFilters(filter, allSections)) addRecentSearch(chip.display, chip);
  }

  return {
    filter,
    // Builds on the current state, so two changes made before the next render both survive.
    setCodes: (key: FlightFilterKey, codes: string[]) =>
      setFilter((current) => ({ ...current, [key]: codes })),
    hasAirlines: restrictsAirlines(filter),
    isOperatingOnly,
    setIsOperatingOnly,
    clear,
    apply,
  };
}
