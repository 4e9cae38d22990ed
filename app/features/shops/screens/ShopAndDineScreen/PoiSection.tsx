/*
 * Lays nearby items out in a carousel of fixed card size, cut by the limit that the promotions
 * share, and passes the caller's other list props on.
 */
import type { NearbyItem } from '@tarvo/core/domains/shops/nearby/nearbyItems';
import { limitedItems } from '@tarvo/core/lists/items';
import { CarouselList, type CarouselListProps } from '@tarvo/ui/organisms/CarouselList/CarouselList';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { EXPLORE_NEARBY_ITEM_WIDTH } from '../../components/ExploreNearbyItemView';

export const MAX_CARDS = 5;

/** A card's picture, two lines of title and its subtitle. */
const ROW_HEIGHT = 220;

/**
 * The spread comes last, so a caller's style or cardWidth replaces the one set here, while items
 * is taken out of it and stays limited.
 */
export function PoiSection({ items, ...props }: CarouselListProps<NearbyItem>) {
  return (
    <CarouselList
      items={limitedItems(MAX_CARDS, items)}
      cardWidth={EXPLORE_NEARBY_ITEM_WIDTH}
      gapWidth={10}
      flatListHeight={ROW_HEIGHT}
      style={styles.row}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ row: { marginTop: SPACINGS.c20 } });
