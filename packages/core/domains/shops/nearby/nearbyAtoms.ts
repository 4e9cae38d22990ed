import { atom } from 'jotai';

/** Set before leaving the landing screen for one of its own screens: coming back then reloads nothing. */
export const preserveNearbySelectionAtom = atom(false);

/** `near` holds until the first load of this run has ended. */
export const shopAndDineInitialLoadingAtom = atom({ near: true });
