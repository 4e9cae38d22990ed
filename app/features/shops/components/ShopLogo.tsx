/*
 * Shows a brand's logo from the airport's site and reshapes its box once the image has loaded and
 * its size is known.
 */
import { onAirportSite } from '@tarvo/core/domains/content/airportUrl';
import type { ImageSize } from '@tarvo/platform/image/types';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/** Its box takes the logo's proportions, within a square. */
export function ShopLogo({ path, side }: { path?: string; side: number }) {
  // Width over height; 1 gives a full square until the image loads. With a side of 90, a 200 by
  // 100 logo has ratio 2 and gets 90 by 45, and a 100 by 200 logo gets 45 by 90.
  const [ratio, setRatio] = useState(1);

  function fit(size: ImageSize | undefined) {
    // A zero side would make the ratio 0, infinite or NaN, so the earlier one is kept.
    if (size && size.width > 0 && size.height > 0) setRatio(size.width / size.height);
    else console.warn('Failed to get image size');
  }

  return (
    <ImageWithFallback
      source={{ uri: path && onAirportSite(path) }}
      width={side * Math.min(ratio, 1)}
      height={side / Math.max(ratio, 1)}
      resizeMode="contain"
      onLoad={fit}
      style={styles.box}
    />
  );
}

const styles = StyleSheet.create({
  box: { borderTopLeftRadius: 6, borderBottomLeftRadius: 6, backgroundColor: COLORS.lightGray },
});
