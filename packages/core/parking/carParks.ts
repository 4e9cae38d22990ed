/** Null for a car park that the indoor map does not show. */
export const CAR_PARK_LOCATION_MAP_ID_MAPPING = {
  CP1: 'carPark_1',
  CP3: 'carPark_3',
  P4I: 'carPark_4',
  P4O: 'carPark_4',
  NVO: null,
  NVI: null,
  CP5: null,
} as const;
