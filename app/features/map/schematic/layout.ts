/*
 * Holds the geometry of the three levels as constants in one space of 360 by 460 units, with y
 * growing downwards. Small helpers build the tables from a few numbers when the module loads.
 * Position in some tables carries meaning: places.ts turns belt, kerb and bus bay numbers and
 * check-in letters into an index, so reordering those tables moves pins.
 */
import type { TranslationKey } from '@tarvo/i18n/keys';

export const PLAN_SIZE = { width: 360, height: 460 };

/**
 * Checking with satisfies keeps the three keys literal, so Level is a union of them and not just
 * string.
 */
export const LEVEL_NAMES = {
  departures: 'map_level_departures',
  arrivals: 'map_level_arrivals',
  ground: 'map_level_ground',
} satisfies Record<string, TranslationKey>;

export type Level = keyof typeof LEVEL_NAMES;

export interface Point {
  x: number;
  y: number;
}

export interface Box extends Point {
  width: number;
  height: number;
}

export const centreOf = ({ x, y, width, height }: Box): Point => ({ x: x + width / 2, y: y + height / 2 });

const box = (x: number, y: number, width: number, height: number): Box => ({ x, y, width, height });

/** Cuts a box into equal ones, side by side. */
function row({ x, y, width, height }: Box, count: number, gap: number) {
  // Gaps lie between the boxes and not at the ends. Four kerb zones get (320 - 4 * 3) / 4 = 77
  // units each and start at x 20, 101, 182 and 263, so the last ends at 340, the outer box's right
  // edge.
  const each = (width - gap * (count - 1)) / count;
  return Array.from({ length: count }, (_, index) => box(x + index * (each + gap), y, each, height));
}

/**
 * A stem rises from inside the main hall to a fork at (180, 140), and an arm leads from there to
 * the upper left and upper right.
 */
export const CONCOURSE = 'M180 280V140M180 140L72 44M180 140L288 44';
export const MAIN_HALL = box(20, 270, 320, 144);

/** Aircraft stands along one side of a pier. The heading is that of the nose, clockwise from north. */
const stands = (x: number, y: number, stepX: number, stepY: number, heading: number) =>
  [0, 1, 2, 3].map((index) => ({ x: x + index * stepX, y: y + index * stepY, heading }));

/**
 * Six runs of four stands. The first two flank the stem with their noses towards it, east from x
 * 145 and west from x 215; the others step parallel to the arms. The entries carry no gate number.
 */
export const GATES = [
  stands(145, 252, 0, -26, 90),
  stands(215, 252, 0, -26, -90),
  stands(112, 126, -19.5, -17.3, 42),
  stands(248, 126, 19.5, -17.3, -42),
  stands(158, 74, -19.5, -17.3, 222),
  stands(202, 74, 19.5, -17.3, 138),
].flat();

export const SHOP_UNITS = row(box(30, 280, 130, 18), 6, 3).concat(row(box(30, 301, 130, 18), 6, 3));
export const DINING_UNITS = row(box(200, 280, 130, 18), 6, 3).concat(row(box(200, 301, 130, 18), 6, 3));
export const SECURITY = box(30, 338, 300, 18);
/**
 * Letters are missing from the alphabet here, so J is index 8. The islands take their count from
 * this list and must keep its order.
 */
export const CHECK_IN_ROWS = [...'ABCDEFGHJKLPQ'];
export const CHECK_IN_ISLANDS = row(box(34, 364, 292, 28), CHECK_IN_ROWS.length, 6);
export const KERB_ZONES = row(box(20, 424, 320, 22), 4, 4);

/**
 * Belts 1 to 8 form the upper row and 9 to 16 the lower.
 */
export const BELTS = row(box(30, 280, 300, 18), 8, 7).concat(row(box(30, 302, 300, 18), 8, 7));

interface Area extends Box {
  level: Level;
  name: TranslationKey;
  /** The map's place ids that lie here. */
  ids: RegExp;
}

const area = (level: Level, name: TranslationKey, ids: RegExp, ...sides: Parameters<typeof box>): Area => ({
  level,
  name,
  ids,
  ...box(...sides),
});

/**
 * The first entry whose pattern matches an id wins. The patterns must stay without the g flag,
 * which would make test() resume from its last match and miss a repeated id.
 */
export const AREAS = [
  area('arrivals', 'map_place_arrival_hall_a', /^arrivalHall_A$/, 30, 364, 146, 42),
  area('arrivals', 'map_place_arrival_hall_b', /^arrivalHall_B$/, 184, 364, 146, 42),
  area('arrivals', 'map_place_marivo', /^MarivoServiceCounter$/, 236, 214, 112, 46),
  area('ground', 'map_place_valet_drop_off', /^valet.*drop/i, 186, 96, 154, 38),
  area('ground', 'map_place_valet_pick_up', /^valet.*pick/i, 20, 96, 154, 38),
  area('ground', 'generic_car_park_1', /^carPark_1$/, 20, 170, 142, 62),
  area('ground', 'generic_car_park_4', /^(carPark_4|carpark4(In|Out)door)$/, 198, 170, 142, 62),
  area('ground', 'map_place_coach_terminus', /^mainlandCoachesServiceCounter$/, 198, 244, 142, 84),
  area('ground', 'generic_car_park_3', /^carPark_3$/, 20, 364, 96, 76),
  area('ground', 'map_place_taxi_park', /^carPark_Taxi_LGVLT$/, 124, 364, 112, 76),
  area('ground', 'map_place_goods_park', /^carPark_AWTC$/, 244, 364, 96, 76),
];

export const TRANSFER_DESKS: Record<string, Point> = {
  E1: { x: 180, y: 200 },
  E2: { x: 180, y: 248 },
  W1: { x: 180, y: 140 },
};

export const TERMINAL_FRONT = box(20, 20, 320, 64);
export const ROADS = 'M0 152H360M0 346H360M180 152V346';
export const BUS_TERMINUS = box(20, 244, 142, 84);
export const BUS_BAYS = row(box(28, 292, 126, 28), 6, 4);
