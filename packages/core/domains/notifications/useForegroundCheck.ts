import { useRef } from 'react';
import { useOnAppStateChange } from '../../device/useAppState';
import { debug } from './debug';

const GUARD_MS = 2000;

/** A system prompt makes the app inactive and active again in quick succession; one check serves. */
export function useForegroundCheck(check: () => Promise<void>) {
  const guardedUntil = useRef(0);

  useOnAppStateChange((state) => {
    if (state === 'background') {
      debug('App went to background');
      guardedUntil.current = 0;
    } else if (state === 'active') {
      debug('App came to foreground, checking for pending notifications');
      if (performance.now() < guardedUntil.current) return;
      guardedUntil.current = performance.now() + GUARD_MS;
      void check();
    }
  });
}
