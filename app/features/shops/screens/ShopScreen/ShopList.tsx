import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { isBrandOpen } from '@tarvo/core/domains/content/openingHours/isBrandOpen';
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import type { ShopSummary } from '@tarvo/core/domains/shops/shopSummaries';
import { useShopOpeningHoursMap } from '@tarvo/core/domains/shops/useShopOpeningHoursMap';
import { RecyclingCell } from '@tarvo/ui/atoms/RecyclingCell';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useInternetCheckHeight } from '@tarvo/ui/hooks/useInternetCheckHeight';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { memo, type Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { type ScrollHandlerProcessed } from 'react-native-reanimated';
import { SHOP_ITEM_MARGIN_LETTER_CHANGE, SHOP_ITEM_MARGIN_NORMAL, ShopItem } from '../../components/ShopItem';

const AnimatedList = Animated.createAnimatedComponent(FlashList<ShopSummary>);
const IDS = TEST_IDS.shopDinePage.shopDineListingPage;

// The list would otherwise follow a row to wherever a new order or query puts it.
const FREE_SCROLL_POSITION = { disabled: true };

interface ShopListProps {
  data: ShopSummary[];
  /** Not in the order of the alphabet, and so without gaps between the letters. */
  isFiltered: boolean;
  locationFilter: string[];
  headerHeight: number;
  listRef: Ref<FlashListRef<ShopSummary>>;
  onItemPress(item: ShopSummary, index: number): void;
  onScroll: ScrollHandlerProcessed;
  onLayout(event: LayoutChangeEvent): void;
}

export const ShopList = memo(function ShopList(props: ShopListProps) {
  const { data, isFiltered, locationFilter, headerHeight, listRef, onItemPress, onScroll, onLayout } = props;
  const hours = useShopOpeningHoursMap();
  const now = useCurrentTime();
  const { internetCheckHeight = 0 } = useInternetCheckHeight();
  const { bottom } = useCachedSafeAreaInsets();

  function renderRow({ item, index }: { item: ShopSummary; index: number }) {
    const endsLetter = !isFiltered && (data[index + 1] ?? item).letter !== item.letter;
    return (
      <ShopItem
        item={item}
        isOpen={item.is24Hours || isBrandOpen(hours[item.brandId], now)}
        onPress={() => onItemPress(item, index)}
        selectedLocationTerminals={locationFilter}
        style={endsLetter ? styles.lastOfLetter : styles.row}
        testID={IDS.getShopDineListingItemId(index)}
      />
    );
  }

  return (
    <View style={styles.area} onLayout={onLayout}>
      <AnimatedList
        ref={listRef}
        data={data}
        renderItem={renderRow}
        keyExtractor={({ brandId }) => brandId}
        CellRendererComponent={RecyclingCell}
        onScroll={onScroll}
        scrollEventThrottle={16}
        maintainVisibleContentPosition={FREE_SCROLL_POSITION}
        contentContainerStyle={{
          paddingTop: headerHeight + SHOP_ITEM_MARGIN_NORMAL,
          paddingBottom: internetCheckHeight + bottom,
          paddingRight: 5,
        }}
        showsVerticalScrollIndicator={false}
        bounces={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
});

const ROW_MARGINS = { marginLeft: SPACINGS.c20, marginRight: 30 };

const styles = StyleSheet.create({
  area: { flex: 1 },
  row: { ...ROW_MARGINS, marginBottom: SHOP_ITEM_MARGIN_NORMAL },
  lastOfLetter: { ...ROW_MARGINS, marginBottom: SHOP_ITEM_MARGIN_LETTER_CHANGE },
});
