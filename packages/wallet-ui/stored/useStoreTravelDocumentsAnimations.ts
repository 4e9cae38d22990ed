/*
 * Keeps three shared values that start at 0 and spring to their targets after mounting; the
 * returned styles read them, so the movement needs no React render.
 */
import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withSpring } from 'react-native-reanimated';

const spring = (target: number, damping: number, stiffness: number) =>
  withSpring(target, { damping, stiffness, mass: 1, overshootClamping: false });

/** Fades the view in, and pops the check mark in with a wobble. */
export function useStoreTravelDocumentsAnimations() {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  const rotate = useSharedValue(0);

  useEffect(() => {
    opacity.set(spring(1, 15, 150));
    scale.set(spring(1, 10, 100));
    // Swings to -10 degrees and then back to 0; the second spring waits for the first, so the mark
    // ends upright.
    rotate.set(withSequence(spring(-10, 10, 200), spring(0, 10, 200)));
  }, [opacity, scale, rotate]);

  return {
    animatedCheckStyle: useAnimatedStyle(() => ({
      transform: [{ scale: scale.get() }, { rotate: `${rotate.get()}deg` }],
    })),
    animatedContainerStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
  };
}
