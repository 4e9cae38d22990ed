/*
 * Gathers the summary, stores, text and front image that belong to one brand id, from the stored
 * shop data and an optional summary of the caller's.
 */
import {
  mapShopDataToShopDetailsByBrandId,
  mapShopSummaryToShopDetails,
} from '@tarvo/core/domains/shops/shopDetails';
import type { ShopSummarySketch } from '@tarvo/core/domains/shops/shopSummaries';
import { useShopSummaries, useShops } from '@tarvo/core/domains/shops/useShops';

/** What the stored data say of a brand. Where they lack it, the caller's `item` stands in. */
export function useShopDetail(brandId: string, item?: ShopSummarySketch) {
  const { shopAndDineResponse } = useShops();
  const summaries = useShopSummaries();
  const brand = shopAndDineResponse?.brand?.[brandId];
  const stores = mapShopDataToShopDetailsByBrandId(brandId, shopAndDineResponse);
  // A given `item` is taken as it is. The search runs without one, and passes over brands that
  // have no stores.
  const summary = item ?? summaries.find((shop) => shop.brandId === brandId && shop.storeCount > 0);

  // Stores from the full response win over the summary. With neither, `shops` is the empty list.
  return {
    summary,
    shops: stores.length > 0 || !summary ? stores : mapShopSummaryToShopDetails(summary),
    text: brand?.text ?? '',
    shopFrontImg: brand?.shopFrontImg ?? '',
  };
}
