/*
 * Ticks once a second and works out what is left from a deadline, which is set anew at each start
 * and after each pause. Reaching zero ends the run and calls onFinish.
 */
import { useAppState } from '@tarvo/core/device/useAppState';
import { useEffect, useEffectEvent, useState } from 'react';

const SECOND_MS = 1000;

/** Counts against a deadline, since timers stall while the app is away. */
export function useCountdown(initialSeconds: number, countsInBackground: boolean, onFinish: () => void) {
  const [secondsLeft, setSecondsLeft] = useState(initialSeconds);
  // An object and not a flag: starting again during a run must give a new value, or the effect
  // would keep the old deadline.
  const [run, setRun] = useState<object | undefined>({});
  const isPaused = useAppState() === 'background' && !countsInBackground;

  const deadlineFromNow = useEffectEvent(() => Date.now() + secondsLeft * SECOND_MS);
  const finish = useEffectEvent(onFinish);

  useEffect(() => {
    if (!run || isPaused) return;
    const deadline = deadlineFromNow();
    const timer = setInterval(() => {
      // A late tick can come after the deadline, hence the floor of 0.
      const left = Math.max(0, Math.round((deadline - Date.now()) / SECOND_MS));
      setSecondsLeft(left);
      if (left > 0) return;
      clearInterval(timer);
      setRun(undefined);
      finish();
    }, SECOND_MS);
    return () => clearInterval(timer);
  }, [run, isPaused]);

  return {
    secondsLeft,
    start() {
      setSecondsLeft(initialSeconds);
      setRun({});
    },
    stop: () => setRun(undefined),
  };
}
