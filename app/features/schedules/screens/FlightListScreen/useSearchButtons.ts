/*
 * Decides whether the scan button is shown next to the flight search and opens the filter screen.
 * The visibility lives in a shared atom: an active filter or typed text switches it off, and only
 * gaining focus can switch it on here. A ref remembers a visit to the filter screen, so that the
 * focus handler leaves the atom alone on the way back.
 */
import { shouldShowScanPassButtonAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import {
  flightListFilterSelectedAtom,
  isFlightListFilterActive,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { atom, useAtom, useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';

const isFilteringAtom = atom(
  (get) =>
    isFlightListFilterActive(get(flightListFilterSelectedAtom)) ||
    get(getTransportFilterAtoms('flight').userInputAtom) !== '',
);

/** The scan button makes room for a search, and returns only when the list is next shown without one. */
export function useSearchButtons() {
  const navigation = useTypedNavigation();
  const [isScanVisible, setScanVisible] = useAtom(shouldShowScanPassButtonAtom);
  const isFiltering = useAtomValue(isFilteringAtom);
  const isInFilterScreen = useRef(false);

  useEffect(() => {
    // Works in one direction only. Clearing the search does not bring the button back while the
    // list stays in view.
    if (isFiltering) setScanVisible(false);
  }, [isFiltering, setScanVisible]);

  useOnFocusChange({
    onFocus() {
      // The filter screen has decided for itself.
      if (!isInFilterScreen.current) setScanVisible(!globalStore.get(isFilteringAtom));
      // Cleared on each focus, so a visit to the filter screen exempts just the one return.
      isInFilterScreen.current = false;
    },
  });

  return {
    isScanPassButtonVisible: isScanVisible,
    onOpenFlightFilterScreen() {
      // Set before navigating, because the focus handler reads it when the traveller comes back.
      isInFilterScreen.current = true;
      navigation.navigate('GeneralStack', {
        screen: 'FlightFilterScreen',
        params: { shouldShowScanPassButton: isScanVisible },
      });
    },
  };
}
