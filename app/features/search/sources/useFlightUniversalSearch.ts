/*
 * Searches flights and returns rows in sections: matching airports, airlines, terminals and
 * statuses, then scheduled flights. The query first becomes a key map of suggestions, and the
 * schedule search takes that map as input, so the two steps run one after the other. Pressing a
 * suggestion opens the flight list filtered by it, while "View more" opens the list with the query
 * as its search text. Both prepare the shared filter and search state before they navigate.
 */
import {
  useMetaContentfulFlightFilterDisplayConfigQuery,
  useMetaContentfulFlightStatusConfigQuery,
  useMetaContentfulOperationalStatusConfigQuery,
} from '@tarvo/core/domains/content/queries/configs';
import { useIndexedFlightsMapping } from '@tarvo/core/domains/flights/useIndexedFlightsMapping';
import { useVelmoraCalendarDay } from '@tarvo/core/domains/schedules/calendarDays';
import { addSuggestionToFilter } from '@tarvo/core/domains/schedules/flights/filter/addSuggestionToFilter';
import {
  createDefaultFlightListFilterState,
  flightListFilterSelectedAtom,
  resetFlightFilter,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { createFlightConfig } from '@tarvo/core/domains/schedules/flights/search/createFlightConfig';
import { sortFlightSuggestionItems } from '@tarvo/core/domains/schedules/flights/search/sortFlightSuggestionItems';
import { useFlightScheduleSearch } from '@tarvo/core/domains/schedules/flights/search/useFlightScheduleSearch';
import { useFlightSuggestionSearch } from '@tarvo/core/domains/schedules/flights/search/useFlightSuggestionSearch';
import { clearSearch, commitSearch } from '@tarvo/core/domains/schedules/searchActions';
import type { FlightSuggestion } from '@tarvo/core/domains/schedules/suggestions';
import {
  firstShown,
  isSearchable,
  SEARCH_RESULT_DISPLAY_NUMBER,
  shouldAddViewMore,
} from '@tarvo/core/domains/search/limits';
import { createRow, createViewMoreItem, type SearchFunction } from '@tarvo/core/domains/search/rows';
import { buildFlightResults } from '@tarvo/core/domains/search/scheduleRows';
import { addHeadersAndDividers } from '@tarvo/core/domains/search/sections';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { flightSuggestionIcon } from './flightSuggestionIcon';

/**
 * Offers two ways into the flight list. Each one resets the state that the other sets, so a filter
 * and a search text from different visits do not combine.
 */
function useFlightListOpener() {
  const navigation = useTypedNavigation();
  const open = () =>
    navigation.navigate('FlightListScreen', { type: 'flight', refetchOnFocus: false, showBackBtn: true });

  return {
    openFilteredBy(suggestion: FlightSuggestion) {
      // Starts from a fresh default filter, so choices made earlier in the list do not narrow the
      // result as well.
      const filter = addSuggestionToFilter(suggestion, createDefaultFlightListFilterState());
      globalStore.set(flightListFilterSelectedAtom, filter);
      clearSearch('flight');
      open();
    },
    openSearchedFor(query: string) {
      resetFlightFilter();
      clearSearch('flight');
      // Comes after clearSearch, which would otherwise discard the query just committed.
      commitSearch('flight', query);
      open();
    },
  };
}

export function useFlightUniversalSearch(): SearchFunction {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const { store } = useIndexedFlightsMapping({ date: useVelmoraCalendarDay(), refetchOnFocus: true });
  const [statuses] = useMetaContentfulFlightStatusConfigQuery();
  const [operationalStatuses] = useMetaContentfulOperationalStatusConfigQuery();
  const [filterDisplay] = useMetaContentfulFlightFilterDisplayConfigQuery();
  // The configurations are optional, so the hook can be called while a query has no data yet.
  const suggestions = useFlightSuggestionSearch({
    flightStatusConfig: statuses?.json,
    operationalStatusConfig: operationalStatuses?.json,
    flightFilterDisplayConfig: filterDisplay?.json,
  });
  const { searchFlightSchedules } = useFlightScheduleSearch();
  const { openFilteredBy, openSearchedFor } = useFlightListOpener();

  // Sorts before it cuts, so the sort order decides which suggestions stay. The suggestion is
  // spread first, which lets the chosen icon and the press handler replace fields of the same
  // name.
  const rowsOf = (items: FlightSuggestion[] | undefined, reorderAirports?: boolean) =>
    firstShown(sortFlightSuggestionItems(items ?? [], { reorderAirports })).map((item) =>
      createRow({ ...item, ...flightSuggestionIcon(item), onPress: () => openFilteredBy(item) }),
    );

  return async (query, onUnanswered) => {
    // Returns without calling onUnanswered, so a query that is not searchable counts as answered,
    // with no rows.
    if (!isSearchable(query)) return [];
    // Without a key map the schedule search still runs, with an empty one, and the suggestion
    // sections stay empty.
    const keyMap = createFlightConfig({}, t, suggestions).getSearchKeyMap(query, store) ?? {};
    const { flights, showViewMore, isUnanswered, late } = await searchFlightSchedules(
      keyMap,
      SEARCH_RESULT_DISPLAY_NUMBER,
      query,
    );
    // Only reports the gap. Suggestions and any flights that did arrive are still returned, and
    // late is handed on as the schedule search gave it.
    if (isUnanswered) onUnanswered(late);
    // Gives an array of one item or none, so that it can be spread into the rows. Whatever the
    // section, the item searches the flight list for the whole query.
    const viewMore = (section: string, hasMore: boolean) =>
      hasMore ? [createViewMoreItem(`view-more-${section}`, section, () => openSearchedFor(query))] : [];

    // Each "View more" has to follow the rows of its own section directly. The one for flights
    // also needs at least one flight, so it never stands alone when showViewMore is true and the
    // list is empty.
    const rows = [
      ...rowsOf(keyMap.airports, true),
      ...viewMore('airport', shouldAddViewMore(keyMap.airports ?? [])),
      ...rowsOf(keyMap.airlines),
      ...viewMore('airline', shouldAddViewMore(keyMap.airlines ?? [])),
      ...rowsOf(keyMap.terminals),
      ...rowsOf(keyMap.operationalStatuses),
      ...rowsOf(keyMap.statuses),
      ...buildFlightResults(flights, { t, language }),
      ...viewMore('flight-schedule', showViewMore && flights.length > 0),
    ];
    return addHeadersAndDividers(rows, t);
  };
}
