/*
 * Searches the app's transport pages, the ferry and coach schedules and the bus routes, and joins
 * the rows into one list in that order. The parts are started together, and the schedules and
 * buses share the onUnanswered callback, so one can report a gap while the others still give rows.
 * Only the combined search is wrapped: an error thrown in one part is logged and leaves the whole
 * transport category empty.
 */
import { commitSearch } from '@tarvo/core/domains/schedules/searchActions';
import { firstShown, isSearchable, shouldAddViewMore } from '@tarvo/core/domains/search/limits';
import { searchBuses } from '@tarvo/core/domains/search/nameMatches';
import { createRow, createViewMoreItem, type SearchFunction } from '@tarvo/core/domains/search/rows';
import { buildCoachResults, buildFerryResults } from '@tarvo/core/domains/search/scheduleRows';
import { addHeadersAndDividers } from '@tarvo/core/domains/search/sections';
import { useCoachAndFerrySearch } from '@tarvo/core/domains/search/useCoachAndFerrySearch';
import { publicBusAtom } from '@tarvo/core/domains/transport/publicBus';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useAtomValue } from 'jotai';
import { orNoRows } from './orNoRows';
import { searchTransportPages } from './transportPages';

function useCoachAndFerryUniversalSearch(): SearchFunction {
  const { t } = useSprintfTranslation();
  const language = useBackendLanguage();
  const navigation = useTypedNavigation();
  const searchSchedules = useCoachAndFerrySearch();

  return async (keyword, onUnanswered) => {
    if (!isSearchable(keyword)) return [];
    const { ferries, coaches, isUnanswered, late } = await searchSchedules(keyword);
    // Ferries and coaches come from one call, so a single report covers both. The rows that did
    // arrive are still shown.
    if (isUnanswered) onUnanswered(late);

    // Created for every search but added only when hasMore is set. The press commits the keyword
    // first, so that it is in place when the list opens.
    const moreFerries = createViewMoreItem('view-more-ferry-schedule', 'ferry-schedule', () => {
      commitSearch('ship', keyword);
      navigation.navigate('FerryListScreen', { type: 'ship', refetchOnFocus: false, showBackBtn: true });
    });
    const moreCoaches = createViewMoreItem('view-more-coach-schedule', 'coach-schedule', () => {
      commitSearch('coach', keyword);
      navigation.navigate('CoachListScreen', { refetchOnFocus: false });
    });
    return [
      ...buildFerryResults(ferries.shown, { t, language }),
      ...(ferries.hasMore ? [moreFerries] : []),
      ...buildCoachResults(coaches.shown, { t, language }),
      ...(coaches.hasMore ? [moreCoaches] : []),
    ];
  };
}

function useBusUniversalSearch(): SearchFunction {
  const language = useBackendLanguage();
  const navigation = useTypedNavigation();
  const buses = useAtomValue(publicBusAtom);

  return (query, onUnanswered) => {
    // Tells the caller that this language has no bus data yet. The search below still runs and
    // receives the same store.
    if (!buses[language]) onUnanswered();
    const routes = searchBuses(query, buses, language);
    // The priority is the index among the shown routes, so the first gets 0. Route 'X1' with an
    // empty toAirportTerminus and 'Harbour' as fromAirportTerminus reads 'X1 - Harbour', because
    // || also skips empty strings.
    const rows = firstShown(routes).map((busData, priority) =>
      createRow({
        id: `bus-route-${busData.routeNumber}`,
        category: 'transport',
        type: 'bus',
        display: `${busData.routeNumber} - ${busData.toAirportTerminus || busData.fromAirportTerminus || 'Bus Route'}`,
        priority,
        busData,
      }),
    );
    // Opens the bus screen without handing over the query, unlike the items for ferries and
    // coaches.
    const more = createViewMoreItem('view-more-bus', 'bus-schedule', () =>
      navigation.navigate('PublicBusScreen', {}),
    );
    // Checks the full list of routes, because the rows are already cut and no longer show whether
    // some were left out.
    return shouldAddViewMore(routes) ? [...rows, more] : rows;
  };
}

export function useTransportUniversalSearch() {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const searchSchedules = useCoachAndFerryUniversalSearch();
  const searchBusRoutes = useBusUniversalSearch();

  const search: SearchFunction = async (query, onUnanswered) => {
    // Guards the page and bus searches too, which have no such check of their own.
    if (!isSearchable(query)) return [];
    // The results keep the order of this array whichever part finishes first, so the sections do
    // not change places. Promise.all also accepts the bus rows, which come back without a promise.
    const lists = await Promise.all([
      searchTransportPages(query, t, navigation),
      searchSchedules(query, onUnanswered),
      searchBusRoutes(query, onUnanswered),
    ]);
    return addHeadersAndDividers(lists.flat(), t);
  };

  return orNoRows(search, (error) => console.error('Error in transport search:', error));
}
