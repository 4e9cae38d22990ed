/*
 * Moves one transport type's list between its search states by writing straight to the global
 * store, so no component or hook is needed to call it. Both clearing and resetting end in
 * commitSearch with an empty text, which keeps the input, the applied search value and the chosen
 * suggestion in step. Closing is separate and leaves those three alone.
 */
import { keyboard } from '@tarvo/platform/keyboard';
import { getQvxToday } from '../../dates/homeTexts';
import { globalStore } from '../../storage/globalStore';
import type { TransportType } from '../timetables/scheduleStore';
import { flightSearchOverlaySnapshotAtom } from './flights/search/overlaySnapshot';
import { getTransportFilterAtoms } from './listAtoms';
import { LIST_TAB } from './narrowItems';
import type { FlightSuggestion } from './suggestions';

/** Puts a text into the input and narrows the list by it. */
export function commitSearch(type: TransportType, text: string, suggestion: FlightSuggestion | null = null) {
  const atoms = getTransportFilterAtoms(type);
  globalStore.set(atoms.userInputAtom, text);
  globalStore.set(atoms.searchValueAtom, text);
  // With no suggestion passed this writes null, so a plain text never keeps the suggestion of the
  // search before it.
  globalStore.set(atoms.selectedSuggestionAtom, suggestion);
}

/** The applied flight filter stays. */
export function clearSearch(type: TransportType) {
  commitSearch(type, '');
  globalStore.set(getTransportFilterAtoms(type).selectedSuggestionsAtom, []);
  if (type === 'flight') globalStore.set(flightSearchOverlaySnapshotAtom, null);
}

/** Back to today, all directions and no search. The applied flight filter stays. */
export function resetListState(type: TransportType) {
  const { selectedDateAtom, selectedTabAtom, isShowOverlayAtom } = getTransportFilterAtoms(type);
  globalStore.set(selectedDateAtom, getQvxToday());
  globalStore.set(selectedTabAtom, LIST_TAB.ALL);
  globalStore.set(isShowOverlayAtom, false);
  clearSearch(type);
}

/**
 * Hides the search without clearing it, so the list stays narrowed by the committed text.
 */
export function closeSearch(type: TransportType, { keepsKeyboard = false } = {}) {
  const atoms = getTransportFilterAtoms(type);
  if (!keepsKeyboard) keyboard.dismiss();
  globalStore.set(atoms.isSearchActiveAtom, false);
  globalStore.set(atoms.isShowOverlayAtom, false);
}
