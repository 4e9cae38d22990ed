import type { ShopAndDineResponse, ShopStore } from '@tarvo/api/records';
import type { ShopSummary } from '../shopSummaries';
import { DEFAULT_OPTION, type ShopFilter } from './shopFilter';

const isAll = (choices: string[]) => choices[0] === DEFAULT_OPTION;

function byCategories(shops: ShopSummary[], { shoppingCategory, diningCategory }: ShopFilter) {
  if (isAll(shoppingCategory) && isAll(diningCategory)) return shops;
  const choicesByBrandCategory = new Map([
    ['Shopping', shoppingCategory],
    ['dining', diningCategory],
    ['entertainment', [DEFAULT_OPTION]],
  ]);
  return shops.filter(({ brandCategory, shopCategory }) => {
    const choices = choicesByBrandCategory.get(brandCategory) ?? [];
    return shopCategory.some((category) => isAll(choices) || choices.includes(category));
  });
}

const AREAS = new Map<string, (store: ShopStore) => boolean>([
  ['t1', ({ term }) => term === 'T1'],
  ['t2', ({ term }) => term === 'T2'],
  ['sp', ({ term }) => term === 'SP'],
  ['ra', ({ restricted }) => Boolean(restricted)],
  ['nr', ({ restricted }) => !restricted],
]);

/** Counts only the stores in the area, but keeps the terminals of all. */
function byLocation(shops: ShopSummary[], location: string[], response: ShopAndDineResponse | null) {
  if (location.includes(DEFAULT_OPTION)) return shops;
  return shops.flatMap((shop) => {
    const stores = Object.values(response?.brand?.[shop.brandId]?.shop ?? {});
    const storeCount = stores.filter((store) => location.some((area) => AREAS.get(area)?.(store))).length;
    return storeCount > 0 ? [{ ...shop, storeCount, building: stores[0]?.building ?? '' }] : [];
  });
}

export function filterShops(shops: ShopSummary[], filter: ShopFilter, response: ShopAndDineResponse | null) {
  const query = filter.queryString.trim().toLowerCase();
  return byLocation(byCategories(shops, filter), filter.location, response)
    .filter(
      ({ brandCategory }) => filter.brandCategory === 'all' || brandCategory.includes(filter.brandCategory),
    )
    .filter(
      ({ brandAllLangNames }) =>
        !query || brandAllLangNames.some((name) => name?.toLowerCase().includes(query)),
    );
}
