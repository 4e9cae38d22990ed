import type { TranslationKey } from '@tarvo/i18n/keys';

export type FlightFilterKey =
  'airports' | 'airlines' | 'terminals' | 'timeRange' | 'operationalStatus' | 'status';

/** The codes picked in each dimension, in the order in which they were added. */
export type FlightListFilterState = Record<FlightFilterKey, string[]>;

export interface FilterListItem {
  code: string;
  label: string;
  /** Searched too, such as an ICAO code. */
  subCode?: string;
  icon?: string;
  searchMatchTexts?: string[];
  /** Found by a search, but never an exact match. */
  searchMatchLocation?: string[];
}

export interface FlightFilterSection {
  filterKey: FlightFilterKey;
  titleTranslationKey: TranslationKey;
  items: FilterListItem[];
  hasSearchBar?: boolean;
  hasLeftIcon?: boolean;
  /** Picking every item does not turn into the "all" code. */
  disableAutoSelectAll?: boolean;
}
