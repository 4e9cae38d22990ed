import { useMemo, useState } from 'react';
import { useLatest } from '../storage/useLatest';
import type { Navigation } from './routes';
import { useTypedNavigation } from './useTypedNavigation';

function throttle(current: () => Navigation, method: 'navigate' | 'dispatch', wait: number) {
  let lastRunAt = Number.NEGATIVE_INFINITY;
  return (...args: unknown[]) => {
    const now = performance.now();
    if (now - lastRunAt < wait) return;
    lastRunAt = now;
    Reflect.apply(current()[method], current(), args);
  };
}

/** The screen's navigation, on which a double tap opens a screen only once. Dropped calls never run later. */
export function useThrottledNavigation(wait = 1000): Navigation {
  const navigation = useTypedNavigation();
  const latest = useLatest(navigation);
  const [throttled] = useState(() => ({
    navigate: throttle(() => latest.current, 'navigate', wait),
    dispatch: throttle(() => latest.current, 'dispatch', wait),
  }));
  return useMemo(() => ({ ...navigation, ...throttled }), [navigation, throttled]);
}
