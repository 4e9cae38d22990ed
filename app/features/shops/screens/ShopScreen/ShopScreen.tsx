/*
 * Puts together the shop list with its search field, category tabs, sliding header and letter
 * index. The shared shop filter drives it: search and tabs change the filter, and `filteredShops`
 * decides whether the list or the empty view is shown. The header is laid over the content, so its
 * measured height has to be known before the list can be placed. The list's own measured height
 * then gives the room for the index. Taps on letters go back to the list through a ref.
 */
import { SHOPANDDINE_ITEM_CLICK_CATEGORY_PARAMS_MAPPING } from '@tarvo/core/analytics/labels/shops';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { DEFAULT_OPTION } from '@tarvo/core/domains/shops/filter/shopFilter';
import { useShopFilter } from '@tarvo/core/domains/shops/filter/useShopFilter';
import { shopAtom } from '@tarvo/core/domains/shops/shopAtom';
import type { ShopSummary } from '@tarvo/core/domains/shops/shopSummaries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useReferenceQuestion } from '@tarvo/core/startup/useReferenceQuestion';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useLayout } from '@tarvo/ui/hooks/useLayout';
import { useSlidingHeader } from '@tarvo/ui/hooks/useSlidingHeader';
import { Answered } from '@tarvo/ui/molecules/Answered';
import type { FixedRowListHandle } from '@tarvo/ui/molecules/FixedRowList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { uniq } from 'es-toolkit';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SHOP_ITEM_MARGIN_NORMAL } from '../../components/ShopItem';
import { ShopSearch } from '../../components/ShopSearch';
import { TabStrip } from '../../components/TabStrip';
import { IndexSearch } from './IndexSearch';
import { NoShopsView } from './NoShopsView';
import { ShopList } from './ShopList';
import { useQuickTabs } from './useQuickTabs';
import { useSearchReport } from './useSearchReport';

const IDS = TEST_IDS.shopDinePage.shopDineListingPage;

export function ShopScreen({ route }: ScreenProps<'ShopScreen'>) {
  const navigation = useTypedNavigation();
  // The screen can be opened without params, and the values are then undefined.
  const { selectedIndex, isFocus, fromNative } = route.params ?? {};
  const { t } = useSprintfTranslation();
  const logItemTap = useLogItemTap();
  const { filteredShops, isFiltered, shopFilter, setShopFilter } = useShopFilter();
  const shops = useReferenceQuestion(shopAtom);
  const hasShops = filteredShops.length > 0;
  const tabs = useQuickTabs(selectedIndex);
  // When a search leaves no shops, the hook puts the header back, and with it the search field
  // needed to change the term.
  const [headerStyle, onScroll] = useSlidingHeader(hasShops);
  const [headerLayout, onHeaderLayout] = useLayout();
  const [listLayout, onListLayout] = useLayout();
  const list = useRef<FixedRowListHandle>(null);
  const headerHeight = headerLayout?.height ?? 0;
  // The list area reaches up behind the header, so the header's height is taken off: 700 less 150
  // leaves 550 for the index. Before the list is measured the result is zero or negative, which
  // keeps the index hidden.
  const indexHeight = (listLayout?.height ?? 0) - headerHeight;

  useSearchReport(shopFilter.queryString, filteredShops.length);
  useHeaderNavigationV2({
    headerTitle: t('shop_and_dine_list_title'),
    headerLeftButtonTestID: IDS.SHOP_AND_DINE_LISTING_BACK_BUTTON,
    // Only the search text is cleared on leaving. The rest of the filter stays as it was.
    onHeaderLeftButtonPress() {
      navigation.goBack();
      setShopFilter((filter) => ({ ...filter, queryString: '' }));
    },
  });

  // `onFiltered` goes back from whichever screen has the focus when it is called, which is why it
  // uses the global ref and not this screen's `navigation`. Screens opened with `fromNative` are
  // pushed directly, the others are reached through `GeneralStack`.
  function openFilter() {
    const params = { onFiltered: () => navigationRef.goBack() };
    if (fromNative) navigation.push('ShopAndDineFilterScreen', params);
    else navigation.navigate('GeneralStack', { screen: 'ShopAndDineFilterScreen', params });
  }

  // The whole summary travels along as `item`, so the detail screen need not look it up by its id.
  function openShop(item: ShopSummary) {
    const { brandCategory, brandId, name, shopOnlineUrl: url } = item;
    logItemTap(lookUp(SHOPANDDINE_ITEM_CLICK_CATEGORY_PARAMS_MAPPING, brandCategory), { brandId, name, url });
    if (fromNative) navigation.push('ShopDetailScreen', { item });
    else navigation.navigate('GeneralStack', { screen: 'ShopDetailScreen', params: { item } });
  }

  // Finds the first shop of the letter. For the letters A, A, B a tap on B scrolls to index 2.
  function scrollToLetter(letter: string) {
    const index = filteredShops.findIndex((shop) => shop.letter === letter);
    // A jump upwards brings the header back, which must not cover the row.
    if (index >= 0) list.current?.scrollToIndex(index, headerHeight + SHOP_ITEM_MARGIN_NORMAL);
  }

  // `uniq` keeps the order of first appearance, so the index follows the list. It also makes the
  // letters fit to serve as keys there.
  const letters = uniq(filteredShops.map(({ letter }) => letter));

  // Until the header is measured, the list is held back, as its first row would otherwise start
  // underneath it. The index comes after the list to be drawn over it, and is left out for a
  // filtered list, where shops of one letter need not stand together. The default location option
  // is no terminal id, so it is removed before the ids go to the rows.
  return (
    <View style={styles.screen} testID={IDS.SHOP_AND_DINE_LISTING_SCROLL_VIEW}>
      <Animated.View style={[styles.header, headerStyle]} onLayout={onHeaderLayout}>
        <ShopSearch isFocus={isFocus} onClickFilter={openFilter} category={shopFilter.brandCategory} />
        <TabStrip {...tabs} />
      </Animated.View>
      <View style={styles.content} testID={IDS.SHOP_AND_DINE_LISTING_PAGE_VIEW}>
        {!hasShops && (
          <Answered by={[shops]} style={{ marginTop: headerHeight }}>
            <NoShopsView topInset={headerHeight} />
          </Answered>
        )}
        {hasShops && headerHeight > 0 && (
          <ShopList
            data={filteredShops}
            isFiltered={isFiltered}
            locationFilter={shopFilter.location
              .filter((id) => id !== DEFAULT_OPTION)
              .map((id) => id.toUpperCase())}
            headerHeight={headerHeight}
            listRef={list}
            onItemPress={openShop}
            onScroll={onScroll}
            onLayout={onListLayout}
          />
        )}
        {hasShops && !isFiltered && indexHeight > 0 && (
          <IndexSearch
            data={letters.map((letter) => ({ letter, onPress: () => scrollToLetter(letter) }))}
            headerHeight={headerHeight}
            indexSearchHeight={indexHeight}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts off the header once it has slid past the top edge. Being absolute, the
 * header takes no room in the column, so `content` fills the whole screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.qvxBackgroundGray },
  content: { flex: 1 },
  header: { position: 'absolute', zIndex: 1, top: 0, left: 0, right: 0, backgroundColor: COLORS.darkBlue },
});
