import { type LayoutChangeEvent, Platform, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Taller than any content, whose height is not known before it has been drawn. */
const UNLIMITED = 10_000;

/**
 * Folds a frame between nothing and the height of its content, on the UI thread. What is open when it first shows
 * unfolds, unless it is to stand there at once.
 */
export function useFold(isOpen: boolean, duration: number, standsAtOnce = false) {
  const contentHeight = useSharedValue(isOpen && standsAtOnce ? UNLIMITED : 0);
  const frameStyle = useAnimatedStyle(() => ({
    maxHeight: withTiming(isOpen ? contentHeight.get() : 0, { duration }),
    opacity: withTiming(isOpen ? 1 : 0, { duration }),
  }));

  return {
    frameStyle: [styles.frame, frameStyle],
    onContentLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // A browser measures a covered screen as empty, and would unfold everything again on the way back.
      if (layout.height > 0) contentHeight.set(layout.height);
    },
  };
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    // A phone gives a text no more height than the frame leaves it, unless the frame may scroll. A browser would also
    // draw scroll bars.
    overflow: Platform.select({ web: 'hidden', default: 'scroll' }),
  },
});
