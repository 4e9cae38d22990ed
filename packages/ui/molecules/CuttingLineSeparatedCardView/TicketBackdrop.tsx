/*
 * Paints three white blocks under one another, as tall as the measured parts of the ticket, and
 * spreads a picture over them. It is decoration only and hidden from screen readers.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageKey } from '../../assets/images';
import { Picture } from '../../atoms/Picture';
import { COLORS } from '../../tokens/colors';
import { CUTTING_LINE_IMAGE_WIDTH } from '../CuttingLineDivider';
import { corners, FIXED_CORNER_RADIUS } from './corners';

interface TicketBackdropProps {
  /**
   * Must match the parts in front, or the inset middle block would not line up with the notches.
   */
  heights: { header: number; cuttingLine: number; footer: number };
  image: ImageKey;
  imageStyle?: StyleProp<ViewStyle>;
}

/** The ticket's white shape with a picture on it, seen through the transparent card in front. */
export function TicketBackdrop({ heights, image, imageStyle }: TicketBackdropProps) {
  return (
    <View aria-hidden style={styles.layer}>
      <View style={[styles.block, corners(FIXED_CORNER_RADIUS, 0), { height: heights.header }]} />
      <View style={[styles.block, styles.betweenNotches, { height: heights.cuttingLine }]} />
      <View style={[styles.block, corners(0, FIXED_CORNER_RADIUS), { height: heights.footer }]} />
      <Picture name={image} style={[styles.image, imageStyle]} />
    </View>
  );
}

/**
 * The layer has no height of its own: blocks of 200, 12 and 80 make it 292, and the picture fills
 * that. Being absolute, it adds nothing to the ticket's size. The middle block starts half a
 * hairline under the first notch.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, overflow: 'hidden' },
  block: { backgroundColor: COLORS.white },
  betweenNotches: {
    marginStart: CUTTING_LINE_IMAGE_WIDTH - StyleSheet.hairlineWidth / 2,
    marginEnd: CUTTING_LINE_IMAGE_WIDTH,
  },
  image: { position: 'absolute', width: '100%', height: '100%' },
});
