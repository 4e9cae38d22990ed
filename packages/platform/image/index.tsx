/*
 * Draws pictures through expo-image inside a clipping frame, and turns children grey. The caller's
 * style applies to the frame, and the picture is stretched over it absolutely. The source is
 * looked at twice on the way: for the address to load, and for whether the picture may be cached
 * on disk.
 */
import { Image as ExpoImage } from 'expo-image';
import { Platform, StyleSheet, View } from 'react-native';
import { reachableAddress } from './reachableAddress';
import type { GrayscaleComponent, ImageComponent, ImageSource } from './types';

/**
 * expo-image knows no "stretch"; its name for filling both sides without keeping the proportions
 * is "fill".
 */
const CONTENT_FITS = { cover: 'cover', contain: 'contain', stretch: 'fill' } as const;

function nativeSource(source: ImageSource) {
  if ('asset' in source) return source.asset;
  // A missing address becomes null rather than a `uri` with nothing in it.
  return source.uri ? { uri: reachableAddress(source.uri) } : null;
}

/** Such a picture may be a passport photo, which must not end up in the cache on disk. */
const isInline = (source: ImageSource) => 'uri' in source && source.uri?.startsWith('data:');

export const Image: ImageComponent = (props) => {
  const { source, style, resizeMode = 'cover', tint, blurRadius, label, testID, onLoad, onError } = props;
  return (
    <View style={[styles.frame, style]} testID={testID}>
      <ExpoImage
        source={nativeSource(source)}
        style={StyleSheet.absoluteFill}
        contentFit={CONTENT_FITS[resizeMode]}
        tintColor={tint}
        blurRadius={blurRadius}
        cachePolicy={isInline(source) ? 'none' : 'memory-disk'}
        accessible={Boolean(label)}
        accessibilityLabel={label}
        onLoad={({ source: { width, height } }) => onLoad?.(width && height ? { width, height } : undefined)}
        onError={() => onError?.()}
      />
    </View>
  );
};

/** iOS has no grayscale filter for views, so there a grey layer blends the saturation away. */
export const Grayscale: GrayscaleComponent = ({ style, children }) =>
  Platform.OS === 'ios' ? (
    <View style={style}>
      {children}
      <View style={[StyleSheet.absoluteFill, styles.desaturator]} />
    </View>
  ) : (
    <View style={[styles.filtered, style]}>{children}</View>
  );

/**
 * Grey has no saturation of its own, so the "saturation" blend takes that from the layer and
 * leaves the brightness of the children beneath. The layer lies over them, hence it must let
 * touches through.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  filtered: { filter: 'grayscale(1)' },
  desaturator: { backgroundColor: 'gray', mixBlendMode: 'saturation', pointerEvents: 'none' },
});
