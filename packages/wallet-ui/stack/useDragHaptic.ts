import { device } from '@tarvo/platform/device';
import { haptics } from '@tarvo/platform/haptics';
import { useRef } from 'react';

const PAUSE_MS = { ios: 50, android: 150 };

export function useDragHaptic() {
  const lastAt = useRef(0);
  return function triggerHaptic() {
    if (Date.now() - lastAt.current < PAUSE_MS[device.os()]) return;
    lastAt.current = Date.now();
    haptics.lightImpact();
  };
}
