import { atom } from 'jotai';
import { persistedAtom } from '../../storage/persistedAtom';
import { createFlightStorage } from './flightStorage';
import { type FallbackFlights, type FlightStore, NEVER_UPDATED } from './flightStore';

/** Replace a record to change it: one changed in place is not stored again. */
export const flightsAtom = persistedAtom<FlightStore>(
  'flightsAtom',
  {
    byDate: null,
    idMap: null,
    byAirport: null,
    byAirline: null,
    byFlightNumber: null,
    lastUpdatedTime: NEVER_UPDATED,
  },
  createFlightStorage(),
);

export const flightsVOTAAtom = atom<FallbackFlights>({
  flights: [],
  idMap: {},
  lastUpdatedTime: NEVER_UPDATED,
});

/** The `flightSource` of the last list answer. */
export const flightSourceAtom = persistedAtom('flightSourceAtom', '');
