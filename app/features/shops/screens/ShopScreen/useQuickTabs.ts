/*
 * Keeps the selected category tab and writes its category into the shared shop filter. A tab can
 * be requested from outside, and is then taken over at the start and whenever the request changes.
 * The category is written again each time the screen gains focus, so the tab wins over what
 * another screen has set. Each selected tab is also logged as a page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { SHOPANDDINETAB_TAGGING_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/shops';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { type ShopFilter, shopFilterAtom } from '@tarvo/core/domains/shops/filter/shopFilter';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useSetAtom } from 'jotai';
import { useCallback, useEffect, useState } from 'react';

const IDS = TEST_IDS.shopDinePage.shopDineListingPage.filter;

/**
 * A tab's place in this array is its number in `requestedTab`, `selectedTab` and the page name
 * mapping, so a new order here has to be matched there.
 */
const TABS: [category: ShopFilter['brandCategory'], label: TranslationKey, testID: string][] = [
  ['all', 'generic_all', IDS.SHOP_AND_DINE_LISTING_ALL_FILTERS_BUTTON],
  ['Shopping', 'shop_and_dine_list_filter_shop', IDS.SHOP_AND_DINE_LISTING_SHOP_FILTER_BUTTON],
  ['dining', 'shop_and_dine_list_filter_dine', IDS.SHOP_AND_DINE_LISTING_DINE_FILTER_BUTTON],
  [
    'entertainment',
    'shop_and_dine_list_filter_entertainment',
    IDS.SHOP_AND_DINE_LISTING_ENTERTAINMENT_FILTER_BUTTON,
  ],
];

/** The selected tab decides the filter's brand category, also after a reset on the filter screen. */
export function useQuickTabs(requestedTab: number | undefined) {
  const { t } = useSprintfTranslation();
  const setShopFilter = useSetAtom(shopFilterAtom);
  // A number outside the table, such as 4 or -1, counts as no request. Tab 0 is a real request,
  // hence the comparison with undefined.
  const validRequest = requestedTab !== undefined && TABS[requestedTab] ? requestedTab : undefined;
  const [selectedTab, setSelectedTab] = useState(validRequest ?? 0);

  // The update starts from the current filter, so the search text and locations survive a change
  // of tab.
  const showCategoryOf = useCallback(
    (tab: number) => setShopFilter((filter) => ({ ...filter, brandCategory: TABS[tab]?.[0] ?? 'all' })),
    [setShopFilter],
  );

  // `useState` reads its argument at the first render only. This effect takes over a request that
  // arrives while the screen is already mounted.
  useEffect(() => {
    if (validRequest !== undefined) setSelectedTab(validRequest);
  }, [validRequest]);
  // Runs on focus and, while focused, after a change of tab. Without `useCallback` it would run
  // after every render.
  useFocusEffect(useCallback(() => showCategoryOf(selectedTab), [showCategoryOf, selectedTab]));
  useLogPageEvent({
    pageName: SHOPANDDINETAB_TAGGING_PARAMS_MAPPING[selectedTab],
    firebase: { eventType: 'screen' },
  });

  const tabItems = TABS.map(([, label, testID], index) => ({
    name: t(label),
    testID,
    category: 'shopQuickFilter',
    // A press on the tab that is already selected changes no state and so would not run the focus
    // effect, so the category is written here as well.
    onPress: () => showCategoryOf(index),
  }));
  return { tabItems, selectedTab, setSelectedTab };
}
