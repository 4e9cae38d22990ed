/*
 * Gives a function that plays a light haptic unless the last one played is too recent. Skipped
 * calls do not lengthen the pause.
 */
import { device } from '@tarvo/platform/device';
import { haptics } from '@tarvo/platform/haptics';
import { useRef } from 'react';

const PAUSE_MS = { ios: 50, android: 150 };

export function useDragHaptic() {
  const lastAt = useRef(Number.NEGATIVE_INFINITY);
  return function triggerHaptic() {
    if (performance.now() - lastAt.current < PAUSE_MS[device.os()]) return;
    lastAt.current = performance.now();
    haptics.lightImpact();
  };
}
