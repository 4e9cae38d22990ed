import type { OperatingFlightSegment } from '@tarvo/api/records';
import { atom } from 'jotai';
import { currentIdentity } from '../../auth/credentials';
import { REQUEST_TIMEOUT_MS } from '../../http/openApiClient';
import { globalStore } from '../../storage/globalStore';
import { flightsAtom } from './flightAtoms';
import type { FlightsById } from './flightStore';

interface TrackingChange {
  isTracked: boolean;
  identity: number;
  time: number;
}

/** The user's last change to each flight, by its id. */
const changesAtom = atom<Record<string, TrackingChange | undefined>>({});

function markStored(isMeant: (flight: OperatingFlightSegment) => boolean, isTracked: boolean) {
  const store = globalStore.get(flightsAtom);
  const marked: FlightsById = {};
  for (const key in store.idMap) {
    const flight = store.idMap[key];
    if (flight && isMeant(flight)) marked[key] = { ...flight, isTracked };
  }
  if (Object.keys(marked).length > 0)
    globalStore.set(flightsAtom, { ...store, idMap: { ...store.idMap, ...marked } });
}

/** Marks the stored flight, so that no screen need wait for the server. */
export function setFlightTracked(flightId: string, isTracked: boolean) {
  const change = { isTracked, identity: currentIdentity(), time: performance.now() };
  globalStore.set(changesAtom, (changes) => ({ ...changes, [flightId]: change }));
  // A flight that was opened by its number is stored a second time, under a key of its own.
  markStored(({ id }) => id === flightId, isTracked);
}

/** For a change of user: the marks are the last one's. */
export const untrackStoredFlights = () => markStored(({ isTracked }) => Boolean(isTracked), false);

/** A record as the server sent it, which may have been asked for before the user's last change, or by a guest. */
export function withLastTracking<Flight extends OperatingFlightSegment>(flight: Flight): Flight {
  const change = globalStore.get(changesAtom)[flight.id];
  const mayBeNewer =
    change?.identity === currentIdentity() && performance.now() - change.time < REQUEST_TIMEOUT_MS;
  const isTracked = mayBeNewer
    ? change.isTracked
    : (flight.isTracked ?? globalStore.get(flightsAtom).idMap?.[flight.id]?.isTracked);
  return isTracked === flight.isTracked ? flight : { ...flight, isTracked };
}
