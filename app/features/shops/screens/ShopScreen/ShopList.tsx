/*
 * Renders the shops as a list of rows whose heights are calculated, not measured. Each height is a
 * fixed base plus a gap that depends on the next shop's letter, which lets the parent jump to a
 * row by its index. The opening hours and the current time are read once here and handed to the
 * check of each row. Scroll and layout events go straight to the parent, which moves the header
 * and sizes the letter index with them.
 */
import { useCurrentTime } from '@tarvo/core/domains/content/openingHours/useCurrentTime';
import type { ShopSummary } from '@tarvo/core/domains/shops/shopSummaries';
import { isShopOpen, useShopOpeningHoursMap } from '@tarvo/core/domains/shops/useShopOpeningHoursMap';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useInternetCheckHeight } from '@tarvo/ui/hooks/useInternetCheckHeight';
import { memo } from '@tarvo/ui/memo';
import { FixedRowList, type FixedRowListHandle } from '@tarvo/ui/molecules/FixedRowList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { Ref } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import {
  SHOP_ITEM_BASE_HEIGHT,
  SHOP_ITEM_MARGIN_LETTER_CHANGE,
  SHOP_ITEM_MARGIN_NORMAL,
  ShopItem,
} from '../../components/ShopItem';

const IDS = TEST_IDS.shopDinePage.shopDineListingPage;
const DRAW_DISTANCE = 500;

interface ShopListProps {
  data: ShopSummary[];
  /** Not in the order of the alphabet, and so without gaps between the letters. */
  isFiltered: boolean;
  /**
   * Terminal ids in upper case, without the default option. It is empty when no particular
   * location is chosen.
   */
  locationFilter: string[];
  /**
   * The header lies over the list, so the first row has to start below it.
   */
  headerHeight: number;
  listRef: Ref<FixedRowListHandle>;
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

  // The last row has no successor and is compared with itself, which gives the normal gap. For the
  // letters A, A, B the gaps are normal, letter change, normal.
  const gapBelow = (item: ShopSummary, index: number) =>
    isFiltered || (data[index + 1] ?? item).letter === item.letter
      ? SHOP_ITEM_MARGIN_NORMAL
      : SHOP_ITEM_MARGIN_LETTER_CHANGE;

  // `index` is the place in `data` as it is now filtered, so a shop's test id changes with the
  // filter.
  function renderRow(item: ShopSummary, index: number) {
    return (
      <ShopItem
        item={item}
        isOpen={isShopOpen(item, hours, now)}
        onPress={() => onItemPress(item, index)}
        selectedLocationTerminals={locationFilter}
        style={styles.row}
        testID={IDS.getShopDineListingItemId(index)}
      />
    );
  }

  // `heightOf` must agree with what a row really takes up, or jumps to a letter would land beside
  // their target. `firstRowOffset` is the same sum that the screen passes when it scrolls to a
  // letter, so a jump puts a row where the first one rests. The bottom padding lets the last row
  // scroll clear of the safe area.
  return (
    <View style={styles.area} onLayout={onLayout}>
      <FixedRowList
        ref={listRef}
        rows={data}
        heightOf={(item, index) => SHOP_ITEM_BASE_HEIGHT + gapBelow(item, index)}
        renderRow={renderRow}
        estimatedRowHeight={SHOP_ITEM_BASE_HEIGHT + SHOP_ITEM_MARGIN_NORMAL}
        drawDistance={DRAW_DISTANCE}
        firstRowOffset={headerHeight + SHOP_ITEM_MARGIN_NORMAL}
        scrollHandler={onScroll}
        contentContainerStyle={{ paddingBottom: internetCheckHeight + bottom, paddingRight: 5 }}
        bounces={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
});

const styles = StyleSheet.create({
  area: { flex: 1 },
  row: { marginLeft: SPACINGS.c20, marginRight: 30 },
});
