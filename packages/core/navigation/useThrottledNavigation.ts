import { useFocusEffect } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { useLatest } from '../storage/useLatest';
import type { Navigation } from './routes';
import { useTypedNavigation } from './useTypedNavigation';

function createThrottledMoves(current: () => Navigation, wait: number) {
  const lastRunAt = new Map<string, number>();
  const throttle =
    (method: 'navigate' | 'dispatch') =>
    (...args: unknown[]) => {
      const now = performance.now();
      if (now - (lastRunAt.get(method) ?? Number.NEGATIVE_INFINITY) < wait) return;
      lastRunAt.set(method, now);
      Reflect.apply(current()[method], current(), args);
    };
  return {
    moves: { navigate: throttle('navigate'), dispatch: throttle('dispatch') },
    startAfresh: () => lastRunAt.clear(),
  };
}

/**
 * The screen's navigation, on which a double tap opens a screen only once. Dropped calls never run later. Who has come
 * back from the opened screen is heard at once.
 */
export function useThrottledNavigation(wait = 1000): Navigation {
  const navigation = useTypedNavigation();
  const latest = useLatest(navigation);
  const [{ moves, startAfresh }] = useState(() => createThrottledMoves(() => latest.current, wait));
  useFocusEffect(startAfresh);
  return useMemo(() => ({ ...navigation, ...moves }), [navigation, moves]);
}
