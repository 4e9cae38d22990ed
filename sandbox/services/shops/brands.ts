import { seededRandom } from '../../frame/random';
import type { BrandRow, Site } from './brandRow';
import { DINING_ROWS } from './diningRows';
import { ENTERTAINMENT_ROWS } from './entertainmentRows';
import { SHOP_ROWS } from './shopRows';
import type { DESCRIPTIONS } from './vocabulary';

const AISLES = [...'ABCDEFGHJK'];

/** The number of each area's first place. All gates lie in Terminal 1, with a place of every kind at each fifth. */
const FIRST_PLACES: Record<Site, number> = { T1r: 1, T2r: 21, SPr: 41, T1n: 51, T2n: 71, SPn: 91 };

function storeAt(site: Site, place: number, externalId: string) {
  const random = seededRandom(externalId);
  return {
    externalId,
    terminal: site.slice(0, 2),
    isRestricted: site.endsWith('r'),
    gate: site === 'T1r' ? String(5 * place - 2) : '',
    aisle: random.pick(AISLES),
    telephone: `+999 5550 ${random.integer(1000, 9999)}`,
  };
}

/** Numbers the stores as the indoor map numbers its places: "shop_001", "shop_002" and on. */
function brandsOf(category: keyof typeof DESCRIPTIONS, placeType: string, rows: BrandRow[]) {
  const nextPlaces = { ...FIRST_PLACES };
  function nextStore(site: Site) {
    const place = nextPlaces[site]++;
    return storeAt(site, place, `${placeType}_${String(place).padStart(3, '0')}`);
  }
  return rows.map(([id, name, subject, categories, sites, hours, ...features]) => {
    const stores = sites.map(nextStore);
    return { id, name, subject, category, categories, hours, features, stores };
  });
}

export const BRANDS = [
  ...brandsOf('Shopping', 'shop', SHOP_ROWS),
  ...brandsOf('dining', 'dine', DINING_ROWS),
  ...brandsOf('entertainment', 'play', ENTERTAINMENT_ROWS),
];

export type Brand = (typeof BRANDS)[number];
