import { useCallback, useEffect, useRef } from 'react';

/** Calls back every period, counting afresh whenever the callback or the period changes. */
export function useInterval(callback: () => void, periodMs: number) {
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);
  const latest = useRef(callback);

  // Both keep their identity, so that callers can use them in effects.
  const clear = useCallback(() => clearInterval(timer.current), []);
  const restart = useCallback(() => {
    clear();
    timer.current = setInterval(() => latest.current(), periodMs);
  }, [clear, periodMs]);

  useEffect(() => {
    latest.current = callback;
    restart();
    return clear;
  }, [callback, restart, clear]);

  return [restart, clear] as const;
}
