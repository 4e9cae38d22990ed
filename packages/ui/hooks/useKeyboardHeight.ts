import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

/** The keyboard's height twice: for animations, and as a number for layout. */
export function useKeyboardHeight() {
  const animatedHeight = useSharedValue(0);
  const [height, setHeight] = useState(0);

  useEffect(
    () =>
      keyboard.subscribeToHeight((newHeight) => {
        animatedHeight.set(newHeight);
        setHeight(newHeight);
      }),
    [animatedHeight],
  );

  return [animatedHeight, height] as const;
}
