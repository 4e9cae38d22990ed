/*
 * Draws one card as a pressable tile, with its picture above a centred title of at most two lines.
 * The tile works out its own width from the window, and the wrapping container in CardSection
 * relies on two of them fitting side by side.
 */
import type { ContentfulCardItem } from '@tarvo/api/records';
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { Typography } from '../../atoms/Typography';
import { useContentfulQuickLinkItem } from '../../hooks/useContentfulQuickLinkItem';
import { COLORS } from '../../tokens/colors';
import { shadow } from '../../tokens/shadow';
import { SPACINGS } from '../../tokens/spacings';

export function CardSectionTileItem({ title, image, link }: ContentfulCardItem) {
  const { onPress } = useContentfulQuickLinkItem();
  // Half the window less a fixed part for margins: at 390 points, 195 less `SPACINGS.c30`. A
  // change of window size gives a new width.
  const width = useWindowDimensions().width / 2 - SPACINGS.c30;

  // `pressed` comes last in the list, so that its gray wins over the tile's white.
  return (
    <Pressable
      role="button"
      style={({ pressed }) => [styles.tile, { width }, pressed && styles.pressed]}
      onPress={() => onPress(link)}
    >
      {image && (
        <ImageWithFallback source={{ uri: normalizeImageURL(image.url) }} size={60} isShowFallback={false} />
      )}
      <Typography variant="button1" numberOfLines={2} style={styles.title}>
        {title}
      </Typography>
    </Pressable>
  );
}

/**
 * The height is a minimum: a tile without a picture keeps it, and a taller title can exceed it.
 */
const styles = StyleSheet.create({
  tile: {
    minHeight: 114,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c05,
    padding: SPACINGS.c10,
    borderRadius: 6,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [1, 0], opacity: 0.18 }),
  },
  pressed: { backgroundColor: COLORS.lightGray },
  title: { textAlign: 'center' },
});
