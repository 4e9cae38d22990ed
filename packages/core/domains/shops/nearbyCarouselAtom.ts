import type { NearbyCarouselGroup } from '@tarvo/api/records';
import { atom } from 'jotai';

/** The last nearby carousel group received. */
export const nearbyCarouselAtom = atom<NearbyCarouselGroup | null>(null);
