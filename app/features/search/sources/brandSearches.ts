/*
 * Searches shop and dining brands by name and turns the hits into rows that open a screen. Both
 * exported hooks share one search and differ in the constants they give it and in what they log. A
 * row for the kind's own tab joins the brands when its translated label matches, and then
 * everything is sorted by the query. Both searches are wrapped, so a thrown error is logged and
 * gives an empty list.
 */
import { findBrands } from '@tarvo/core/domains/search/nameMatches';
import { createRow } from '@tarvo/core/domains/search/rows';
import { sortResultsBySearchText } from '@tarvo/core/domains/search/sections';
import type { BrandCategory } from '@tarvo/core/domains/shops/brandCategories';
import { useShopSummaries, useShops } from '@tarvo/core/domains/shops/useShops';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { isInAnyName } from '@tarvo/core/text/wordSearch';
import type { TranslationKey } from '@tarvo/i18n/keys';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { orNoRows } from './orNoRows';

const debugShops = debugLogger('tarvo:app:screen:UniversalSearchScreen:useShopUniversalSearch');
const debugDines = debugLogger('tarvo:app:screen:UniversalSearchScreen:useDineUniversalSearch');

interface BrandKind {
  /**
   * Also the prefix of the row ids, which keeps shop and dining rows apart where the rest of the
   * id is equal.
   */
  type: 'shop' | 'dine';
  category: BrandCategory;
  icon: ImageKey;
  /** The name and the place of its tab in the list of all brands. */
  labelKey: TranslationKey;
  selectedIndex: number;
}

const SHOPS: BrandKind = {
  type: 'shop',
  category: 'Shopping',
  icon: 'icShop40/icShop40',
  labelKey: 'shop_and_dine_list_filter_shop',
  selectedIndex: 1,
};

const DINES: BrandKind = {
  type: 'dine',
  category: 'dining',
  icon: 'icDine40/icDine40',
  labelKey: 'shop_and_dine_index_button_dine',
  selectedIndex: 2,
};

/**
 * Returns a search that closes over the brands, language and translations of the current render,
 * so a later render supplies a new one.
 */
function useBrandSearch({ type, category, icon, labelKey, selectedIndex }: BrandKind) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  const navigation = useTypedNavigation();
  const summaries = useShopSummaries();
  const { shopAndDineResponse } = useShops();
  const row = (id: string, display: string, onPress: () => void) =>
    createRow({ id: `${type}-${id}`, type, icon, display, onPress });

  return (query: string, onUnanswered: () => void) => {
    // Reports the missing brand data but does not stop, since the tab row needs only its
    // translated label and can still match.
    if (!shopAndDineResponse) onUnanswered();
    const tabRow = row('tab-name', t(labelKey), () => navigation.navigate('ShopScreen', { selectedIndex }));
    // The language and the position make up the id: position 4 with language 'en' gives
    // 'shop-en-4' for a shop. Brands with the same name thus keep separate ids.
    const brandRows = findBrands(query, summaries, category).map(({ brand, position }) =>
      row(`${language}-${position}`, brand.name, () =>
        navigation.navigate('ShopDetailScreen', { item: brand }),
      ),
    );
    // The tab row is sorted together with the brands, so its place at the front of the input does
    // not fix its place in the result.
    return sortResultsBySearchText(
      isInAnyName(query, [tabRow.display]) ? [tabRow, ...brandRows] : brandRows,
      query,
    );
  };
}

export function useShopUniversalSearch() {
  const search = useBrandSearch(SHOPS);
  return orNoRows(search, (error) => debugShops('❌ Error in shop search:', error));
}

export function useDineUniversalSearch() {
  const search = useBrandSearch(DINES);
  return orNoRows(
    (query, onUnanswered) => {
      const rows = search(query, onUnanswered);
      debugDines('✅ Dining search results:', rows);
      return rows;
    },
    (error) => debugDines('❌ Error in dining search:', error),
  );
}
