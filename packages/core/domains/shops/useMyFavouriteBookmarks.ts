/*
 * Builds the favourites from the user's shop and art bookmarks and the stored content. Both
 * bookmark lists are merged, and a stored shop or programme stays only if an entry has its type
 * and its id. The selected tab narrows the list of shops but not the totals.
 */
import { compact, orderBy } from 'es-toolkit';
import { atom, useAtomValue } from 'jotai';
import { useReferenceQuestion } from '../../startup/useReferenceQuestion';
import { useBookmarkApi } from '../bookmarks/useBookmarkApi';
import { artAndCultureAtom } from '../content/stores';
import { useLocaleAtomValue } from '../content/useLocaleAtomValue';
import { mapShopsToTotalNumbersMapping } from './brandCategories';
import { shopAtom } from './shopAtom';
import type { ShopSummary } from './shopSummaries';
import { useShopSummaries, useShops } from './useShops';

/** The selected tab of the favourites, compared without regard to case. */
export const filterAtom = atom('All');

const filterByBrandCategory = (category: string, shops: ShopSummary[]) =>
  shops.filter(({ brandCategory }) => brandCategory.toLowerCase() === category.toLowerCase());

/** Joins the bookmarks with the stored shops and art. What those no longer hold is left out. */
export function useMyFavouriteBookmarks() {
  const shopBookmarks = useBookmarkApi('shop', { enabled: true });
  const artBookmarks = useBookmarkApi('art', { enabled: true });
  const { shopAndDineResponse } = useShops();
  const shopData = useReferenceQuestion(shopAtom);
  const artData = useReferenceQuestion(artAndCultureAtom);
  const summaries = useShopSummaries();
  const art = useLocaleAtomValue(artAndCultureAtom);
  const category = useAtomValue(filterAtom);

  // A query without an answer counts as an empty list, so one kind can show while the other is
  // still loading.
  const entries = [shopBookmarks, artBookmarks].flatMap(({ bookmarkRes }) => bookmarkRes?.bookmarkList ?? []);
  // The type is compared along with the id because the merged list holds both kinds, and an equal
  // id alone would not tell them apart.
  const isBookmarked = (type: string, id?: string) =>
    entries.some((entry) => entry.type === type && entry.id === id);

  // Names run from Z to A, and the filtered list keeps this order.
  const shops = orderBy(
    summaries.filter(({ brandId }) => isBookmarked('SHOP', brandId)),
    ['name'],
    ['desc'],
  );
  // The totals are taken before the tab's filter, so choosing another tab does not change them.
  const shopsInfo = {
    filteredShops: category.toLowerCase() === 'all' ? shops : filterByBrandCategory(category, shops),
    shopsSummaryInfo: mapShopsToTotalNumbersMapping(shops),
  };
  // Empty entries have to go first, since the filter takes each programme apart and would throw on
  // null.
  const programmes = compact(Object.values(art?.artCulture ?? {})).filter(({ uniqueId }) =>
    isBookmarked('ART', uniqueId),
  );
  const artAndCultureInfo = {
    filteredArtAndCultures: programmes,
    artAndCultureSummaryInfo: { artandculture: programmes.length },
  };

  // Undefined means that the content is absent or that nothing at all is bookmarked. With only art
  // bookmarked and the shops loaded, `shopsInfo` is still an object, with an empty list.
  return {
    shopsInfo: shopAndDineResponse && entries.length > 0 ? shopsInfo : undefined,
    artAndCultureInfo: art && entries.length > 0 ? artAndCultureInfo : undefined,
    /** What the list depends on. */
    questions: [shopBookmarks.bookmarkQuery, artBookmarks.bookmarkQuery, shopData, artData],
    isFetching: shopBookmarks.bookmarkQuery.isFetching || artBookmarks.bookmarkQuery.isFetching,
  };
}
