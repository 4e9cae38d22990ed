/*
 * Resolves map links to stores and brands. A link of type `poi` names one store by its
 * `externalId`, whereas any other map link carries a brand's id in `mapId`, so the lookups branch
 * on the type.
 */
import type { ContentfulLink } from '@tarvo/api/records';
import { isMapLink, LinkType } from '../content/mapLink';
import { mapShopDataToShopDetails, mapShopDataToShopDetailsByBrandId } from './shopDetails';
import { useShopSummaries, useShops } from './useShops';

/** Finds the shops that a map link of the content points at. */
export function useShopByMapLink() {
  const { shopAndDineResponse } = useShops();
  const summaries = useShopSummaries();
  const allStores = mapShopDataToShopDetails(shopAndDineResponse);

  function getShopDetailsByMapLink(link?: ContentfulLink) {
    if (!isMapLink(link)) return [];
    if (link.type !== LinkType.poi) return mapShopDataToShopDetailsByBrandId(link.mapId, shopAndDineResponse);
    const store = allStores.find(({ externalId }) => externalId === link.mapId);
    return store ? [store] : [];
  }

  function getSingleShopDetailByMapLink(link?: ContentfulLink) {
    const stores = getShopDetailsByMapLink(link);
    // A brand with two or more stores gives undefined rather than an arbitrary one of them.
    return stores.length === 1 ? stores[0] : undefined;
  }

  function getShopSummaryByMapLink(link?: ContentfulLink) {
    if (!isMapLink(link)) return undefined;
    // A store's `id` is that of its brand, which is what the summaries are searched by. If the
    // store is not found, the id stays undefined and no summary matches.
    const id = link.type === LinkType.poi ? getSingleShopDetailByMapLink(link)?.id : link.mapId;
    return summaries.find(({ brandId }) => brandId === id);
  }

  return { getShopDetailsByMapLink, getSingleShopDetailByMapLink, getShopSummaryByMapLink };
}
