/*
 * Turns the car park response into the rows of the three availability tables. It is a pure
 * function: cell reduces each entry to a count or a status, and the order of the rows here is the
 * order on screen. Names stay translation keys, which ParkingTable translates.
 */
import type { CarParkInfo, ParkingAvailabilityEntry } from '@tarvo/api/records';
import { CAR_PARK_MAP_ID } from '@tarvo/core/domains/parking/carParkIds';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { TEST_IDS } from '@tarvo/ui/testIds';

const IDS = TEST_IDS.toFromAirportPage.parkingTab;
/**
 * Marks a tariff that a car park does not have. It is also a key of CAR_PARK_STATUS_MAP, which is
 * how it gets its text.
 */
const NOT_OFFERED = 'N/A';

export interface ParkingTableRow {
  name: TranslationKey;
  /** A number of free spaces, or a status. */
  hourly?: number | string;
  daily?: number | string;
  locationId?: string;
  testID?: string;
}

type Tables = Record<'privateCarPark' | 'OrvaneCarPark' | 'lightGoodsNTaxiCarPark', ParkingTableRow[]>;

/**
 * The count comes first and the status is the fallback. Because ?? skips only null and undefined,
 * a count of 0 with status FULL gives 0, while null with FULL gives FULL. A missing entry gives
 * undefined, which the table shows as not available.
 */
const cell = (entry?: ParkingAvailabilityEntry) => entry?.availableSpaces ?? entry?.status;

export function composeParkingTableData(
  { parkingAvailability: free }: CarParkInfo,
  hasCarPark3: boolean,
): Tables {
  // Built in any case, but placed between car parks 1 and 4 only if hasCarPark3 is set.
  const carPark3: ParkingTableRow = {
    name: 'car_park_availability_car_park_3',
    hourly: cell(free.carParkThreeHourly),
    daily: cell(free.carParkThreeDaily),
    locationId: CAR_PARK_MAP_ID.carPark3,
  };

  // Orvane has a single value, stored under daily because its table reads that field alone. Its
  // location falls back to an empty string, for which the cell draws no map button. Light goods
  // vehicles take two rows with separate locations, each with one tariff and the marker in the
  // other column.
  return {
    privateCarPark: [
      {
        name: 'car_park_availability_car_park_1',
        hourly: cell(free.carParkOneHourly),
        daily: NOT_OFFERED,
        locationId: CAR_PARK_MAP_ID.carPark1,
        testID: IDS.ONE_MAP_ICON,
      },
      ...(hasCarPark3 ? [carPark3] : []),
      {
        name: 'car_park_availability_car_park_4',
        hourly: cell(free.carParkFourHourly),
        daily: cell(free.carParkFourDaily),
        locationId: CAR_PARK_MAP_ID.carPark4,
        testID: IDS.FOUR_MAP_ICON,
      },
    ],
    OrvaneCarPark: [
      {
        name: 'car_park_availability_orvane',
        daily: cell(free.orvane),
        locationId: CAR_PARK_MAP_ID.orvane ?? '',
      },
    ],
    lightGoodsNTaxiCarPark: [
      {
        name: 'car_park_availability_urban_fenmarsh_taxi',
        hourly: cell(free.taxiHourly),
        daily: cell(free.taxiDaily),
        locationId: CAR_PARK_MAP_ID.taxi,
      },
      {
        name: 'light_goods_vehicle_hourly_car_park_cost_car_park_title',
        hourly: cell(free.lightGoodsVehicleHourly),
        daily: NOT_OFFERED,
        locationId: CAR_PARK_MAP_ID.lightGoodsVehicleHourly,
      },
      {
        name: 'light_goods_vehicle_long_term_car_park_cost_car_park_title',
        hourly: NOT_OFFERED,
        daily: cell(free.lightGoodsVehicleDaily),
        locationId: CAR_PARK_MAP_ID.lightGoodsVehicleLongTerm,
      },
    ],
  };
}
