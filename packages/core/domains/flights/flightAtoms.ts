import { uniq } from 'es-toolkit';
import { atom } from 'jotai';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';
import { recordsOfDate } from '../timetables/scheduleStore';
import { createFlightStorage } from './flightStorage';
import { type FlightStore, NEVER_UPDATED } from './flightStore';

const storage = createFlightStorage();
const NO_FLIGHTS: FlightStore = { byDate: null, idMap: null, lastUpdatedTime: NEVER_UPDATED };

/** Replace a record to change it: one changed in place is not stored again. */
export const flightsAtom = persistedAtom('flightsAtom', NO_FLIGHTS, storage);

/**
 * For whoever changes records without being asked by a touch: the first change after a start copies them all, and would
 * parse every stored day in one task.
 */
export async function whenFlightsAreRead() {
  globalStore.get(flightsAtom);
  await storage.whenRead();
}

/** What the fallback source has delivered in this run, by day. */
export const fallbackStoreAtom = atom(NO_FLIGHTS);

/** The same as one list, day after day. A flight moved across midnight stands under its first day only. */
export const flightsVOTAAtom = atom((get) => {
  const store = get(fallbackStoreAtom);
  const dates = Object.keys(store.byDate ?? {}).sort();
  return {
    flights: uniq(dates.flatMap((date) => recordsOfDate(store, date))),
    idMap: store.idMap ?? {},
    lastUpdatedTime: store.lastUpdatedTime,
  };
});

/** The `flightSource` of the last list answer. */
export const flightSourceAtom = persistedAtom('flightSourceAtom', '');
