import { seededRandom } from '../../frame/random';
import type { BrandRow, Site } from './brandRow';
import { DINING_ROWS } from './diningRows';
import { ENTERTAINMENT_ROWS } from './entertainmentRows';
import { SHOP_ROWS } from './shopRows';
import type { DESCRIPTIONS } from './vocabulary';

const AISLES = [...'ABCDEFGHJK'];

function storeAt(site: Site, externalId: string) {
  const random = seededRandom(externalId);
  return {
    externalId,
    terminal: site.slice(0, 2),
    isRestricted: site.endsWith('r'),
    gate: String(random.integer(1, 48)),
    aisle: random.pick(AISLES),
    telephone: `+999 5550 ${random.integer(1000, 9999)}`,
  };
}

/** Numbers the stores as the indoor map numbers its places: "shop_001", "shop_002" and on. */
function brandsOf(category: keyof typeof DESCRIPTIONS, placeType: string, rows: BrandRow[]) {
  let places = 0;
  const nextPlace = () => `${placeType}_${String(++places).padStart(3, '0')}`;
  return rows.map(([id, name, subject, categories, sites, hours, ...features]) => {
    const stores = sites.map((site) => storeAt(site, nextPlace()));
    return { id, name, subject, category, categories, hours, features, stores };
  });
}

export const BRANDS = [
  ...brandsOf('Shopping', 'shop', SHOP_ROWS),
  ...brandsOf('dining', 'dine', DINING_ROWS),
  ...brandsOf('entertainment', 'play', ENTERTAINMENT_ROWS),
];

export type Brand = (typeof BRANDS)[number];
