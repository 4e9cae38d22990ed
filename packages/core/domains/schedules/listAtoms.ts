import type { UseQueryResult } from '@tanstack/react-query';
import { memoize } from 'es-toolkit';
import { atom } from 'jotai';
import { atomWithLazy } from 'jotai/utils';
import { getQvxToday } from '../../dates/homeTexts';
import type { TransportType } from '../timetables/scheduleStore';
import type { FlightSuggestion, SearchKeyMap } from './suggestions';

/** Rows hold ids and texts only, so that a changed record redraws one card and not the list. */
export interface TransportListRow {
  type: 'date' | 'id' | 'disclaimer';
  value: string;
}

/** Every list of one type shares these atoms, in every language. */
export const getTransportFilterAtoms = memoize((_type: TransportType) => ({
  /** 0 all, 1 departures, 2 arrivals. */
  selectedTabAtom: atom(0),
  userInputAtom: atom(''),
  /** The text applied to the list, as opposed to the one being typed. */
  searchValueAtom: atom(''),
  selectedSuggestionAtom: atom<FlightSuggestion | null>(null),
  selectedSuggestionsAtom: atom<FlightSuggestion[]>([]),
  isSearchActiveAtom: atom(false),
  isSubmittedAtom: atom(false),
  isShowOverlayAtom: atom(false),
  selectedDateAtom: atomWithLazy(getQvxToday),
  /** Another screen has chosen the day for the list's next visit, so a list shown anew must not start on today. */
  isDatePresetAtom: atom(false),
  searchKeyMapAtom: atom<SearchKeyMap>({}),
}));

export const getTransportDataAtoms = memoize((type: TransportType) => ({
  /** The list jumps to now for each new `occasion`. Rows that only follow fresh records keep it, and their place. */
  filteredDataAtom: atom<{ list: TransportListRow[]; occasion?: object }>({ list: [] }),
  isLoadingAtom: atom(false),
  /** The rows are about to be replaced, and are not worth showing meanwhile. */
  isRebuildPendingAtom: atom(false),
  typeAtom: atom(type),
  queryAtom: atom<UseQueryResult>(),
}));
