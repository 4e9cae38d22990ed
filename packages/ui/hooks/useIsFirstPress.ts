import { useRef } from 'react';

const DOUBLE_PRESS_MS = 1000;

/**
 * For a button that a press turns into its opposite. The function given is false for a second press so soon that it was
 * meant for the button as it was.
 */
export function useIsFirstPress() {
  const lastPressAt = useRef(-Infinity);
  return () => {
    const now = performance.now();
    if (now - lastPressAt.current < DOUBLE_PRESS_MS) return false;
    lastPressAt.current = now;
    return true;
  };
}
