import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** Folds a frame between nothing and the height of its content, on the UI thread. */
export function useFold(isOpen: boolean, duration: number) {
  const contentHeight = useSharedValue(0);
  const frameStyle = useAnimatedStyle(() => ({
    height: withTiming(isOpen ? contentHeight.get() : 0, { duration }),
    opacity: withTiming(isOpen ? 1 : 0, { duration }),
  }));

  return {
    frameStyle: [styles.frame, frameStyle],
    contentStyle: styles.content,
    onContentLayout: ({ nativeEvent }: LayoutChangeEvent) => contentHeight.set(nativeEvent.layout.height),
  };
}

const styles = StyleSheet.create({
  frame: { width: '100%', overflow: 'hidden' },
  // Out of the flow, so that it keeps its natural height whatever the frame's.
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
