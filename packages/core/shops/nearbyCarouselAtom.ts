import type { ContentfulControllerFindNearbyShopDineCarouselGroupResponse } from '@tarvo/api/records';
import { atom } from 'jotai';

/** The last nearby carousel group received. */
export const nearbyCarouselAtom = atom<
  ContentfulControllerFindNearbyShopDineCarouselGroupResponse['data'] | null
>(null);
