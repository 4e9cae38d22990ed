/*
 * Turns a map request into named places, with a position where the plan has one. A brand or
 * category becomes its stores from the shop data; otherwise each id is tried as a store and then
 * as a part of the terminal. Stores get text but no spot. Terminal ids are looked up in AREAS,
 * then in the numbered SERIES, and an unknown id still yields an entry with the id as its name.
 */
import type { ShopAndDineResponse } from '@tarvo/api/records';
import { TERMIANL_KEYS_MAPPER } from '@tarvo/core/language/terminalKeys';
import type { Translate } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { MapRequest } from '@tarvo/platform/indoorMapView/types';
import { uniq } from 'es-toolkit';
import {
  AREAS,
  BELTS,
  type Box,
  BUS_BAYS,
  CHECK_IN_ISLANDS,
  CHECK_IN_ROWS,
  centreOf,
  KERB_ZONES,
  type Level,
  type Point,
  TRANSFER_DESKS,
} from './layout';

export interface Place {
  id: string;
  name: string;
  /** What its pin says: its own number or, in a list where none has one, its place there. */
  sign?: string;
  /** Tells the stores of a chain apart. */
  address?: string;
  /** The name of its terminal, for a place that has no pin. */
  terminal?: string;
  /** Missing for a place that the plan does not know, as each gate and store. */
  spot?: Point & { level: Level };
}

type Locate = (mark: string) => Point | undefined;

/**
 * Marks count from 1: belt 5 is index 4, centred near (199, 289). A mark of 0, one beyond the last
 * box or one that is not a number finds no box and gives undefined.
 */
const numbered = (boxes: Box[]) => (mark: string) => boxes.map(centreOf)[Number(mark) - 1];
const checkInRow = (mark: string) => CHECK_IN_ISLANDS.map(centreOf)[CHECK_IN_ROWS.indexOf(mark)];

/**
 * Keyed by the part of an id before its underscore, with its case. A gate gets a name and level
 * here but no point, so it has no pin.
 */
const SERIES: Record<string, [TranslationKey, Level, Locate]> = {
  gate: ['map_place_gate', 'departures', () => undefined],
  checkIn: ['map_place_check_in', 'departures', checkInRow],
  DepK: ['map_place_kerb_zone', 'departures', numbered(KERB_ZONES)],
  baggage: ['map_place_belt', 'arrivals', numbered(BELTS)],
  transferDesk: ['map_place_transfer_desk', 'arrivals', (mark) => TRANSFER_DESKS[mark]],
  busStop: ['map_place_bus_bay', 'ground', numbered(BUS_BAYS)],
};

const at = (level: Level, point?: Point) => point && { x: point.x, y: point.y, level };

/**
 * Gives one row per shop with its brand attached. Null shop data gives an empty list, and a brand
 * without data is skipped.
 */
function storesOf(shops: ShopAndDineResponse | null) {
  return Object.entries(shops?.brand ?? {}).flatMap(([brandId, brand]) =>
    brand
      ? Object.values(brand.shop).map(({ externalId, addr, term }) => ({
          externalId,
          addr,
          term,
          brandId,
          brand,
        }))
      : [],
  );
}

type Store = ReturnType<typeof storesOf>[number];

function storePlace({ externalId, addr, term, brand }: Store, t: Translate): Place {
  const terminal = TERMIANL_KEYS_MAPPER[term];
  return { id: externalId, name: brand.name, address: addr, terminal: terminal ? t(terminal) : term };
}

function terminalPlace(id: string, t: Translate): Place {
  const area = AREAS.find(({ ids }) => ids.test(id));
  if (area) return { id, name: t(area.name), spot: at(area.level, { x: centreOf(area).x, y: area.y + 14 }) };

  // Leading zeros are dropped, so gate_012 gives gate and 12, but a lone 0 stays because the mark
  // needs one character. An id without an underscore leaves the prefix empty.
  const [, prefix = '', mark = ''] = id.match(/^([a-z]+)_0*(.+)$/i) ?? [];
  // An own key is required, since a prefix such as constructor would otherwise find a member
  // inherited from Object.prototype.
  const series = Object.hasOwn(SERIES, prefix) ? SERIES[prefix] : undefined;
  if (!series) return { id, name: id };
  const [name, level, locate] = series;
  const spot = at(level, locate(mark));
  return { id, name: t(name, mark), sign: spot && mark, spot };
}

/**
 * Numbers follow the list, so carPark_1, nowhere, carPark_3 are signed 1, nothing, 3. One place
 * with a sign of its own turns this off, which keeps two kinds of number from mixing.
 */
const numberedInList = (places: Place[]): Place[] =>
  places.length > 1 && !places.some(({ sign }) => sign)
    ? places.map((place, index) => ({ ...place, sign: place.spot && String(index + 1) }))
    : places;

/** The places that a request asks for, each with its name and where the plan shows it. */
export function findPlaces(request: MapRequest, shops: ShopAndDineResponse | null, t: Translate): Place[] {
  const stores = storesOf(shops);
  // A brand takes precedence over a category, and either one makes poiIds irrelevant.
  const group = request.brandId || request.poiCategory;
  if (group) {
    const members = stores.filter(({ brandId, brand }) =>
      request.brandId ? brandId === group : brand.category === group || brand.cat?.includes(group),
    );
    return members.length > 0 ? members.map((store) => storePlace(store, t)) : [{ id: group, name: group }];
  }

  const ids = uniq(request.poiIds?.filter(Boolean) ?? []);
  return numberedInList(
    ids.map((id) => {
      // Stores come first because their ids can look like a series: basil_0 has a prefix and a
      // mark too.
      const store = stores.find(({ externalId }) => externalId === id);
      return store ? storePlace(store, t) : terminalPlace(id, t);
    }),
  );
}
