import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Runs at every gain of focus, and at no other time. The signal tells when that focus is lost. It listens to the
 * navigator, since a covered screen is frozen and would not be drawn again to learn of the loss.
 */
export function useWhileFocused(onFocus: (signal: AbortSignal) => unknown) {
  const latest = useRef(onFocus);
  useEffect(() => {
    latest.current = onFocus;
  });

  useFocusEffect(
    useCallback(() => {
      const focus = new AbortController();
      latest.current(focus.signal);
      return () => focus.abort();
    }, []),
  );
}
