/*
 * Shows an image with a fallback, 250 wide and high by default, and makes it a button only when
 * there is a press handler.
 */
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { ImageWithFallback } from './ImageWithFallback';

interface KivImageProps
  extends Pick<
    ComponentProps<typeof ImageWithFallback>,
    'source' | 'size' | 'width' | 'height' | 'style' | 'resizeMode'
  > {
  /** Without it, a touch goes to the enclosing control. */
  onPress?(): void;
  'aria-label'?: string;
}

/**
 * The label belongs to the button and is not used without one. A given width or height replaces
 * size for its own side.
 */
export function KivImage({ size = 250, onPress, 'aria-label': label, ...imageProps }: KivImageProps) {
  const image = <ImageWithFallback size={size} {...imageProps} />;
  return onPress ? (
    <Pressable role="button" aria-label={label} onPress={onPress}>
      {image}
    </Pressable>
  ) : (
    image
  );
}
