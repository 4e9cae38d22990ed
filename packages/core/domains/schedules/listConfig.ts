import type { UseQueryResult } from '@tanstack/react-query';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ScheduleStore, TransportItem, TransportType } from '../timetables/scheduleStore';
import type { FlightListFilterState } from './filterSections';
import type { FlightSuggestion, SearchKeyMap } from './suggestions';

/** What the fetch hooks of the three types have in common. */
export interface ScheduleResult<Item, Store> {
  /** Nothing is known of the day yet. */
  isLoading: boolean;
  /** The traveller has asked for the day again. */
  isRefreshing: boolean;
  query: UseQueryResult;
  store: Store;
  itemsForDate: Item[] | undefined;
  refetch(onFailure?: () => void): unknown;
}

export interface ListRoute {
  params?: { refetchOnFocus?: boolean; showBackBtn?: boolean; suspended?: boolean };
}

export const HEADER_TINT = '#fff';

export interface TransportListConfig<
  Item extends TransportItem = TransportItem,
  Store extends ScheduleStore<Item> = ScheduleStore<Item>,
> {
  type: TransportType;
  route: ListRoute;
  dataResult: ScheduleResult<Item, Store>;
  getSearchKeyMap(text: string, store?: Store, date?: string): SearchKeyMap | undefined;
  filterMatchers: {
    matchSuggestion(item: Item, suggestion: FlightSuggestion, date: string): boolean;
    matchKeyword(item: Item, keyMap: SearchKeyMap, date: string): boolean;
    matchOptionFilter?(item: Item, filter: FlightListFilterState): boolean;
  };
  headerConfig: {
    headerTitle: string;
    headerTintColor?: string;
    headerLeftButtonType?: 'back' | 'none';
    headerLeftButtonTestID?: string;
    infoButtonContentfulPageId?: string;
    infoButtonFirebaseTrackingName?: 'coachListInfo' | 'shipListInfo';
  };
  disclaimerKey?: TranslationKey;
}

/** A list's configuration before its screen has added the day's data. */
export type SearchConfig<
  Item extends TransportItem,
  Store extends ScheduleStore<Item> = ScheduleStore<Item>,
> = Omit<TransportListConfig<Item, Store>, 'dataResult'>;
