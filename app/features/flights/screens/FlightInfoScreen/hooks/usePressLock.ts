/*
 * Lets one press through and refuses others for 3000 ms, with a ref that decides and a state that
 * lets the buttons render the lock.
 */
import { useEffect, useRef, useState } from 'react';

const LOCK_MS = 3000;

export function usePressLock() {
  const [isLocked, setIsLocked] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  /** False while an earlier press holds the lock. */
  function takeLock() {
    // The ref changes at once, whereas isLocked changes only with the next render, so two quick
    // taps could both pass a test of the state.
    if (timer.current !== undefined) return false;
    setIsLocked(true);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      setIsLocked(false);
    }, LOCK_MS);
    return true;
  }

  return { isLocked, takeLock };
}
