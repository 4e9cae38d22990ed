import { Image } from '@tarvo/platform/image';
import type { ImageProps, ImageSize } from '@tarvo/platform/image/types';
import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native';
import { IMAGES, type ImageKey } from '../assets/images';

export interface PictureProps extends Omit<ImageProps, 'source'> {
  name: ImageKey;
  size?: number;
  width?: DimensionValue;
  height?: DimensionValue;
}

/** What a box that leaves a side open takes from the picture. */
function openSides(box: ViewStyle, natural: ImageSize): ViewStyle | undefined {
  const hasWidth = box.width !== undefined || (box.left !== undefined && box.right !== undefined);
  const hasHeight = box.height !== undefined || (box.top !== undefined && box.bottom !== undefined);
  if (hasWidth && hasHeight) return undefined;
  if (hasWidth || hasHeight) return { aspectRatio: natural.width / natural.height };
  return { width: natural.width, height: natural.height };
}

/** Draws a picture of the image table: whole, and at its own size and proportions unless given others. */
export function Picture({
  name,
  size,
  width = size,
  height = size,
  style,
  resizeMode = 'contain',
  ...props
}: PictureProps) {
  const source = IMAGES[name]();
  const box = { width, height, ...StyleSheet.flatten(style) };
  return <Image {...props} source={source} resizeMode={resizeMode} style={[openSides(box, source), box]} />;
}
