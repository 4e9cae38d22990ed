import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type EasingFunction,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

const SOFT = Easing.inOut(Easing.quad);

interface Motion {
  from: number;
  to: number;
  duration: number;
  easing?: EasingFunction;
  /** Goes back the way it came, instead of starting anew. */
  isSwinging?: boolean;
  /** The rest before each way. */
  pauseMs?: number;
}

/** A value that moves for as long as its screen is in front. A phone would also move what nobody sees. */
export function useEndlessMotion({
  from,
  to,
  duration,
  easing = SOFT,
  isSwinging = false,
  pauseMs = 0,
}: Motion) {
  const value = useSharedValue(from);
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isInFront || from === to) return;
    const moveTo = (target: number) => withDelay(pauseMs, withTiming(target, { duration, easing }));
    value.set(withRepeat(isSwinging ? withSequence(moveTo(to), moveTo(from)) : moveTo(to), -1));
    return () => {
      cancelAnimation(value);
      value.set(from);
    };
  }, [value, isInFront, from, to, duration, easing, isSwinging, pauseMs]);
  return value;
}
