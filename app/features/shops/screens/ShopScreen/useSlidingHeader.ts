import { useEffect } from 'react';
import { clamp, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

const HEADER_HEIGHT = 150;

/** Scrolling down slides the header away, and any scroll up brings it back, without a render. */
export function useSlidingHeader(hasList: boolean) {
  const lastOffset = useSharedValue(0);
  const shift = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    shift.set(y <= 0 ? 0 : clamp(shift.get() - (y - lastOffset.get()), -HEADER_HEIGHT, 0));
    lastOffset.set(y);
  });

  // With nothing to scroll, nothing else would bring the header back.
  useEffect(() => {
    if (hasList) return;
    shift.set(0);
    lastOffset.set(0);
  }, [hasList, shift, lastOffset]);

  return [useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] })), onScroll] as const;
}
