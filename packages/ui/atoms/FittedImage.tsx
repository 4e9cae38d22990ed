/*
 * Shows a remote picture whose size is unknown until it loads. Until then a 16:9 box at full width
 * holds its place; `onLoad` then stores the real size, and the frame and picture are laid out
 * again from it.
 */
import type { ImageSize } from '@tarvo/platform/image/types';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ImageWithFallback } from './ImageWithFallback';

const UNTIL_LOADED = { width: '100%', aspectRatio: 16 / 9 } as const;

export interface FittedImageProps {
  uri: string;
  /** What the picture shows, for screen readers. */
  alt?: string;
  isShowFallback?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A picture within a text: at its own size, scaled down to the width that there is. */
export function FittedImage({ uri, alt, isShowFallback, style }: FittedImageProps) {
  // The size is kept with its address, so after a change of `uri` the old size is ignored at once.
  const [loaded, setLoaded] = useState<{ uri: string; size?: ImageSize }>();
  const size = loaded?.uri === uri ? loaded.size : undefined;
  const { width, aspectRatio } = size
    ? { width: size.width, aspectRatio: size.width / size.height }
    : UNTIL_LOADED;
  // A height from the caller replaces the ratio. Otherwise a picture of 800 by 400 in a space 300
  // wide becomes 300 by 150.
  const hasHeight = StyleSheet.flatten(style)?.height !== undefined;

  return (
    <View style={[styles.frame, { width }, style]}>
      <ImageWithFallback
        source={{ uri }}
        label={alt}
        resizeMode={size ? 'contain' : 'cover'}
        isShowFallback={isShowFallback}
        onLoad={(loadedSize) => setLoaded({ uri, size: loadedSize })}
        style={[styles.picture, hasHeight ? styles.fullHeight : { aspectRatio }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { maxWidth: '100%' },
  picture: { width: '100%' },
  fullHeight: { height: '100%' },
});
