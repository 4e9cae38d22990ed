import { atom } from 'jotai';
import { globalStore } from '../../storage/globalStore';
import { persistedAtom } from '../../storage/persistedAtom';
import { createFlightStorage } from './flightStorage';
import { type FallbackFlights, type FlightStore, NEVER_UPDATED } from './flightStore';

const storage = createFlightStorage();

/** Replace a record to change it: one changed in place is not stored again. */
export const flightsAtom = persistedAtom<FlightStore>(
  'flightsAtom',
  { byDate: null, idMap: null, lastUpdatedTime: NEVER_UPDATED },
  storage,
);

/**
 * For whoever changes records without being asked by a touch: the first change after a start copies them all, and would
 * parse every stored day in one task.
 */
export async function whenFlightsAreRead() {
  globalStore.get(flightsAtom);
  await storage.whenRead();
}

export const flightsVOTAAtom = atom<FallbackFlights>({
  flights: [],
  idMap: {},
  lastUpdatedTime: NEVER_UPDATED,
});

/** The `flightSource` of the last list answer. */
export const flightSourceAtom = persistedAtom('flightSourceAtom', '');
