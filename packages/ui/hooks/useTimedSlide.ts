import { useEffect, useEffectEvent } from 'react';
import {
  cancelAnimation,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

interface TimedSlide {
  /** Where the view comes from and returns to: below its place, or above it when negative. */
  fromOffset: number;
  slideMs?: number;
  holdMs: number;
  onGone: () => void;
}

/** The style of a view that slides and fades in, holds, and leaves the way it came. */
export function useTimedSlide({ fromOffset, slideMs = 200, holdMs, onGone }: TimedSlide) {
  const presence = useSharedValue(0);
  const reportGone = useEffectEvent(onGone);

  useEffect(() => {
    // Reduced motion may skip the slides, but never the time to read.
    presence.set(
      withSequence(
        ReduceMotion.Never,
        withTiming(1, { duration: slideMs, reduceMotion: ReduceMotion.System }),
        withDelay(
          holdMs,
          withTiming(0, { duration: slideMs, reduceMotion: ReduceMotion.System }),
          ReduceMotion.Never,
        ),
      ),
    );
    const timer = setTimeout(() => reportGone(), holdMs + 2 * slideMs);
    return () => {
      clearTimeout(timer);
      cancelAnimation(presence);
    };
  }, [presence, slideMs, holdMs]);

  return useAnimatedStyle(() => ({
    opacity: presence.get(),
    transform: [{ translateY: (1 - presence.get()) * fromOffset }],
  }));
}
