import { useEffect } from 'react';
import { clamp, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

const HEADER_HEIGHT = 150;

/**
 * Scrolling down slides the header away, and any scroll up brings it back, without a render.
 * `shownList` names the list under the header, and is false while there is none.
 */
export function useSlidingHeader(shownList: string | boolean, headerHeight = HEADER_HEIGHT) {
  const lastOffset = useSharedValue(0);
  const shift = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset: { y } }) => {
    shift.set(y <= 0 ? 0 : clamp(shift.get() - (y - lastOffset.get()), -headerHeight, 0));
    lastOffset.set(y);
  });

  // Once a list has gone, no scroll of it will bring the header back.
  useEffect(() => {
    if (shownList === false) return;
    return () => {
      shift.set(0);
      lastOffset.set(0);
    };
  }, [shownList, shift, lastOffset]);

  return [useAnimatedStyle(() => ({ transform: [{ translateY: shift.get() }] })), onScroll] as const;
}
