import type { FlightListResponse, FlightUpdateTimes } from '@tarvo/api/records';
import { groupBy } from 'es-toolkit';
import { formatDate } from '../../dates/homeTexts';
import type { TimeRange } from '../../dates/ranges';
import { globalStore } from '../../storage/globalStore';
import { withEmptyDate } from '../timetables/scheduleStore';
import { fallbackStoreAtom, flightSourceAtom, flightsAtom } from './flightAtoms';
import { fetchFlightsOfDay } from './flightQueries';
import { FLIGHT_DATA_SOURCE, type FlightStore } from './flightStore';
import { type DayAnswer, mergeDayAnswers, mergeRangeAnswer } from './mergeFlights';

const latestTimes = ({ lastUpdatedTime }: FlightListResponse, held: FlightUpdateTimes) => ({
  departure: lastUpdatedTime?.departure || held.departure,
  arrival: lastUpdatedTime?.arrival || held.arrival,
});

/** Merges an answer into the store of its source. The fallback source has one of its own, with the same rules. */
function storeAnswer(
  answer: FlightListResponse,
  merge: (store: FlightStore) => Pick<FlightStore, 'byDate' | 'idMap'>,
) {
  const target = answer.flightSource === FLIGHT_DATA_SOURCE.VOTA ? fallbackStoreAtom : flightsAtom;
  globalStore.set(target, (store: FlightStore) => ({
    ...store,
    ...merge(store),
    lastUpdatedTime: latestTimes(answer, store.lastUpdatedTime),
  }));
  globalStore.set(flightSourceAtom, answer.flightSource ?? '');
}

/** The answer of the list query for a day, a window of it or several days. */
export function applyRangeAnswer(answer: FlightListResponse, range: Partial<TimeRange>) {
  const { flights } = answer;
  if (!flights) return;
  const { startTime = 0, endTime = 0 } = range;
  const [firstDate, lastDate] = [formatDate(startTime * 1000), formatDate(endTime * 1000)];
  storeAnswer(answer, (store) =>
    mergeRangeAnswer(store, flights, (date) => date >= firstDate && date <= lastDate),
  );
}

export const applyDayNotFound = (answer: FlightListResponse = {}, date: string) =>
  storeAnswer(answer, (store) => withEmptyDate(store, date));

/** Fetches a day and merges it in place. A failure changes nothing. */
export async function refreshFlightsOfDay(date: string) {
  const answer = await fetchFlightsOfDay(date);
  if (!answer) return;
  const days = [{ date, flights: answer.flights ?? [] }];
  storeAnswer(answer, (store) => mergeDayAnswers(store, days, 'merge'));
}

/** Replaces whole days. */
export function applySyncedDays(days: (DayAnswer & FlightListResponse)[]) {
  for (const answers of Object.values(groupBy(days, ({ flightSource = '' }) => flightSource))) {
    const [first] = answers;
    if (first) storeAnswer(first, (store) => mergeDayAnswers(store, answers, 'replace'));
  }
}
