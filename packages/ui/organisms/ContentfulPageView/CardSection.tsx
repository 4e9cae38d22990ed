/*
 * Lays out a section's cards either as full rows or as tiles in two columns. `displayStyle` makes
 * the choice once, and both the container's style and the kind of card follow from it, so the two
 * must change together. Missing `cardItems` count as none.
 */
import type { ContentfulPageSection } from '@tarvo/api/records';
import { StyleSheet, View } from 'react-native';
import { TEST_IDS } from '../../testIds';
import { SPACINGS } from '../../tokens/spacings';
import { BaseSection } from './BaseSection';
import { CardSectionItem } from './CardSectionItem';
import { CardSectionTileItem } from './CardSectionTileItem';

/** Any other style, and none, gives two columns. */
const ONE_COLUMN_CARDS = 'One column cards';

export function CardSection({ title, cardItems = [], displayStyle }: ContentfulPageSection) {
  const isOneColumn = displayStyle === ONE_COLUMN_CARDS;

  // Cards are keyed by position, as are the rows' test ids.
  return (
    <BaseSection title={title}>
      <View style={[styles.cards, isOneColumn ? styles.rows : styles.tiles]}>
        {cardItems.map((card, index) =>
          isOneColumn ? (
            <CardSectionItem
              key={index}
              {...card}
              testID={TEST_IDS.contentfulPage.getCardSectionItem(index)}
            />
          ) : (
            <CardSectionTileItem key={index} {...card} />
          ),
        )}
      </View>
    </BaseSection>
  );
}

/**
 * Tiles need only a `rowGap`, as `space-between` parts the two in a row. Three cards give one pair
 * and then a single tile at the start.
 */
const styles = StyleSheet.create({
  cards: { paddingVertical: SPACINGS.c10 },
  rows: { paddingHorizontal: SPACINGS.c05, gap: SPACINGS.c15 },
  tiles: {
    marginTop: SPACINGS.c15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACINGS.c20,
  },
});
