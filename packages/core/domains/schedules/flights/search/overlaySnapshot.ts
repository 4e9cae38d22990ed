import { isEqual } from 'es-toolkit';
import { atom } from 'jotai';
import { globalStore } from '../../../../storage/globalStore';
import { isFlightsOperateEnabledAtom } from '../../../flights/flightConfigAtoms';
import { getTransportFilterAtoms } from '../../listAtoms';
import { flightListFilterSelectedAtom } from '../filter/filterState';

const list = getTransportFilterAtoms('flight');

// These values are replaced and never changed in place, so the snapshot can share them.
const readSearch = () => ({
  selectedFilters: globalStore.get(flightListFilterSelectedAtom),
  isFlightsOperateEnabled: globalStore.get(isFlightsOperateEnabledAtom),
  selectedSuggestions: globalStore.get(list.selectedSuggestionsAtom),
  selectedSuggestion: globalStore.get(list.selectedSuggestionAtom),
  searchValue: globalStore.get(list.searchValueAtom),
  userInput: globalStore.get(list.userInputAtom),
});

/** The flight search as it was when its overlay opened. */
export const flightSearchOverlaySnapshotAtom = atom<ReturnType<typeof readSearch> | null>(null);

export const takeOverlaySnapshot = () => globalStore.set(flightSearchOverlaySnapshotAtom, readSearch());

/** Writes nothing when nothing has changed, since every write makes the list jump to now. */
export function restoreOverlaySnapshot() {
  const snapshot = globalStore.get(flightSearchOverlaySnapshotAtom);
  globalStore.set(flightSearchOverlaySnapshotAtom, null);
  if (!snapshot || isEqual(snapshot, readSearch())) return;
  globalStore.set(flightListFilterSelectedAtom, snapshot.selectedFilters);
  globalStore.set(isFlightsOperateEnabledAtom, snapshot.isFlightsOperateEnabled);
  globalStore.set(list.selectedSuggestionsAtom, snapshot.selectedSuggestions);
  globalStore.set(list.selectedSuggestionAtom, snapshot.selectedSuggestion);
  globalStore.set(list.searchValueAtom, snapshot.searchValue);
  globalStore.set(list.userInputAtom, snapshot.userInput);
}
