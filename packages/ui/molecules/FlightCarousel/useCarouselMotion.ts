import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';

export const DOT_SIZE = 5;
export const DOT_PITCH = 15;
const PILL_WIDTH = DOT_PITCH + DOT_SIZE;
const HALF_STEP_MS = 250;

const move = (target: number) => withTiming(target, { duration: HALF_STEP_MS });

/**
 * Steps through the slides while the screen is in front. The pill first stretches over both places, then lets go of the
 * old one.
 */
export function useCarouselMotion(count: number, intervalMs: number) {
  const [slide, setSlide] = useState(0);
  const position = useSharedValue(0);
  const pillWidth = useSharedValue(PILL_WIDTH);
  const pillOffset = useSharedValue(0);
  const isInFront = useIsFocused();

  useEffect(() => {
    if (!isInFront || (count < 2 && slide === 0)) return;

    function advance() {
      const next = slide + 1 < count ? slide + 1 : 0;
      const stretched = PILL_WIDTH + DOT_PITCH * Math.abs(next - slide);
      pillWidth.set(withSequence(move(stretched), move(PILL_WIDTH)));
      pillOffset.set(next === 0 ? move(0) : withDelay(HALF_STEP_MS, move(DOT_PITCH * next)));
      position.set(withDelay(HALF_STEP_MS, move(next)));
      timer = setTimeout(() => setSlide(next), 2 * HALF_STEP_MS);
    }
    // A code share that was dropped must not leave the window empty.
    let timer = setTimeout(advance, slide < count ? intervalMs : 0);
    return () => clearTimeout(timer);
  }, [isInFront, slide, count, intervalMs, position, pillWidth, pillOffset]);

  return { slide, position, pillWidth, pillOffset };
}
