/*
 * Lays out the quick links in a snapping row, with tiles sized from the window so that about four
 * and a bit fit across.
 */
import type { ContentfulCarouselItem } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { SnapList } from '@tarvo/ui/molecules/SnapList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useWindowDimensions } from 'react-native';
import { ActionItem } from './ActionItem';

const IDS = TEST_IDS.homePage.quickLinkButton;
/**
 * Keyed by the identifier of the content item, so the keys must match those identifiers exactly.
 */
const TILE_TEST_IDS = {
  QL1: IDS.CAR_PARK,
  QL2: IDS.LUGGO,
  QL3: IDS.FOOD_PRE_ORDERING,
  QL4: IDS.ESHOP_STG,
  QL5: IDS.VL_BOOKING_2,
  QL6: IDS.VALET_PARKING,
  QL7: IDS.QUICK_LINK_TESTING,
  QL8: IDS.INBOUND_CAR_PARK,
  QL9: IDS.EV_CHARGING,
  QL10: IDS.ESHOP_STG2,
  QL11: IDS.ESHOP_UAT,
  QL12: IDS.VOTA_TESTING,
};

interface QuickLinkCarouselProps {
  items: ContentfulCarouselItem[];
  /**
   * Also goes into the tile size: more padding makes smaller tiles.
   */
  paddingHorizontal?: number;
  onPress(item: ContentfulCarouselItem): void;
}

export function QuickLinkCarousel({ items, paddingHorizontal = 12, onPress }: QuickLinkCarouselProps) {
  const { width } = useWindowDimensions();
  // A window 390 wide gives (390 - 24 - 10) / 5 = 71.2, a gap of 17.8 and a step of 89. The fifth
  // tile then starts at 19.5 + 4 * 89 = 375.5, so its edge shows.
  const tileSize = (width - 2 * paddingHorizontal - 10) / 5;
  const gap = tileSize / 4;

  // The interval must stay tile plus gap, or the snapping would drift further with each tile.
  return (
    <SnapList
      data={items}
      interval={tileSize + gap}
      keyExtractor={({ identifier }) => identifier}
      renderItem={({ item }) => (
        <ActionItem
          item={item}
          size={tileSize}
          onPress={onPress}
          testID={lookUp(TILE_TEST_IDS, item.identifier)}
        />
      )}
      contentContainerStyle={{
        gap,
        paddingLeft: paddingHorizontal + 7.5,
        paddingRight: paddingHorizontal,
        paddingTop: SPACINGS.c20,
        paddingBottom: 35,
      }}
    />
  );
}
