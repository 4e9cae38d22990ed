/*
 * Holds the actions of the flight search and the state its screen needs. A choice, whether tapped,
 * typed or made by useFlightOverlayRules, becomes a chip, is stored as a recent search and ends in
 * showResults. Text that matches no chip is tried against a sole remaining suggestion. Changes
 * that can touch the time range run inside watchingTimeRange, which turns on the reminder.
 */
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import {
  flightListFilterSelectedAtom,
  isTimeRangeChanged,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import {
  addChip,
  addChipOfText,
  removeAllChips,
} from '@tarvo/core/domains/schedules/flights/search/chipActions';
import { getTransportDataAtoms, getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { flightSuggestionLists } from '@tarvo/core/domains/schedules/overlayRows';
import { closeSearch, commitSearch } from '@tarvo/core/domains/schedules/searchActions';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import {
  type TransportRecentSearch,
  useTransportRecentSearch,
} from '@tarvo/core/domains/schedules/useTransportRecentSearch';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { keyboard } from '@tarvo/platform/keyboard';
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { useFlightChips } from './useFlightChips';
import { useFlightOverlayRules } from './useFlightOverlayRules';

const REMINDER_MS = 4000;

const { userInputAtom, searchKeyMapAtom } = getTransportFilterAtoms('flight');
const { isLoadingAtom, filteredDataAtom } = getTransportDataAtoms('flight');

/**
 * Read from the store and not through a hook, so that two calls within one handler see the values
 * before and after a change.
 */
const appliedTimeRange = () => globalStore.get(flightListFilterSelectedAtom).timeRange;

/** The filter holds one time range, so the traveller is told when a new one pushes theirs out. */
function useTimeRangeReminder() {
  const [replaced, setReplaced] = useState<string[] | null>(null);

  // Hides the reminder after 4000 ms. Another replaced range within that time restarts the wait,
  // because the cleanup drops the older timer.
  useEffect(() => {
    if (!replaced) return;
    const timer = setTimeout(() => setReplaced(null), REMINDER_MS);
    return () => clearTimeout(timer);
  }, [replaced]);

  // The change has to write the filter before it returns, since the new range is read right after
  // it. Its result is passed on, which is how submitText gets its chip.
  function watchingTimeRange<Result>(change: () => Result) {
    const before = appliedTimeRange();
    const result = change();
    if (isTimeRangeChanged(before, appliedTimeRange())) setReplaced(before);
    return result;
  }

  return [replaced !== null, watchingTimeRange] as const;
}

/** Flights are searched by chips: each choice empties the input and shows what is left of the list. */
export function useFlightSearch(focusInput: () => void, resetHeader: () => void) {
  const { logButtonClick } = useTrackingHelper();
  const { recentSearches, addRecentSearch, removeRecentSearch } = useTransportRecentSearch();
  const [isReminderShown, watchingTimeRange] = useTimeRangeReminder();
  const chips = useFlightChips();
  const suggestions = flightSuggestionLists(useAtomValue(searchKeyMapAtom)).flat();
  // Counted over all suggestion lists together: one airport and one city make two, so neither is
  // the sole suggestion.
  const soleSuggestion = suggestions.length === 1 ? suggestions[0] : undefined;

  // The committed query is empty because the chips now carry the search; text left in it would
  // narrow the list a second time.
  function showResults(options?: { keepsKeyboard: boolean }) {
    commitSearch('flight', '');
    resetHeader();
    closeSearch('flight', options);
  }

  function choose(item: FlightSuggestion, options?: { keepsKeyboard: boolean }) {
    watchingTimeRange(() => addChip(item));
    addRecentSearch(item.display, item);
    showResults(options);
  }

  function chooseRecent({ query, searchKey }: TransportRecentSearch) {
    addRecentSearch(query, searchKey);
    // An entry stored with its suggestion becomes a chip again. One stored as plain text is
    // committed as the query instead, and that path keeps the keyboard open.
    if (searchKey) return choose(searchKey);
    commitSearch('flight', query);
    resetHeader();
    closeSearch('flight', { keepsKeyboard: true });
  }

  // Tries the text as a chip first, then the sole suggestion. If neither fits, the text stays in
  // the input and only the keyboard goes away.
  function submitText(term: string) {
    const chip = watchingTimeRange(() => addChipOfText(term));
    if (chip) {
      addRecentSearch(chip.display, chip);
      return showResults();
    }
    // Logged only for a search by text alone, and not while loading, when an empty list would be
    // reported as 'noResult' too early.
    if (chips.length === 0 && !globalStore.get(isLoadingAtom)) {
      const eventType = globalStore.get(filteredDataAtom).list.length === 0 ? 'noResult' : 'queryResult';
      logButtonClick({ buttonName: 'flightSearch', firebase: { eventType, eventParams: { term } } });
    }
    if (soleSuggestion) choose(soleSuggestion);
    else keyboard.dismiss();
  }

  // With a blank input the chips themselves are the search, so each is stored as a recent search
  // before the results are shown.
  function submit() {
    const text = globalStore.get(userInputAtom);
    if (text.trim()) return submitText(text);
    for (const chip of chips) addRecentSearch(chip.display, chip);
    showResults();
  }

  // Unlike showResults this does not close the search: the input gets the focus, ready for a new
  // one.
  function clearAll() {
    removeAllChips();
    commitSearch('flight', '');
    resetHeader();
    focusInput();
  }

  // Whoever is still typing goes on.
  const isOverlayVisible = useFlightOverlayRules(
    soleSuggestion,
    (item) => choose(item, { keepsKeyboard: true }),
    recentSearches.length > 0,
  );

  return {
    isOverlayVisible,
    chips,
    isReminderShown,
    recentSearches,
    choose,
    chooseRecent,
    removeRecentSearch,
    submit,
    clearAll,
  };
}
