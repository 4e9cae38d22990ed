/*
 * Lets a horizontal pan drag a row of full-width tab pages and settles it on one of them. The
 * row's offset lives in a shared value: the pan moves it with the finger, the end of the pan
 * springs it to the chosen page, and an effect brings it along when the active tab or the window
 * width changes. The caller owns the active index and hears of a swipe through `onTabChange`.
 */
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FLING_VELOCITY = 200;
const SWIPE_PER_WIDTH = 0.15;
const CLOSE_ENOUGH = 10;
// With the library's heavier default mass the row would swing far past its page.
const SPRING = { damping: 20, stiffness: 100, mass: 1, overshootClamping: false };

/** Which way a finished swipe turns the pages: 1 is to the next tab. A fling decides, whatever the distance. */
export function swipeDirection(velocityX: number, translationX: number, width: number) {
  'worklet';
  // The row follows the finger, so moving left reveals the next tab: a velocity of -500 gives 1.
  if (Math.abs(velocityX) > FLING_VELOCITY) return -Math.sign(velocityX);
  // On a width of 400 a slow drag has to pass 60: -80 gives 1, while -50 gives 0.
  return Math.abs(translationX) > SWIPE_PER_WIDTH * width ? -Math.sign(translationX) : 0;
}

interface Options {
  activeTabIndex: number;
  totalTabs: number;
  onTabChange(index: number): void;
}

export function useTravelDocumentTabSwipeGesture({ activeTabIndex, totalTabs, onTabChange }: Options) {
  const { width } = useWindowDimensions();
  const screenWidthSV = useSharedValue(width);
  const translateX = useSharedValue(0);

  useEffect(() => {
    screenWidthSV.set(width);
    const target = -activeTabIndex * width;
    if (Math.abs(translateX.get() - target) > CLOSE_ENOUGH) translateX.set(withSpring(target, SPRING));
  }, [activeTabIndex, width, screenWidthSV, translateX]);

  const panGesture = Gesture.Pan()
    .activeOffsetX([-15, 15])
    .failOffsetY([-50, 50])
    .onUpdate(({ translationX }) => {
      'worklet';
      const page = screenWidthSV.get();
      // The clamp stops the drag at the first and last page: three tabs of 400 keep the offset
      // between -800 and 0.
      translateX.set(Math.min(0, Math.max(-(totalTabs - 1) * page, -activeTabIndex * page + translationX)));
    })
    .onEnd(({ velocityX, translationX }) => {
      'worklet';
      const page = screenWidthSV.get();
      const target = Math.min(
        totalTabs - 1,
        Math.max(0, activeTabIndex + swipeDirection(velocityX, translationX, page)),
      );
      // `onTabChange` is ordinary JavaScript of the caller, which a worklet on the UI thread can't
      // call directly.
      if (target !== activeTabIndex) scheduleOnRN(onTabChange, target);
      translateX.set(withSpring(-target * page, { ...SPRING, velocity: velocityX }));
    });

  const animatedStyle = useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] }));

  return { panGesture, animatedStyle };
}
