/*
 * Lists the recommendations passed in the route as a wrapping set of cards. The list is cleaned
 * once per render, then each item's image, texts and press action come from the shared
 * recommendation hook. The first cards span the row and the rest stand two to a row.
 */
import { limitedItems } from '@tarvo/core/lists/items';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useRecommandationItemInfo } from '@tarvo/ui/hooks/recommendations/useRecommandationItemInfo';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { uniqBy } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import { HotPicksItem } from './HotPicksItem';

const MAX_CARDS = 200;
/**
 * Indexes 0 to 9 get the full width; index 10 is the first half-width card.
 */
const FULL_WIDTH_CARDS = 10;

export function HotPickSecondaryScreen({ route }: ScreenProps<'HotPickSecondaryScreen'>) {
  const { recommendations, title, isMaintenanceEnabled } = route.params;
  const { getDetails, getImage, getTitle, getDescription, onPress } = useRecommandationItemInfo();
  const paddingBottom = useBottomClearance();
  // Duplicates go first, then items without details, and the limit comes last so that dropped
  // items don't use up places. Of two items with one identifier the first is kept, even if only
  // the second has details. Unique identifiers also matter for the card keys below.
  const items = limitedItems(
    MAX_CARDS,
    uniqBy(recommendations, ({ identifier }) => identifier).filter((item) => getDetails(item).length > 0),
  );
  useHeaderNavigationV2({
    headerTitle: title,
    headerLeftButtonTestID: TEST_IDS.hotPickPage.secondaryScreen.BACK_ICON,
  });

  return (
    <PageContainer hasContentPadding={false} contentContainerStyle={{ paddingBottom }}>
      <View style={styles.cards}>
        {items.map((item, index) => (
          <HotPicksItem
            key={item.identifier}
            image={getImage(item)}
            title={getTitle(item)}
            description={getDescription(item)}
            isFullWidth={index < FULL_WIDTH_CARDS}
            onPress={() => onPress(item, 'homeHotPickViewMore', isMaintenanceEnabled)}
          />
        ))}
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  cards: {
    padding: SPACINGS.c20,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACINGS.c15,
  },
});
