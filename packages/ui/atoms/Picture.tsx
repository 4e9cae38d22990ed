import { Image } from '@tarvo/platform/image';
import type { ImageProps } from '@tarvo/platform/image/types';
import { IMAGES, type ImageKey } from '../assets/images';
import { type BoxProps, naturalBox } from '../assets/naturalBox';

export interface PictureProps extends Omit<ImageProps, 'source'>, BoxProps {
  name: ImageKey;
}

/** Draws a picture of the image table: whole, and at its own size and proportions unless given others. */
export function Picture({
  name,
  size,
  width,
  height,
  style,
  resizeMode = 'contain',
  ...props
}: PictureProps) {
  const source = IMAGES[name]();
  const box = naturalBox(source, { size, width, height, style });
  return <Image {...props} source={source} resizeMode={resizeMode} style={box} />;
}
