import { useIsFocused } from '@react-navigation/native';
import { flightSourceAtom, flightsVOTAAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { FLIGHT_DATA_SOURCE } from '@tarvo/core/domains/flights/flightStore';
import { getTransportDataAtoms, getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import type { TransportListConfig } from '@tarvo/core/domains/schedules/listConfig';
import { clearSearch } from '@tarvo/core/domains/schedules/searchActions';
import type { SearchKeyMap } from '@tarvo/core/domains/schedules/suggestions';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useListHeader } from './useListHeader';
import { useRowBuilding } from './useRowBuilding';

const NO_SUGGESTIONS: SearchKeyMap = {};

/** An answer that names no source leaves the last one in force. */
function useDataSource() {
  const recorded = useAtomValue(flightSourceAtom);
  const [dataSource, setDataSource] = useState(recorded);
  if (recorded && recorded !== dataSource) setDataSource(recorded);
  return dataSource;
}

function useSuggestions({ type, dataResult: { store }, getSearchKeyMap }: TransportListConfig) {
  const atoms = getTransportFilterAtoms(type);
  const userInput = useAtomValue(atoms.userInputAtom);
  const isSearchActive = useAtomValue(atoms.isSearchActiveAtom);

  const suggest = useEffectEvent((text: string, records: typeof store) => {
    const date = type === 'flight' ? globalStore.get(atoms.selectedDateAtom) : undefined;
    const keyMap = text.trim() ? getSearchKeyMap(text, records, date) : undefined;
    globalStore.set(atoms.searchKeyMapAtom, keyMap ?? NO_SUGGESTIONS);
  });

  useEffect(() => suggest(userInput, store), [userInput, store]);

  // The first search of a store builds its indexes. One made before the first letter spares that key press the work.
  const prepare = useEffectEvent(() => void getSearchKeyMap('a', store));
  useEffect(() => {
    if (!isSearchActive) return;
    const timer = setTimeout(() => prepare());
    return () => clearTimeout(timer);
  }, [isSearchActive]);

  // From here on the input's text is searched as typed.
  useEffect(() => {
    if (isSearchActive) globalStore.set(atoms.selectedSuggestionAtom, null);
  }, [isSearchActive, atoms]);
}

/** Lists of one type share these atoms, so the one in front writes them again. */
function useMirrors({ type, dataResult: { isLoading, query } }: TransportListConfig) {
  const { isLoadingAtom, queryAtom } = getTransportDataAtoms(type);
  const setLoading = useSetAtom(isLoadingAtom);
  const setQuery = useSetAtom(queryAtom);
  const isFocused = useIsFocused();

  useLayoutEffect(() => {
    if (isFocused) setLoading(isLoading);
  }, [isFocused, isLoading, setLoading]);
  useEffect(() => setQuery(query), [query, setQuery]);
}

/** Turns a day's flights, coaches or ferries into the rows and suggestions that `TransportListView` draws. */
export function useSharedTransportLogic(ownConfig: TransportListConfig) {
  const { type, dataResult } = ownConfig;
  const dataSource = useDataSource();
  const fallback = useAtomValue(flightsVOTAAtom);
  const isVOTAMode = type === 'flight' && dataSource === FLIGHT_DATA_SOURCE.VOTA;
  const items = isVOTAMode ? fallback.flights : dataResult.itemsForDate;
  // The fallback source's flights stay in sight too while they are refreshed.
  const isLoading = dataResult.isLoading && !items?.length;
  const config = { ...ownConfig, dataResult: { ...dataResult, isLoading } };
  const headerConfig = useListHeader(config);
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { showSnackbar } = useSnackbar();

  useMirrors(config);
  useSuggestions(config);
  useRowBuilding(config, items, isVOTAMode);
  useOnFocusChange({
    onBlur() {
      if (type === 'flight') return;
      clearSearch(type);
      globalStore.set(getTransportFilterAtoms(type).searchKeyMapAtom, NO_SUGGESTIONS);
    },
  });

  /** Without a word the stored rows would pass for fresh ones. An empty list tells it by itself. */
  function tellFailure() {
    if (items?.length && navigation.isFocused())
      showSnackbar({ type: 'error', message: t('generic_error_occurred_try_again') });
  }

  return {
    headerConfig,
    dataSource,
    isVOTAMode,
    lastUpdatedTime: fallback.lastUpdatedTime,
    isRefreshing: dataResult.isRefreshing,
    refetch: () => dataResult.refetch(tellFailure),
  };
}
