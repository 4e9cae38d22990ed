import type { FlightListResponse, FlightUpdateTimes } from '@tarvo/api/records';
import { formatDate } from '../../dates/homeTexts';
import type { TimeRange } from '../../dates/ranges';
import { globalStore } from '../../storage/globalStore';
import { withEmptyDate } from '../timetables/scheduleStore';
import { flightSourceAtom, flightsAtom, flightsVOTAAtom } from './flightAtoms';
import { fetchFlightsOfDay } from './flightQueries';
import { FLIGHT_DATA_SOURCE } from './flightStore';
import {
  type DayAnswer,
  type FlightLists,
  mergeDayAnswers,
  mergeRangeAnswer,
  withFlightRecords,
} from './mergeFlights';

const isFallback = (answer?: FlightListResponse) => answer?.flightSource === FLIGHT_DATA_SOURCE.VOTA;

const recordSource = (answer?: FlightListResponse) =>
  globalStore.set(flightSourceAtom, answer?.flightSource ?? '');

const latestTimes = ({ lastUpdatedTime }: FlightListResponse, held: FlightUpdateTimes) => ({
  departure: lastUpdatedTime?.departure || held.departure,
  arrival: lastUpdatedTime?.arrival || held.arrival,
});

function storeIndexed(lists: FlightLists, answer: FlightListResponse) {
  globalStore.set(flightsAtom, (store) => ({
    ...store,
    ...lists,
    lastUpdatedTime: answer.lastUpdatedTime ?? store.lastUpdatedTime,
  }));
}

function refreshFallbackList(answer: FlightListResponse) {
  const { flights = [] } = answer;
  globalStore.set(flightsVOTAAtom, (list) => ({
    ...withFlightRecords(list, flights),
    flights,
    lastUpdatedTime: latestTimes(answer, list.lastUpdatedTime),
  }));
}

/** The answer of the list query for a day, a window of it or several days. */
export function applyRangeAnswer(answer: FlightListResponse, range: Partial<TimeRange>) {
  const { flights } = answer;
  if (!flights) return;
  const store = globalStore.get(flightsAtom);
  const { startTime = 0, endTime = 0 } = range;
  const [firstDate, lastDate] = [formatDate(startTime * 1000), formatDate(endTime * 1000)];
  const lists = mergeRangeAnswer(store, flights, (date) => date >= firstDate && date <= lastDate);

  if (isFallback(answer)) {
    const lastUpdatedTime = answer.lastUpdatedTime ?? store.lastUpdatedTime;
    globalStore.set(flightsVOTAAtom, { flights, idMap: lists.idMap, lastUpdatedTime });
  } else storeIndexed(lists, answer);
  recordSource(answer);
}

export function applyDayNotFound(answer: FlightListResponse | undefined, date: string) {
  if (isFallback(answer)) globalStore.set(flightsVOTAAtom, (list) => ({ ...list, flights: [] }));
  else globalStore.set(flightsAtom, (store) => withEmptyDate(store, date));
  recordSource(answer);
}

/** Fetches a day and merges it in place. A failure changes nothing. */
export async function refreshFlightsOfDay(date: string) {
  const answer = await fetchFlightsOfDay(date);
  if (!answer) return;
  if (isFallback(answer)) refreshFallbackList(answer);
  else {
    const days = [{ date, flights: answer.flights ?? [] }];
    storeIndexed(mergeDayAnswers(globalStore.get(flightsAtom), days, 'merge'), answer);
  }
  recordSource(answer);
}

/** Replaces whole days. The first answer decides the source; the indexes are left to the next fetch. */
export function applySyncedDays(days: (DayAnswer & FlightListResponse)[]) {
  const [first] = days;
  if (!first) return;
  if (isFallback(first)) refreshFallbackList(first);
  else
    globalStore.set(flightsAtom, (store) => ({
      ...store,
      ...mergeDayAnswers(store, days, 'replace'),
      lastUpdatedTime: latestTimes(first, store.lastUpdatedTime),
    }));
  recordSource(first);
}
