/*
 * Keeps the server clock's time in state, undefined until the first sync, and reads it anew on a
 * timer, on a sync and on a return to the foreground.
 */
import { useEffect, useState } from 'react';
import { useOnForeground } from '../device/useAppState';
import { getRealDate, subscribeToServerClock } from './serverClock';

/** `getRealDate`, kept current. */
export function useRealTime(zone?: string, intervalMs = 1000) {
  const [time, setTime] = useState(() => getRealDate(zone));

  useEffect(() => {
    const read = () => setTime(getRealDate(zone));
    // A sync may have come between render and effect, and after a change of zone the state still
    // holds the old one.
    read();
    const timer = setInterval(read, intervalMs);
    const unsubscribe = subscribeToServerClock(read);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [zone, intervalMs]);

  useOnForeground(() => setTime(getRealDate(zone)));

  return time;
}
