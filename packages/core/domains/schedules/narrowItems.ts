import { isFlightRecord, type TransportItem } from '../timetables/scheduleStore';
import type { FlightListFilterState } from './filterSections';
import { isAllSelected, isFlightListFilterActive } from './flights/filter/filterState';
import type { TransportListConfig } from './listConfig';
import type { FlightSuggestion, SearchKeyMap } from './suggestions';

export const LIST_TAB = { ALL: 0, DEPARTURES: 1, ARRIVALS: 2 } as const;

export interface ListCriteria {
  selectedDate: string;
  selectedTab: number;
  searchValue: string;
  searchKeyMap: SearchKeyMap;
  selectedSuggestion: FlightSuggestion | null;
  /** Only a flight list has these. */
  flights?: { chips: FlightSuggestion[]; filter: FlightListFilterState; isOperatingOnly: boolean };
}

type Matchers = TransportListConfig['filterMatchers'];
/** A criterion that keeps everything gives no test. */
type Test = ((item: TransportItem) => boolean) | undefined;

/** Whether the tab shows arrivals or departures; neither for the tab that shows all. */
export function isArrivalsTab(tab: number) {
  if (tab === LIST_TAB.ARRIVALS) return true;
  return tab === LIST_TAB.DEPARTURES ? false : undefined;
}

function tabTest({ selectedTab }: ListCriteria): Test {
  const arrival = isArrivalsTab(selectedTab);
  return arrival === undefined ? undefined : (item) => Boolean(item.arrival) === arrival;
}

const tidyCode = (code?: string) => code?.trim().toUpperCase();

/** Drops the flights that an airline only sells as a code share. */
function operatorTest({ flights }: ListCriteria): Test {
  if (!flights?.isOperatingOnly || isAllSelected(flights.filter.airlines)) return undefined;
  const codes = flights.filter.airlines.map(tidyCode);
  return (item) => isFlightRecord(item) && codes.includes(tidyCode(item.iataOperatingAirline));
}

function searchTest(criteria: ListCriteria, { matchSuggestion, matchKeyword }: Matchers): Test {
  const { flights, selectedSuggestion, searchValue, searchKeyMap, selectedDate } = criteria;
  if (flights?.chips.length) {
    // The filter holds the airports of a country's chip, as alternatives to those chosen one by one.
    const numbers = flights.chips.filter((chip) => chip.type === 'flight');
    if (numbers.length === 0) return undefined;
    return (item) => numbers.some((number) => matchSuggestion(item, number, selectedDate));
  }
  if (selectedSuggestion) return (item) => matchSuggestion(item, selectedSuggestion, selectedDate);
  return searchValue ? (item) => matchKeyword(item, searchKeyMap, selectedDate) : undefined;
}

function filterTest({ flights }: ListCriteria, { matchOptionFilter }: Matchers): Test {
  if (!flights || !matchOptionFilter || !isFlightListFilterActive(flights.filter)) return undefined;
  return (item) => matchOptionFilter(item, flights.filter);
}

export function narrowItems(items: readonly TransportItem[], criteria: ListCriteria, matchers: Matchers) {
  const tests = [tabTest, operatorTest, searchTest, filterTest].flatMap((of) => of(criteria, matchers) ?? []);
  return items.filter((item) => tests.every((test) => test(item)));
}
