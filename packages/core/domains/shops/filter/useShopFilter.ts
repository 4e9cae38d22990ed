/*
 * Joins the shops, the shared filter, the visits and the current time into the list to show. On
 * each render the shops are filtered first and the remainder is sorted. The filter lives in a
 * shared atom, so a change made through one user of this hook reaches the others.
 */
import { type Translate, useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { debugLogger } from '../../../logging/debugLogger';
import { useCurrentTime } from '../../content/openingHours/useCurrentTime';
import { useMetaContentfulGetContentVisitsQuery } from '../../content/queries/visits';
import type { ShopSummary } from '../shopSummaries';
import { useShopSummaries, useShops } from '../useShops';
import { filterShops } from './filterShops';
import { choicesOf, type ShopFilter, useShopFilterState } from './shopFilter';
import { A_TO_Z, orderOf, type SortFacts } from './sortShops';

const debug = debugLogger('tarvo:ui:hooks:useShopFilter');

/**
 * Accepts both forms of `sortBy`; only the first entry picks the order. `default` is no key among
 * the orders and so gives A to Z.
 */
const chosenOrder = (filter: ShopFilter) => orderOf(choicesOf(filter, 'sortBy')[0]);

function filterAndSort(shops: ShopSummary[], filter: ShopFilter, facts: SortFacts, t: Translate) {
  if (shops.length === 0) return shops;
  debug('filtering %d shops', shops.length);
  const matching = filterShops(shops, filter, facts.response, t);
  debug('sorting %d shops', matching.length);
  const order = chosenOrder(filter);
  debug(order.name);
  const sorted = order.sort(matching, facts);
  debug('sort finished');
  return sorted;
}

export function useShopFilter() {
  const { t } = useSprintfTranslation();
  const { shopAndDineResponse: response } = useShops();
  const shopSummaries = useShopSummaries();
  const [shopFilter, setShopFilter] = useShopFilterState();
  // Undefined until the answer is there. Popularity then keeps the order of the data, and the list
  // is rearranged once visits arrive.
  const [visits] = useMetaContentfulGetContentVisitsQuery();

  return {
    shopSummaries,
    shopFilter,
    setShopFilter,
    filteredShops: filterAndSort(
      shopSummaries,
      shopFilter,
      { response, visits: visits?.contentVisits, now: useCurrentTime() },
      t,
    ),
    /** Tells of the order alone: any but A to Z. */
    isFiltered: chosenOrder(shopFilter) !== A_TO_Z,
  };
}
