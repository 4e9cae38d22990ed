import { useRef } from 'react';

const DOUBLE_PRESS_MS = 1000;

/**
 * Tells, at each press, whether it counts: one that follows so soon was meant for the button as it was before, which
 * may have turned into its opposite.
 */
export function useIsFirstPress(lockMs = DOUBLE_PRESS_MS) {
  const lastPressAt = useRef(-Infinity);
  return () => {
    const now = performance.now();
    if (now - lastPressAt.current < lockMs) return false;
    lastPressAt.current = now;
    return true;
  };
}
