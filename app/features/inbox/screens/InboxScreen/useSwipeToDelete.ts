/*
 * Lets a row be dragged left to uncover an action, or further to delete it. One shared value holds
 * the offset being drawn, another the resting offset from which the next drag starts; neither goes
 * above zero. On release the row slides out and reports the deletion, or settles open or closed,
 * depending on the widths that the layout callbacks have measured.
 */
import { useLayoutEffect } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const SWIPE_FRICTION = 2;
const SLOP = 10;
const SLIDE = { duration: 300 };
const MIN_ACTION_AREA_WIDTH = 200;

/** `rowKey` names the message that the row shows; the list recycles rows, and each message starts closed. */
export function useSwipeToDelete(rowKey: string, isEnabled: boolean, onDelete: () => void) {
  const swipeTranslateX = useSharedValue(0);
  const currentTranslateX = useSharedValue(0);
  const rowWidth = useSharedValue(0);
  const actionWidth = useSharedValue(0);
  const wasDragged = useSharedValue(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another key is another message
  useLayoutEffect(() => {
    swipeTranslateX.set(0);
    currentTranslateX.set(0);
  }, [rowKey]);

  // Ten points of vertical movement fail the pan and leave the touch to the scrolling list; ten
  // horizontal points start it.
  const gesture = Gesture.Pan()
    .activeOffsetX([-SLOP, SLOP])
    .failOffsetY([-SLOP, SLOP])
    .onBegin(() => wasDragged.set(false))
    .onStart(() => wasDragged.set(true))
    .onUpdate(({ translationX }) => {
      // Friction halves the movement: from the closed position, a finger moved 120 to the left
      // gives -60. Offsets to the right of closed are ignored.
      const candidate = currentTranslateX.get() + translationX / SWIPE_FRICTION;
      if (isEnabled && candidate < 0) swipeTranslateX.set(candidate);
    })
    .onFinalize(() => {
      const offset = swipeTranslateX.get();
      // With a row 360 wide and an action 80 wide, -190 deletes, -50 settles at -80 and -30
      // returns to 0.
      if (offset < -rowWidth.get() / 2) {
        swipeTranslateX.set(
          withTiming(-rowWidth.get(), SLIDE, (isFinished) => {
            // This callback runs on the UI thread, so onDelete has to be scheduled on the React
            // Native one. An interrupted slide deletes nothing.
            if (isFinished) scheduleOnRN(onDelete);
          }),
        );
        return;
      }
      currentTranslateX.set(offset < -actionWidth.get() / 2 ? -actionWidth.get() : 0);
      swipeTranslateX.set(withTiming(currentTranslateX.get(), SLIDE));
    });

  return {
    gesture,
    rowStyle: useAnimatedStyle(() => ({ transform: [{ translateX: swipeTranslateX.get() }] })),
    actionAreaStyle: useAnimatedStyle(() => ({
      width: Math.max(MIN_ACTION_AREA_WIDTH, -swipeTranslateX.get()),
    })),
    onRowLayout: ({ nativeEvent }: LayoutChangeEvent) => rowWidth.set(nativeEvent.layout.width),
    onActionLayout: ({ nativeEvent }: LayoutChangeEvent) => actionWidth.set(nativeEvent.layout.width),
    /** A mouse drag also ends in a click. */
    isEndOfDrag: () => wasDragged.get(),
  };
}
