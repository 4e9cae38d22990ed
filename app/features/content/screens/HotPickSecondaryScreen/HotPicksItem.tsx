/*
 * Draws one recommendation card: an image on top and the title and description under a coloured
 * line. The isFullWidth flag sets the card's width, the image height and how far the title may
 * run.
 */
import type { ImageSource } from '@tarvo/platform/image/types';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { ShadowView } from '@tarvo/ui/atoms/ShadowView';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface HotPicksItemProps {
  image: { source: ImageSource; isLogoFallback: boolean };
  title: string;
  description: string;
  isFullWidth: boolean;
  onPress(): void;
}

export function HotPicksItem({ image, title, description, isFullWidth, onPress }: HotPicksItemProps) {
  // The image height follows the window: at 800 high it is 160 on a full-width card and 80 on a
  // half-width one. It is worked out again when the window size changes.
  const height = useWindowDimensions().height * (isFullWidth ? 0.2 : 0.1);

  return (
    <ShadowView opacity={0.12} style={[styles.card, isFullWidth ? styles.full : styles.half]}>
      <Touchable style={styles.content} onPress={onPress}>
        <ImageWithFallback
          source={image.source}
          height={height}
          resizeMode={image.isLogoFallback ? 'contain' : 'cover'}
          style={styles.full}
        />
        <View style={styles.texts}>
          <Typography variant="small4" numberOfLines={isFullWidth ? undefined : 1}>
            {title}
          </Typography>
          <Typography variant="small1">{description}</Typography>
        </View>
      </Touchable>
    </ShadowView>
  );
}

/**
 * A half card takes 48% plus 1% on each side, which makes 50%, so two fill a row exactly. The
 * content's radius of 7 is the card's 8 less its border of 1, which keeps the clipped image inside
 * the rounded border.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, borderWidth: 1, borderColor: COLORS.lightGray, backgroundColor: COLORS.white },
  full: { width: '100%' },
  half: { width: '48%', marginHorizontal: '1%' },
  content: { flexGrow: 1, borderRadius: 7, overflow: 'hidden' },
  texts: { padding: SPACINGS.c10, gap: SPACINGS.c04, borderTopWidth: 4, borderTopColor: COLORS.yellow },
});
