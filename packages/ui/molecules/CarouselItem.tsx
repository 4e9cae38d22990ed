/*
 * Draws a white card of fixed width with a picture, a title cut off after two lines and a
 * description of any length. The remaining props go straight to the card view, and the caller's
 * style is laid over the card's own, so it can override the width or the minimum height.
 */
import { StyleSheet } from 'react-native';
import type { ImageKey } from '../assets/images';
import { CardView, type CardViewProps } from '../atoms/CardView';
import { Picture } from '../atoms/Picture';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

export const CAROUSEL_ITEM_WIDTH = 150;

export interface CarouselItemProps extends CardViewProps {
  iconName: ImageKey;
  /**
   * Merged over the icon's margins. Without it, no width or height is given to the picture here.
   */
  iconSize?: { width: number; height: number };
  title?: string;
  description?: string;
}

export function CarouselItem({
  iconName,
  iconSize,
  title,
  description,
  style,
  ...cardProps
}: CarouselItemProps) {
  return (
    <CardView {...cardProps} style={[styles.card, style]}>
      <Picture name={iconName} style={[styles.icon, iconSize]} />
      <Typography variant="header9" numberOfLines={2} style={styles.title}>
        {title}
      </Typography>
      <Typography variant="small1" style={styles.description}>
        {description}
      </Typography>
    </CardView>
  );
}

const styles = StyleSheet.create({
  // A long translation makes the card grow rather than spill out of it.
  card: {
    width: CAROUSEL_ITEM_WIDTH,
    minHeight: 210,
    flexGrow: 1,
    borderRadius: 5,
    backgroundColor: COLORS.white,
  },
  icon: { marginTop: SPACINGS.c05, marginHorizontal: SPACINGS.c05 },
  title: { marginHorizontal: SPACINGS.c10 },
  description: { margin: SPACINGS.c10 },
});
