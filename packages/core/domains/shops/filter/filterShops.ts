/*
 * Narrows the shop list by categories, then by location, then by brand category and last by the
 * typed text. Each step takes what the one before left and keeps its order, so sorting can follow
 * separately. The location step hands on copies with a new store count, while the others pass the
 * summaries through unchanged.
 */
import type { ShopAndDineResponse } from '@tarvo/api/records';
import type { Translate } from '../../../language/useSprintfTranslation';
import { normalizeCode } from '../../../text/codes';
import { isInAnyName, normalizeString, wordStartTest } from '../../../text/wordSearch';
import type { ShopSummary } from '../shopSummaries';
import { AREAS, categoryLabel } from './filterLabels';
import { DEFAULT_OPTION, type ShopFilter } from './shopFilter';

const isAll = (choices: string[]) => choices[0] === DEFAULT_OPTION;

function byCategories(shops: ShopSummary[], { shoppingCategory, diningCategory }: ShopFilter) {
  // This early return also keeps brands without any category. Past it they drop out, because
  // `some` on an empty list is false, and so does a brand category that the map below lacks.
  if (isAll(shoppingCategory) && isAll(diningCategory)) return shops;
  const choicesByBrandCategory = new Map([
    ['Shopping', shoppingCategory],
    ['dining', diningCategory],
    ['entertainment', [DEFAULT_OPTION]],
  ]);
  return shops.filter(({ brandCategory, shopCategory }) => {
    const choices = choicesByBrandCategory.get(brandCategory) ?? [];
    // The two choices work side by side: with `dutyf` for shopping and the default for dining,
    // shopping brands need that code, while a dining brand passes with whatever category it has.
    return shopCategory.some((category) => isAll(choices) || choices.includes(category));
  });
}

/** Counts only the stores in the area, but keeps the terminals of all. */
function byLocation(shops: ShopSummary[], location: string[], response: ShopAndDineResponse | null) {
  if (location.includes(DEFAULT_OPTION)) return shops;
  return shops.flatMap((shop) => {
    const stores = Object.values(response?.brand?.[shop.brandId]?.shop ?? {});
    // A store lying in two chosen areas counts once. An area code that `AREAS` lacks matches no
    // store, so choosing it alone empties the list.
    const storeCount = stores.filter((store) => location.some((area) => AREAS.get(area)?.(store))).length;
    return storeCount > 0 ? [{ ...shop, storeCount, building: stores[0]?.building ?? '' }] : [];
  });
}

/** By its name in any language, or by its categories and places as the filter calls them. */
function byQuery(shops: ShopSummary[], query: string, response: ShopAndDineResponse | null, t: Translate) {
  const wanted = normalizeString(query);
  if (!wanted) return shops;
  const terminal = normalizeCode(query).toUpperCase();
  const startsWord = wordStartTest(query);

  function find(isPlace: (label: string) => boolean) {
    // Collects the tests of the areas whose label fits the query, to be tried on each store below.
    const areas = [...AREAS].flatMap(([id, holds]) =>
      isPlace(normalizeString(response?.area?.[id])) ? holds : [],
    );
    return shops.filter(({ brandId, brandCategory, brandAllLangNames, shopCategory }) => {
      const kind = brandCategory === 'dining' ? 'dining' : 'shopping';
      const stores = Object.values(response?.brand?.[brandId]?.shop ?? {});
      return (
        isInAnyName(query, brandAllLangNames) ||
        shopCategory.some((id) => startsWord(normalizeString(categoryLabel(t, response, kind, id)))) ||
        stores.some((store) => store.term === terminal || areas.some((holds) => holds(store)))
      );
    });
  }

  const found = find((label) => label === wanted);
  // Half a place's name would find nearly everything, so it counts only where nothing else is meant.
  return found.length > 0 ? found : find(startsWord);
}

export function filterShops(
  shops: ShopSummary[],
  filter: ShopFilter,
  response: ShopAndDineResponse | null,
  t: Translate,
) {
  const placed = byLocation(byCategories(shops, filter), filter.location, response).filter(
    ({ brandCategory }) => filter.brandCategory === 'all' || brandCategory.includes(filter.brandCategory),
  );
  return byQuery(placed, filter.queryString, response, t);
}
