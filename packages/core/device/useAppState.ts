/*
 * Follows the app between foreground and background, as a value that renders again and as
 * callbacks. The callbacks share one subscription hook, which remembers the last state so that it
 * can tell a change from a repeat.
 */
import { appState } from '@tarvo/platform/appState';
import type { AppActivity } from '@tarvo/platform/appState/types';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

export function useAppState() {
  return useSyncExternalStore(appState.subscribe, appState.current);
}

export function useOnAppStateChange(callback: (state: AppActivity, previous: AppActivity) => void) {
  // The subscription is made once at mount; this lets it run the callback of the latest render.
  const onChange = useEffectEvent(callback);

  useEffect(() => {
    let current = appState.current();
    return appState.subscribe((state) => {
      const previous = current;
      current = state;
      // A repeated "active" is dropped, so nobody is called twice for one return.
      if (state !== previous) onChange(state, previous);
    });
  }, []);
}

/** Calls back each time the app becomes active again, but not at mount. */
export function useOnForeground(callback: () => void) {
  useOnAppStateChange((state) => {
    if (state === 'active') callback();
  });
}
