/*
 * Draws one card as a full-width row: a small picture, then a title with an optional body. A press
 * hands the card's `link` to the quick link hook, which is where the action is decided; nothing
 * here looks into the link.
 */
import type { ContentfulCardItem } from '@tarvo/api/records';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { StyleSheet, View } from 'react-native';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { Touchable } from '../../atoms/Touchable';
import { Typography } from '../../atoms/Typography';
import { useContentfulQuickLinkItem } from '../../hooks/useContentfulQuickLinkItem';
import { COLORS } from '../../tokens/colors';
import { shadow } from '../../tokens/shadow';
import { SPACINGS } from '../../tokens/spacings';

export function CardSectionItem({
  title,
  body,
  image,
  link,
  testID,
}: ContentfulCardItem & { testID?: string }) {
  const { onPress } = useContentfulQuickLinkItem();

  // Without an image the picture is left out altogether, so the texts begin at the card's padding.
  // `isShowFallback` is off for the picture.
  return (
    <Touchable testID={testID} style={styles.card} onPress={() => onPress(link)}>
      {image && (
        <ImageWithFallback source={{ uri: normalizeImageURL(image.url) }} size={40} isShowFallback={false} />
      )}
      <View style={styles.texts}>
        <Typography variant="header9">{title}</Typography>
        {Boolean(body) && <Typography variant="small1">{body}</Typography>}
      </View>
    </Touchable>
  );
}

/**
 * `flex: 1` gives the texts the width left by the picture, so that long ones wrap within the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c15,
    padding: SPACINGS.c15,
    borderRadius: 8,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [1, 0], opacity: 0.18 }),
  },
  texts: { flex: 1, gap: SPACINGS.c04 },
});
