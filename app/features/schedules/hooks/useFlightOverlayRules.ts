/*
 * Runs the parts of the flight search that follow from state and not from a tap. Its effects prune
 * the countries when the selected airports change, open and close the overlay with the search,
 * take a snapshot when the overlay opens, and choose a suggestion that has stayed the only one for
 * a while. The caller supplies that suggestion and the way to choose it.
 */
import { useIsFocused } from '@react-navigation/native';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { pruneCountries } from '@tarvo/core/domains/schedules/flights/search/chipActions';
import { takeOverlaySnapshot } from '@tarvo/core/domains/schedules/flights/search/overlaySnapshot';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { useAtom, useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

const AUTO_CHOICE_DELAY_MS = 2000;

const { isShowOverlayAtom, isSearchActiveAtom, userInputAtom } = getTransportFilterAtoms('flight');

/** What the flight search does without being asked. Tells whether the overlay covers the list. */
export function useFlightOverlayRules(
  soleSuggestion: FlightSuggestion | undefined,
  choose: (item: FlightSuggestion) => void,
  hasRecentSearches: boolean,
) {
  const [isOverlayShown, setOverlayShown] = useAtom(isShowOverlayAtom);
  const isSearchActive = useAtomValue(isSearchActiveAtom);
  const userInput = useAtomValue(userInputAtom);
  const { airports } = useAtomValue(flightListFilterSelectedAtom);
  const isFocused = useIsFocused();

  useEffect(() => pruneCountries(airports), [airports]);

  // Before the first search there is nothing to cover the list with.
  const hasContent = userInput !== '' || hasRecentSearches;
  // An active search keeps the overlay flag on, even if something else turns it off meanwhile.
  // When the search ends, the flag is dropped here only if there is nothing to show; otherwise it
  // is left as it is.
  useEffect(() => {
    if (isSearchActive && !isOverlayShown) setOverlayShown(true);
    if (!isSearchActive && !hasContent) setOverlayShown(false);
  }, [isSearchActive, isOverlayShown, hasContent, setOverlayShown]);

  useEffect(
    () =>
      globalStore.sub(isShowOverlayAtom, () => {
        // The listener runs for changes from anywhere in the store, and the check lets through
        // only those that leave the overlay shown.
        if (globalStore.get(isShowOverlayAtom)) takeOverlaySnapshot();
      }),
    [],
  );

  // A time is left alone: "10" may be the start of "10:30".
  const candidateId = soleSuggestion?.type === 'time' ? undefined : soleSuggestion?.id;
  // Reads the newest suggestion and callback when the timer fires, so new objects with the same id
  // do not start the wait again.
  const chooseCandidate = useEffectEvent(() => soleSuggestion && choose(soleSuggestion));

  // The wait starts over with each change of the input. If one suggestion remains and another
  // letter follows after 1500 ms, the choice is made at 3500 ms at the earliest. Leaving the
  // screen or closing the overlay cancels it.
  useEffect(() => {
    if (!isFocused || !isOverlayShown || !candidateId || !userInput.trim()) return;
    const timer = setTimeout(() => chooseCandidate(), AUTO_CHOICE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isFocused, isOverlayShown, candidateId, userInput]);

  return isOverlayShown && hasContent;
}
