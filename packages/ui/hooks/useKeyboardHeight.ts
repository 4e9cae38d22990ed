import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { softAvoidManager } from '../keyboard/softAvoidManager';

/**
 * How much of the screen the keyboard covers: nothing while the whole app shrinks above it.
 * Given twice, for animations and as a number for layout.
 */
export function useKeyboardHeight() {
  const animatedHeight = useSharedValue(0);
  const [height, setHeight] = useState(0);

  useEffect(
    () =>
      keyboard.subscribeToHeight((keyboardHeight) => {
        const covered = softAvoidManager.isEnabled() ? 0 : keyboardHeight;
        animatedHeight.set(covered);
        setHeight(covered);
      }),
    [animatedHeight],
  );

  return [animatedHeight, height] as const;
}
