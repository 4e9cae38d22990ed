import { CAR_PARK_MAP_ID } from './carParkIds';

/** Null for a car park that the indoor map does not show. */
export const CAR_PARK_LOCATION_MAP_ID_MAPPING = {
  CP1: CAR_PARK_MAP_ID.carPark1,
  CP3: CAR_PARK_MAP_ID.carPark3,
  P4I: CAR_PARK_MAP_ID.carPark4,
  P4O: CAR_PARK_MAP_ID.carPark4,
  NVO: null,
  NVI: null,
  CP5: null,
} as const;
