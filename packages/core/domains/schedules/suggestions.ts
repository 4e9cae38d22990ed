import type { AirportCountry } from '@tarvo/api/records';
import { sortBy } from 'es-toolkit';
import type { AirlineMeta, AirportMeta } from '../flights/metaAtoms';

type FlightSuggestionType = 'airport' | 'airline' | 'flight' | 'terminal' | 'status' | 'operationalStatus';
type CoachSuggestionType = 'operator' | 'city' | 'station' | 'route';
type FerrySuggestionType = 'ferry' | 'port' | 'agent';

/** A suggestion or a chip, of coaches and ferries too. */
export interface FlightSuggestion {
  id: string;
  /** A country is an "airport" with `isCountrySuggestion`. */
  type: FlightSuggestionType | CoachSuggestionType | FerrySuggestionType | 'time';
  display: string;
  /** Lower is shown first. */
  priority?: number;
  originalPriority?: number;
  queryMatchIndex?: number;
  icon?: 'icLocation' | 'icTimeBlue';
  logo?: string;
  /** The terminal, status or operational status to put into the filter. */
  filterCode?: string;
  /** In the language in which the query matched. A chip made from a filter code knows only the IATA code. */
  airport?: Partial<AirportMeta>;
  currentLangAirport?: AirportMeta;
  airline?: Partial<AirlineMeta>;
  country?: AirportCountry;
  countryCode?: string;
  countryAirportIatas?: string[];
  isCountrySuggestion?: boolean;
  /** Whether any stored flight matches. */
  hasData?: boolean;
}

type FlightKeys =
  'airports' | 'airlines' | 'flightNumbers' | 'terminals' | 'statuses' | 'operationalStatuses';
type CoachKeys = 'operators' | 'cities' | 'stations' | 'routes';
type FerryKeys = 'ferries' | 'ports' | 'agents';

/** What one typed text suggests. Each transport type fills its own lists. */
export interface SearchKeyMap
  extends Partial<Record<FlightKeys | CoachKeys | FerryKeys, FlightSuggestion[]>> {
  time?: FlightSuggestion;
}

type Ranked = Pick<FlightSuggestion, 'priority' | 'queryMatchIndex' | 'display'>;

export const sortByPriority = <Item extends Ranked>(
  items: readonly Item[] | null | undefined,
  count: number,
) =>
  sortBy(items ?? [], [
    (item) => item.priority ?? Number.POSITIVE_INFINITY,
    (item) => item.queryMatchIndex ?? Number.POSITIVE_INFINITY,
    (item) => item.display,
  ]).slice(0, count);
