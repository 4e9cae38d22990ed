/*
 * Ties the state of the flight list to focus and to the app's return to the foreground. Losing
 * focus to something unrelated resets and hides the list until it has focus again, while a detour
 * to a flight screen leaves it alone. Coming back to the app refreshes the data quietly and, after
 * a long absence, also scrolls.
 */
import { useOnForeground } from '@tarvo/core/device/useAppState';
import { lastAppBackgroundAtAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { resetFlightFilter } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { resetListState } from '@tarvo/core/domains/schedules/searchActions';
import { getRootState } from '@tarvo/core/navigation/navigationRef';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { type RefObject, useState } from 'react';
import type { TransportListHandle } from '../../components/listView/TransportListView';
import { isNavigatingWithinFlightsContext } from './isNavigatingWithinFlightsContext';

/**
 * Two minutes. An absence of 90 seconds brings only the silent refresh, one of 150 seconds the
 * scroll as well.
 */
const LONG_ABSENCE_MS = 120_000;

interface FlightsContextOptions {
  /** The list was opened for one search, whose filter ends with it. */
  ownsFilter?: boolean;
  silentRefresh(): Promise<void>;
}

/** Resets the list when the traveller turns to something else, and catches up when they return to the app. */
export function useFlightsContext(
  list: RefObject<TransportListHandle | null>,
  { ownsFilter, silentRefresh }: FlightsContextOptions,
) {
  const navigation = useTypedNavigation();
  const [isHidden, setHidden] = useState(false);

  useOnFocusChange({
    onFocus: () => setHidden(false),
    onBlur() {
      if (isNavigatingWithinFlightsContext(navigation.getState(), getRootState())) return;
      resetListState('flight');
      setHidden(true);
      // A filter that was not set up for this one search is kept, even though the list state is
      // reset.
      if (ownsFilter) resetFlightFilter();
    },
  });

  useOnForeground(() => {
    // The app may return with another screen on top, and the list then neither refreshes nor
    // scrolls.
    if (!navigation.isFocused()) return;
    void silentRefresh();
    // Read from the store at this moment, so the screen need not subscribe to the value. Null
    // means that no departure is recorded, and no scroll follows.
    const leftAt = globalStore.get(lastAppBackgroundAtAtom);
    if (leftAt !== null && Date.now() - leftAt > LONG_ABSENCE_MS) list.current?.requestAutoScroll();
  });

  return isHidden;
}
