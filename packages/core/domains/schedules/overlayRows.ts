/*
 * Turns the suggestions found for a search into the flat rows of the overlay, with section titles,
 * results and dividers. Each builder picks and limits the lists for its type of transport,
 * describes them as sections in display order, and leaves the flattening to `rowsOf`. Flights go
 * through their own sorting and can be hidden by config, while ferries and coaches take the best
 * few by priority. Recent searches get rows of their own, without sections.
 */
import type { Switches } from '@tarvo/api/records';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { union } from 'es-toolkit';
import type { Translate } from '../../language/useSprintfTranslation';
import type { FlightFilterKey } from './filterSections';
import { sortFlightSuggestionItems } from './flights/search/sortFlightSuggestionItems';
import { type FlightSuggestion, type SearchKeyMap, sortByPriority } from './suggestions';
import type { TransportRecentSearch } from './useTransportRecentSearch';

export type OverlayRow =
  | { kind: 'recentTitle' | 'divider' | 'empty' }
  | { kind: 'recentItem'; item: TransportRecentSearch }
  | { kind: 'sectionTitle'; title: string; section: string }
  | { kind: 'result'; item: FlightSuggestion; index: number };

const section = (
  name: string,
  title: TranslationKey,
  items: FlightSuggestion[],
  hasDividerAfter = false,
) => ({
  name,
  title,
  items,
  hasDividerAfter,
});

const FLIGHT_SECTION_LIMIT = 6;
const SECTION_LIMIT = 4;

/**
 * Missing and empty lists count alike as having nothing.
 */
const has = (items?: readonly FlightSuggestion[]) => Boolean(items?.length);
const best = (items?: readonly FlightSuggestion[]) => sortByPriority(items, SECTION_LIMIT);
const timeOf = ({ time }: SearchKeyMap) => (time ? [time] : []);

/**
 * An empty section gives no title and no results but can still give a divider. `index` starts
 * again at 0 in each section.
 */
function rowsOf(sections: ReturnType<typeof section>[], t: Translate, hideEmptyState = false): OverlayRow[] {
  const rows = sections.flatMap(({ name, title, items, hasDividerAfter }): OverlayRow[] => [
    ...(has(items) ? [{ kind: 'sectionTitle', title: t(title), section: name } as const] : []),
    ...items.map((item, index) => ({ kind: 'result', item, index }) as const),
    ...(hasDividerAfter ? [{ kind: 'divider' } as const] : []),
  ]);
  // With nothing to show, a single `empty` row takes the place of the sections, unless the caller
  // wants no rows at all.
  return rows.length > 0 || hideEmptyState ? rows : [{ kind: 'empty' }];
}

export const buildRecentRows = (entries: readonly TransportRecentSearch[]): OverlayRow[] => [
  { kind: 'recentTitle' },
  ...entries.map((item) => ({ kind: 'recentItem', item }) as const),
];

/**
 * The single time suggestion is wrapped in a list and missing lists become empty ones, so callers
 * can treat all seven alike.
 */
export const flightSuggestionLists = (map: SearchKeyMap) =>
  [
    map.airports,
    map.airlines,
    map.flightNumbers,
    map.terminals,
    timeOf(map),
    map.operationalStatuses,
    map.statuses,
  ].map((list) => list ?? []);

export function buildFlightRows(
  map: SearchKeyMap,
  { t, config, hideEmptyState }: { t: Translate; config?: Switches; hideEmptyState?: boolean },
) {
  // When just one list has content it is shown whole: `undefined` makes the sorter fall back to
  // the length of the list. The count is taken before the config hides anything, so a hidden list
  // still keeps the limit of 6 on the others.
  const maxResults = flightSuggestionLists(map).filter(has).length === 1 ? undefined : FLIGHT_SECTION_LIMIT;
  // Only an explicit `false` hides a section. Flight numbers are passed without a key, so no
  // switch affects them.
  const shown = (items: FlightSuggestion[] = [], key?: FlightFilterKey) =>
    key && config?.[key] === false
      ? []
      : sortFlightSuggestionItems(items, { maxResults, reorderAirports: key === 'airports' });

  // Dividers below are decided from these shown lists and not from the map, so a hidden section
  // brings no divider with it.
  const airports = shown(map.airports, 'airports');
  const airlines = shown(map.airlines, 'airlines');
  const numbers = shown(map.flightNumbers);
  const terminals = shown(map.terminals, 'terminals');
  const time = shown(timeOf(map), 'timeRange');
  const operational = shown(map.operationalStatuses, 'operationalStatus');
  const statuses = shown(map.statuses, 'status');

  // Each divider belongs to the section above it, which may itself be empty. With airlines and
  // terminals but no flight numbers, the airline section adds none, and the empty flight section
  // supplies the one divider between them.
  return rowsOf(
    [
      section('airport', 'flight_search_section_destination', airports, has(airports) && has(airlines)),
      section('airline', 'flight_search_section_airline', airlines, has(airlines) && has(numbers)),
      section(
        'flight',
        'flight_search_section_flight_code',
        numbers,
        (has(airlines) || has(numbers)) && has(terminals),
      ),
      section(
        'terminal',
        'flight_list_filter_terminals',
        terminals,
        (has(numbers) || has(terminals)) && has(time),
      ),
      section('time', 'flight_search_section_time', time, has(time) && has(operational)),
      section(
        'operationalStatus',
        'flight_list_filter_operationalStatus',
        operational,
        (has(time) || has(operational)) && has(statuses),
      ),
      section('status', 'flight_list_filter_status', statuses),
    ],
    t,
    hideEmptyState,
  );
}

export function buildFerryRows(map: SearchKeyMap, { t }: { t: Translate }) {
  const { agents, ferries, ports } = map;
  const time = timeOf(map);
  // Whether a divider follows is read from the full lists, which is the same as asking the cut
  // ones, as the limit never empties a list.
  return rowsOf(
    [
      section('company', 'ferry_search_section_company', best(agents), has(agents) && has(time)),
      section('ferryNumber', 'ferry_search_section_ferry_number', best(ferries), has(ferries) && has(ports)),
      section('destination', 'ferry_search_section_destination', best(ports), has(ports) && has(time)),
      section('time', 'ferry_search_section_time', time),
    ],
    t,
  );
}

export function buildCoachRows(map: SearchKeyMap, { t }: { t: Translate }) {
  const { routes, cities = [], stations = [], operators } = map;
  // A suggestion object found in both lists is kept once, at its place among the cities, before
  // the limit of 4 applies.
  const places = union(cities, stations);
  return rowsOf(
    [
      section('route', 'coach_search_section_coach_number', best(routes), has(routes)),
      section('destination', 'coach_search_section_destination', best(places), has(cities) && has(stations)),
      section('company', 'coach_search_section_company', best(operators), has(operators) && has(places)),
      section('time', 'coach_search_section_time', timeOf(map)),
    ],
    t,
  );
}
