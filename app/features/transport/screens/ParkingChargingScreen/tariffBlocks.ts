/*
 * Describes, for each vehicle class, which car parks the charges page lists and which fields of
 * the tariff rows each one shows. The tables hold no amounts, only field names and translation
 * keys; costEntriesOf looks up the block list by class and fills in the prices from the fetched
 * rows. The order of blocks, periods and amounts here is the order of the resulting entries.
 */
import type { ParkingChargeRow } from '@tarvo/api/records';
import {
  CAR_PARK_MAP_ID,
  PARKING_CHARGES_ID,
  PARKING_CHARGES_DATA_KEY as ROWS,
} from '@tarvo/core/domains/parking/carParkIds';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { TEST_IDS } from '@tarvo/ui/testIds';

/**
 * These groups of test ids are named after the vehicle classes, and each table below draws on its
 * own group.
 */
const { privateCarCharges, motorcyclesCharges, taxiAndLGVCharges } =
  TEST_IDS.parkingPage.transportToAndFromAirportBasePage;

/**
 * Excluding id keeps the key of a row from being listed as a price. The label can be left out
 * where the period's own label says enough, as with a lone hourly charge.
 */
type Amount = [field: Exclude<keyof ParkingChargeRow, 'id'>, labelKey?: TranslationKey];

/**
 * One car park or parking area within a vehicle class. Everything except periods is copied
 * unchanged into the entry that costEntriesOf builds.
 */
export interface TariffBlock {
  /** The row of the tariff that holds its amounts. */
  rowId: string;
  /**
   * A translation key rather than finished text, so the tables can be built once at module load
   * and still follow the language.
   */
  carParkNameKey: TranslationKey;
  mapId: string;
  /**
   * The car park 3 blocks leave this out.
   */
  testID?: string;
  areaText?: TranslationKey;
  /**
   * Read by position: the first element labels the period and the rest are its amounts. For
   * example, ['x_label', ['hourlyCharge'], ['dailyCharge']] becomes one cost with two price rows,
   * both without a label of their own.
   */
  periods: [costLabelKey: TranslationKey, ...amounts: Amount[]][];
}

/**
 * With car park 3 disabled, costEntriesOf drops the middle block and two entries remain. If the
 * carpark1 row holds hourlyCharge 10 and eachhourThereafter 12, the first block yields one cost
 * whose price rows are 10 and 12, in that order.
 */
const PRIVATE_CARS: TariffBlock[] = [
  {
    rowId: ROWS.carpark1,
    carParkNameKey: 'generic_car_park_1',
    mapId: CAR_PARK_MAP_ID.carPark1,
    testID: privateCarCharges.ONE_MAP_ICON,
    periods: [
      [
        'private_car_park_cost_car_park_1_hourly_label',
        ['hourlyCharge', 'private_car_park_cost_car_park_1_first_hour_label'],
        ['eachhourThereafter', 'private_car_park_cost_car_park_1_extended_hour_label'],
      ],
    ],
  },
  {
    rowId: ROWS.carpark3,
    carParkNameKey: 'generic_car_park_3',
    mapId: CAR_PARK_MAP_ID.carPark3,
    areaText: 'private_car_park_cost_car_park_3_outdoor_area',
    periods: [
      ['private_car_park_cost_car_park_3_outdoor_hourly_label', ['hourlyCharge']],
      ['private_car_park_cost_car_park_3_outdoor_daily_label', ['dailyCharge']],
      [
        'private_car_park_cost_car_park_3_outdoor_long_term_label',
        ['longTermFirstXDays', 'private_car_park_cost_car_park_3_outdoor_long_term_first_days_label'],
        [
          'longTermEachdayThereafter',
          'private_car_park_cost_car_park_3_outdoor_long_term_extended_period_label',
        ],
      ],
    ],
  },
  {
    rowId: ROWS.carpark4Outdoor,
    carParkNameKey: 'generic_car_park_4',
    mapId: CAR_PARK_MAP_ID.carPark4,
    testID: privateCarCharges.FOUR_MAP_ICON,
    areaText: 'private_car_park_cost_car_park_4_outdoor_area',
    periods: [
      ['private_car_park_cost_car_park_4_outdoor_hourly_label', ['hourlyCharge']],
      ['private_car_park_cost_car_park_4_outdoor_daily_label', ['dailyCharge']],
      [
        'private_car_park_cost_car_park_4_outdoor_long_term_label',
        ['longTermFirstXDays', 'private_car_park_cost_car_park_4_outdoor_long_term_first_days_label'],
        [
          'longTermEachdayThereafter',
          'private_car_park_cost_car_park_4_outdoor_long_term_extended_period_label',
        ],
      ],
    ],
  },
];

/**
 * Car park 4 reads its indoor row here but opens the same map id as the outdoor block for private
 * cars. The carpark1 and carpark3 row ids recur from the private car table without a clash,
 * because the screen hands over the rows of one vehicle class at a time.
 */
const MOTORCYCLES: TariffBlock[] = [
  {
    rowId: ROWS.carpark1,
    carParkNameKey: 'generic_car_park_1',
    mapId: CAR_PARK_MAP_ID.carPark1,
    testID: motorcyclesCharges.ONE_MAP_ICON,
    periods: [['motorcycles_car_park_cost_car_park_1_hourly_label', ['hourlyCharge']]],
  },
  {
    rowId: ROWS.carpark3,
    carParkNameKey: 'generic_car_park_3',
    mapId: CAR_PARK_MAP_ID.carPark3,
    periods: [
      ['motorcycles_car_park_cost_car_park_3_hourly_label', ['hourlyCharge']],
      ['motorcycles_car_park_cost_car_park_3_daily_label', ['dailyCharge']],
    ],
  },
  {
    rowId: ROWS.carpark4Indoor,
    carParkNameKey: 'generic_car_park_4',
    mapId: CAR_PARK_MAP_ID.carPark4,
    testID: motorcyclesCharges.FOUR_MAP_ICON,
    areaText: 'motorcycles_car_park_cost_car_park_4_indoor_area',
    periods: [
      ['motorcycles_car_park_cost_car_park_4_indoor_hourly_label', ['hourlyCharge']],
      ['motorcycles_car_park_cost_car_park_4_indoor_daily_label', ['dailyCharge']],
    ],
  },
];

/**
 * Light goods vehicles have two blocks, each with its own row, map id and title, since hourly and
 * long-term parking are listed as separate places. The long-term block has one period with two
 * amounts.
 */
const TAXIS_AND_GOODS_VEHICLES: TariffBlock[] = [
  {
    rowId: ROWS.taxi,
    carParkNameKey: 'parking_charging_urban_fenmarsh_taxi_title',
    mapId: CAR_PARK_MAP_ID.taxi,
    testID: taxiAndLGVCharges.URBAN_AND_SENFARRA_MAP_ICON,
    periods: [['taxi_car_park_cost_hourly_label', ['hourlyCharge']]],
  },
  {
    rowId: ROWS.lgvHourly,
    carParkNameKey: 'parking_charging_light_goods_vehicle_hourly_title',
    mapId: CAR_PARK_MAP_ID.lightGoodsVehicleHourly,
    testID: taxiAndLGVCharges.HOURLY_MAP_ICON,
    periods: [['light_goods_vehicle_car_park_cost_hourly_label', ['hourlyCharge']]],
  },
  {
    rowId: ROWS.lgvLongTerm,
    carParkNameKey: 'parking_charging_light_goods_vehicle_long_term_title',
    mapId: CAR_PARK_MAP_ID.lightGoodsVehicleLongTerm,
    testID: taxiAndLGVCharges.LONG_TERM_MAP_ICON,
    periods: [
      [
        'light_goods_vehicle_car_park_cost_long_term_label',
        ['longTermFirstXDays', 'taxi_light_goods_vehicle_car_park_cost_long_term_first_days_label'],
        ['longTermEachdayThereafter', 'light_goods_vehicle_car_park_cost_long_term_extended_period_label'],
      ],
    ],
  },
];

/**
 * Keyed by plain string so that the id from the route can be looked up directly. An id with no
 * entry gives undefined, which costEntriesOf turns into an empty list. The same id also names the
 * field of the config that holds the rows, so a key changed here must change there too.
 */
export const TARIFF_BLOCKS = new Map<string, TariffBlock[]>([
  [PARKING_CHARGES_ID.PRIVATE_CAR, PRIVATE_CARS],
  [PARKING_CHARGES_ID.MOTORCYCLES, MOTORCYCLES],
  [PARKING_CHARGES_ID.TAXI_AND_LGV, TAXIS_AND_GOODS_VEHICLES],
]);
