import type { ImageSize } from '@tarvo/platform/image/types';
import { type DimensionValue, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export interface BoxProps {
  size?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** The style of a piece of artwork: what the caller leaves open follows from its own size and proportions. */
export function naturalBox(
  natural: ImageSize,
  { size, width = size, height = size, style }: BoxProps,
): ViewStyle {
  const box = { width, height, ...StyleSheet.flatten(style) };
  const hasWidth = box.width !== undefined || (box.left !== undefined && box.right !== undefined);
  const hasHeight = box.height !== undefined || (box.top !== undefined && box.bottom !== undefined);
  if (hasWidth && hasHeight) return box;
  if (hasWidth || hasHeight) return { aspectRatio: natural.width / natural.height, ...box };
  return { ...box, width: natural.width, height: natural.height };
}
