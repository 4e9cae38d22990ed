import { atom } from 'jotai';

/** The map was allowed to start in this run. */
export const isMapInitializeAtom = atom(false);

/** As last reported by the map or the GPS poll. */
export const isAtAirportAtom = atom(false);
