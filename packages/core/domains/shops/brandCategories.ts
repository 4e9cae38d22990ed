import type { ShopSummary } from './shopSummaries';

/** Spelt as in the data. */
export type BrandCategory = 'Shopping' | 'dining' | 'entertainment';

export const isDining = ({ brandCategory }: Pick<ShopSummary, 'brandCategory'>) => brandCategory === 'dining';

/** A restaurant's pre-order page, or any other brand's online shop. Empty when it has none. */
export const onlineLinkOf = (
  brand: Pick<ShopSummary, 'brandCategory' | 'shopOnlineUrl' | 'supportFoodPreOrderingUrl'>,
) => (isDining(brand) ? brand.supportFoodPreOrderingUrl : brand.shopOnlineUrl) ?? '';

/** A brand of any other category is not counted. */
export function mapShopsToTotalNumbersMapping(summaries: ShopSummary[]) {
  const count = (category: BrandCategory) =>
    summaries.filter(({ brandCategory }) => brandCategory === category).length;
  const counts = {
    Shopping: count('Shopping'),
    dining: count('dining'),
    entertainment: count('entertainment'),
  };
  return { all: counts.Shopping + counts.dining + counts.entertainment, ...counts };
}
