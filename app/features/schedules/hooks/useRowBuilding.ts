/*
 * Narrows the records by the traveller's choices, turns them into rows and writes those to the
 * atom of the list's type. Choices, loading state, fallback mode and translation form one request
 * object, and its identity tells a new request from fresh records. A layout effect puts each
 * rebuild off until interactions are over and marks a requested one as pending meanwhile. A return
 * to a suspended list skips that wait and writes at once.
 */
import { useIsFocused } from '@react-navigation/native';
import { afterInteractions } from '@tarvo/core/device/afterInteractions';
import { isFlightsOperateEnabledAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { flightListFilterSelectedAtom } from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { getTransportDataAtoms, getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportListConfig } from '@tarvo/core/domains/schedules/listConfig';
import { buildRows } from '@tarvo/core/domains/schedules/listRows';
import { type ListCriteria, narrowItems } from '@tarvo/core/domains/schedules/narrowItems';
import type { TransportItem, TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { isEqual, memoize } from 'es-toolkit';
import { atom, useAtomValue, useSetAtom } from 'jotai';
import { useEffectEvent, useLayoutEffect, useMemo, useRef } from 'react';

/** What the traveller has asked the list to show. */
const choicesAtomOf = memoize((type: TransportType) => {
  // Memoized by type, so each render gets the same atom. Jotai knows atoms by identity and would
  // take a new one for another state.
  const atoms = getTransportFilterAtoms(type);
  return atom((get) => ({
    selectedDate: get(atoms.selectedDateAtom),
    selectedTab: get(atoms.selectedTabAtom),
    searchValue: get(atoms.searchValueAtom),
    flights:
      type === 'flight'
        ? {
            chips: get(atoms.selectedSuggestionsAtom),
            filter: get(flightListFilterSelectedAtom),
            isOperatingOnly: get(isFlightsOperateEnabledAtom),
          }
        : undefined,
  }));
});

/**
 * Keeps the list's rows in step with its items. A new request makes the list jump to now. Fresh records alone do not,
 * since somebody may be reading, and are written only when they change the rows.
 */
export function useRowBuilding(
  { type, route, dataResult, filterMatchers, disclaimerKey }: TransportListConfig,
  items: TransportItem[] | undefined,
  isVOTAMode: boolean,
) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { isLoading } = dataResult;
  const { filteredDataAtom, isRebuildPendingAtom } = getTransportDataAtoms(type);
  const setRebuildPending = useSetAtom(isRebuildPendingAtom);
  const choices = useAtomValue(choicesAtomOf(type));
  const isFocused = useIsFocused();
  // Flight rows are rebuilt behind other screens too, while coaches and ferries wait for focus.
  // During loading the old rows stay.
  const canRebuild = !isLoading && (type === 'flight' || isFocused);

  const request = useMemo(() => ({ choices, isLoading, isVOTAMode, t }), [choices, isLoading, isVOTAMode, t]);
  // Null matches no request, so the first build counts as asked for.
  const servedRequest = useRef<typeof request>(null);

  function writeRows(records: TransportItem[] | undefined, isAsked: boolean) {
    const { searchKeyMapAtom, selectedSuggestionAtom } = getTransportFilterAtoms(type);
    // The suggestions are read at the moment of writing and not subscribed to, so a change in them
    // alone starts no rebuild.
    const criteria: ListCriteria = {
      ...choices,
      searchKeyMap: globalStore.get(searchKeyMapAtom),
      selectedSuggestion: globalStore.get(selectedSuggestionAtom),
      // The fallback list has only its tabs, and could neither show nor clear a search or a filter.
      ...(isVOTAMode && { searchValue: '', selectedSuggestion: null, flights: undefined }),
    };
    const list = buildRows(narrowItems(records ?? [], criteria, filterMatchers), {
      withYear: type !== 'flight',
      disclaimer: disclaimerKey && t(disclaimerKey),
      isVOTAMode,
    });
    const held = globalStore.get(filteredDataAtom);
    // A new occasion object goes with a jump to now. If one of four rows changes through a sync,
    // the old occasion is kept, and if none changes, nothing is written.
    if (isAsked || held.list.length === 0) globalStore.set(filteredDataAtom, { list, occasion: {} });
    else if (!isEqual(list, held.list)) globalStore.set(filteredDataAtom, { ...held, list });
  }

  const rebuild = useEffectEvent(writeRows);

  useLayoutEffect(() => {
    if (!canRebuild) return;
    const isAsked = servedRequest.current !== request;
    setRebuildPending(isAsked);
    const cancel = afterInteractions(() => {
      rebuild(items, isAsked);
      // Set after the write, so a cancelled rebuild leaves its request unserved. If the tab
      // changes and fresh items arrive before the callback runs, the second pass still counts as
      // asked.
      servedRequest.current = request;
      setRebuildPending(false);
    });
    return () => {
      cancel();
      setRebuildPending(false);
    };
  }, [request, items, canRebuild, setRebuildPending]);

  useOnFocusChange({
    onFocus() {
      if (!route.params?.suspended || isLoading) return;
      // True renews the occasion even when the rows come out equal.
      writeRows(items, true);
      // Spent, or every later return to the list would move it too.
      navigation.setParams({ suspended: undefined });
    },
  });
}
