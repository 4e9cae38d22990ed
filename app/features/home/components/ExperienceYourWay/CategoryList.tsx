/*
 * Shows the personas as a row of snapping cards, each with a picture above a caption, and hands
 * the pressed persona to the parent. It keeps no selection of its own.
 */
import type { ContentfulPersona } from '@tarvo/api/records';
import { cardPicture } from '@tarvo/ui/assets/cardPicture';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SnapList } from '@tarvo/ui/molecules/SnapList';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const IDS = TEST_IDS.hotPickPage.experienceYourWay;
/**
 * Feeds the card, its picture and the snap interval, which must agree.
 */
const CARD_WIDTH = 150;

interface CategoryListProps {
  personas: ContentfulPersona[];
  onPersonaSelect(persona: ContentfulPersona): void;
}

/**
 * An empty list renders nothing, so any space to be held open is up to the parent.
 */
export function CategoryList({ personas, onPersonaSelect }: CategoryListProps) {
  if (personas.length === 0) return null;
  // The interval is one card plus one gap. It has to change together with the gap in the row
  // style, or the snap points drift further from the card edges with each card.
  return (
    <SnapList
      data={personas}
      interval={CARD_WIDTH + SPACINGS.c10}
      renderItem={({ item }) => (
        <Touchable
          activeOpacity={0.88}
          onPress={() => onPersonaSelect(item)}
          style={styles.card}
          testID={IDS.getCategoryListPersonaItem(item.id)}
        >
          <ImageWithFallback source={cardPicture(item.image?.url)} width={CARD_WIDTH} height={110} />
          <View style={styles.caption}>
            <Typography variant="small1Bold" numberOfLines={2} style={styles.name}>
              {item.persona}
            </Typography>
          </View>
        </Touchable>
      )}
      contentContainerStyle={styles.row}
      testID={IDS.CATEGORY_LIST}
    />
  );
}

/**
 * Of the card's 160 points the picture takes 110, leaving 50 for the caption, its 4-point yellow
 * border included.
 */
const styles = StyleSheet.create({
  row: { height: 185, gap: SPACINGS.c10, paddingTop: SPACINGS.c04, paddingHorizontal: SPACINGS.c15 },
  card: {
    width: CARD_WIDTH,
    height: 160,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.white,
  },
  caption: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c08,
    borderTopWidth: 4,
    borderTopColor: COLORS.yellow,
  },
  name: { textAlign: 'center' },
});
