/** Places on the indoor map. The mixed letter cases are the map's own. */
export const CAR_PARK_MAP_ID = {
  carPark1: 'carPark_1',
  carPark3: 'carPark_3',
  carPark4: 'carPark_4',
  carPark4Indoor: 'carpark4Indoor',
  carPark4Outdoor: 'carpark4Outdoor',
  taxi: 'carPark_Taxi_LGVLT',
  lightGoodsVehicleHourly: 'carPark_AWTC',
  lightGoodsVehicleLongTerm: 'carPark_Taxi_LGVLT',
  orvane: null,
} as const;

/** The vehicle classes of the tariff. */
export const PARKING_CHARGES_ID = {
  PRIVATE_CAR: 'privateCarCarpark',
  MOTORCYCLES: 'motorcyclesCarpark',
  TAXI_AND_LGV: 'taxiAndLgvCarpark',
} as const;

/** The rows of the tariff within a vehicle class. */
export const PARKING_CHARGES_DATA_KEY = {
  lgvHourly: 'lgv_hourly',
  lgvLongTerm: 'lgv_long_term',
  taxi: 'taxi',
  carpark1: 'carpark1',
  carpark3: 'carpark3',
  carpark4Indoor: 'carpark4_indoor',
  carpark4Outdoor: 'carpark4_outdoor',
} as const;
