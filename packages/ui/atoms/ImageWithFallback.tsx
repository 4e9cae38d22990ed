import { useAnotherTry } from '@tarvo/core/device/useAnotherTry';
import { Image } from '@tarvo/platform/image';
import type { ImageSize, ImageSource, ResizeMode } from '@tarvo/platform/image/types';
import { useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { memo } from '../memo';
import { GrayscaleOnConfig } from './GrayscaleOnConfig';
import { LoadingSpinner } from './LoadingSpinner';
import { Picture } from './Picture';

export interface ImageWithFallbackProps {
  source: ImageSource | null | undefined;
  size?: number;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle & { tintColor?: string }>;
  resizeMode?: ResizeMode;
  isShowFallback?: boolean;
  isShowLoading?: boolean;
  /** The number of download attempts in all. */
  retries?: number;
  isMonotoneSwitchEnable?: boolean;
  label?: string;
  testID?: string;
  /** A remote picture has arrived, with its own size when that can be read. */
  onLoad?(size: ImageSize | undefined): void;
}

const NO_PICTURE: ImageSource = {};

/** Keyed by the address, so that a recycled list row does not inherit its last picture's failure or size. */
export const ImageWithFallback = memo(function ImageWithFallback(props: ImageWithFallbackProps) {
  const source = props.source ?? NO_PICTURE;
  return <LoadingImage key={'asset' in source ? 'bundled' : source.uri} {...props} source={source} />;
});

function LoadingImage(props: ImageWithFallbackProps & { source: ImageSource }) {
  const {
    source,
    size,
    width = size,
    height = size,
    resizeMode = 'cover',
    retries = 2,
    label,
    testID,
  } = props;
  const { isShowFallback = true, isShowLoading = false, isMonotoneSwitchEnable } = props;
  const [loaded, setLoaded] = useState<{ size: ImageSize | undefined }>();
  const [failures, setFailures] = useState(0);

  const isBundled = 'asset' in source;
  const isShown = isBundled || loaded !== undefined;
  const isLost = !isBundled && failures >= Math.max(retries, 1);
  const hasFailed = isLost || (!isBundled && !source.uri);
  const { tintColor, ...style } = StyleSheet.flatten(props.style) ?? {};
  const sides = shownSides(style.width ?? width, style.height ?? height, isBundled ? source : loaded?.size);

  useAnotherTry(isLost, () => setFailures(0));

  function show(natural: ImageSize | undefined) {
    setLoaded({ size: natural });
    props.onLoad?.(natural);
  }

  return (
    <View style={[styles.frame, style, sides]} testID={testID}>
      {!isShown && isShowFallback && (
        <Picture
          name="default_carousel_background/carousel_bg"
          resizeMode={resizeMode}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!isShown && !isShowFallback && isShowLoading && !hasFailed && <LoadingSpinner />}
      {!hasFailed && (
        <GrayscaleOnConfig isMonotoneSwitchEnable={isMonotoneSwitchEnable} style={StyleSheet.absoluteFill}>
          <Image
            key={failures}
            source={source}
            resizeMode={resizeMode}
            tint={tintColor}
            label={label}
            style={[StyleSheet.absoluteFill, !isShown && styles.unseen]}
            onLoad={isBundled ? undefined : show}
            onError={isBundled ? undefined : () => setFailures(failures + 1)}
          />
        </GrayscaleOnConfig>
      )}
    </View>
  );
}

type Side = DimensionValue | undefined;

/** A side that is not given follows from the other, once the picture's proportions are known. */
function shownSides(width: Side, height: Side, natural: ImageSize | undefined) {
  if (!natural) return { width, height };
  const ratio = natural.width / natural.height;
  return {
    width: width ?? (typeof height === 'number' ? height * ratio : undefined),
    height: height ?? (typeof width === 'number' ? width / ratio : undefined),
  };
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  // A phone starts no download for a view without an area, and a side may wait for the picture's proportions.
  unseen: { opacity: 0, minWidth: 1, minHeight: 1 },
});
