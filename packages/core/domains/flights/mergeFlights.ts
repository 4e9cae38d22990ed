import type { OperatingFlightSegment } from '@tarvo/api/records';
import { sortBy, union } from 'es-toolkit';
import { getCurrentTimestamp } from '../../dates/homeTexts';
import type { IdsByDate } from '../timetables/scheduleStore';
import { type FlightStore, type FlightsById, getFirstDisplayDate, getFlightId } from './flightStore';
import { withLastTracking } from './trackingChanges';

export interface FlightLists {
  byDate: IdsByDate;
  idMap: FlightsById;
}

/** Orders flights by the time first shown, so that a delayed one keeps its place. */
export const flightSortKey = (flight?: OperatingFlightSegment) =>
  flight ? getFirstDisplayDate(flight) + (flight.previousDisplayTime || flight.displayTime || '') : '';

/** Changes the map in place. Gives the records' ids, each once. */
export function patchIdMapWithFlights(idMap: FlightsById, flights: OperatingFlightSegment[]) {
  const lastUpdateTime = getCurrentTimestamp();
  const ids = new Set<string>();
  for (const flight of flights) {
    const id = getFlightId(flight);
    const displayDate = flight.displayDate || flight.scheduledDate;
    idMap[id] = withLastTracking({ ...flight, id, displayDate, lastUpdateTime });
    ids.add(id);
  }
  return [...ids];
}

/** The store with these records added or replaced. They are listed under no further date. */
export function withFlightRecords<Store extends { idMap: FlightsById | null }>(
  store: Store,
  flights: OperatingFlightSegment[],
): Store {
  const idMap = { ...store.idMap };
  patchIdMapWithFlights(idMap, flights);
  return { ...store, idMap };
}

/** The new ids replace the stretch of the day that they span, and no more. */
export function mergeWindowIntoDateIds(oldIds: string[], newIds: string[], idMap: FlightsById) {
  const keyOf = (id: string) => flightSortKey(idMap[id]);
  const keys = newIds.map(keyOf).sort();
  const [first, last] = [keys.at(0), keys.at(-1)];
  if (first === undefined || last === undefined) return [...oldIds];

  const known = oldIds.filter((id) => idMap[id]);
  return [...known.filter((id) => keyOf(id) < first), ...newIds, ...known.filter((id) => keyOf(id) > last)];
}

function addToDateIds(oldIds: string[], newIds: string[], idMap: FlightsById) {
  const flights = union(oldIds, newIds).flatMap((id) => idMap[id] ?? []);
  return sortBy(flights, [flightSortKey]).map(getFlightId);
}

function groupIdsByDate(flights: OperatingFlightSegment[]) {
  const groups = new Map<string, Set<string>>();
  for (const flight of flights)
    for (const date of [flight.displayDate, getFirstDisplayDate(flight)])
      groups.set(date, (groups.get(date) ?? new Set<string>()).add(getFlightId(flight)));
  return groups;
}

const copyLists = ({ byDate, idMap }: FlightStore): FlightLists => ({
  byDate: { ...byDate },
  idMap: { ...idMap },
});

/**
 * Lists each flight under its own dates. A flight moved across midnight also reaches a date that was not asked
 * for; the answer says nothing about that date's other flights, so there it is only added.
 */
export function mergeRangeAnswer(
  store: FlightStore,
  flights: OperatingFlightSegment[],
  wasAskedFor: (date: string) => boolean,
) {
  const { byDate, idMap } = copyLists(store);
  const records = patchIdMapWithFlights(idMap, flights).flatMap((id) => idMap[id] ?? []);
  for (const [date, ids] of groupIdsByDate(records)) {
    const oldIds = byDate[date] ?? [];
    byDate[date] = wasAskedFor(date)
      ? mergeWindowIntoDateIds(oldIds, [...ids], idMap)
      : addToDateIds(oldIds, [...ids], idMap);
  }
  return { byDate, idMap };
}

export interface DayAnswer {
  date: string;
  flights: OperatingFlightSegment[];
}

/** Lists each answer's flights under the date asked for, and a moved flight under its first date too. */
export function mergeDayAnswers(store: FlightStore, answers: DayAnswer[], mode: 'merge' | 'replace') {
  const { byDate, idMap } = copyLists(store);
  for (const { date, flights } of answers) {
    const ids = patchIdMapWithFlights(idMap, flights);
    byDate[date] = mode === 'replace' ? ids : mergeWindowIntoDateIds(byDate[date] ?? [], ids, idMap);
    for (const flight of flights) {
      const firstDate = getFirstDisplayDate(flight);
      if (firstDate !== flight.displayDate)
        byDate[firstDate] = union(byDate[firstDate] ?? [], [getFlightId(flight)]);
    }
  }
  return { byDate, idMap };
}
