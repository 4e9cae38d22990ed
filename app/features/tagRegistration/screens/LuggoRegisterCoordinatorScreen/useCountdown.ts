/*
 * Counts from an initial value to a target in timed steps and tells its caller about the start,
 * the changes and the end. Each start creates a new run, which drives the interval effect, and the
 * value itself decides when that run is finished.
 */
import { isAndroid } from '@tarvo/core/device/platform';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

interface CountdownOptions {
  autoStart?: boolean;
  step?: number;
  ms?: number;
  /** Time in the background counts too, as it always does on Android. */
  enableBackgroundTimer?: boolean;
  onStart?(): void;
  onChange?(value: number): void;
  onFinish?(): void;
}

export function useCountdown(initialValue: number, targetValue = 0, options: CountdownOptions = {}) {
  const { autoStart = true, step = 1, ms = 1000, enableBackgroundTimer = false } = options;
  const [value, setValue] = useState(initialValue);
  const [run, setRun] = useState<object>();
  const reportedValue = useRef(value);

  // Reached means on the target or past it, seen from the starting side: from 60 to 0, a value of
  // -2 has the other sign and counts as reached.
  const hasReached = (current: number) =>
    Math.sign(current - targetValue) !== Math.sign(initialValue - targetValue) || current === targetValue;
  const finished = Boolean(run) && hasReached(value);

  function start() {
    setValue(initialValue);
    // A new object each time, so that starting again during a run also restarts the interval.
    setRun({});
    options.onStart?.();
  }

  // The step is subtracted, so counting up takes a negative one. The result stops at the target: 3
  // with 5 ticks of 1 gives 0, not -2.
  const advance = useEffectEvent((ticks: number) =>
    setValue((current) => (hasReached(current - ticks * step) ? targetValue : current - ticks * step)),
  );
  const begin = useEffectEvent(() => autoStart && start());
  const finish = useEffectEvent(() => options.onFinish?.());
  const report = useEffectEvent((current: number) => options.onChange?.(current));

  useEffect(() => void begin(), []);

  useEffect(() => {
    if (!run) return;
    if (finished) return void finish();
    // Timers stall while the app is away, so the ticks that were missed are made up from the clock.
    const startedAt = Date.now();
    let counted = 0;
    // With the clock, 3 counted ticks and 13.2 seconds gone at 1000 ms make 13 due, so 10 are
    // added at once.
    const timer = setInterval(() => {
      const due =
        enableBackgroundTimer || isAndroid() ? Math.round((Date.now() - startedAt) / ms) : counted + 1;
      advance(due - counted);
      counted = due;
    }, ms);
    return () => clearInterval(timer);
  }, [run, finished, ms, enableBackgroundTimer]);

  // The ref begins with the first value, so mounting reports nothing.
  useEffect(() => {
    if (reportedValue.current !== value) report(value);
    reportedValue.current = value;
  }, [value]);

  return {
    value,
    started: Boolean(run),
    finished,
    start,
    stop: () => setRun(undefined),
    reset() {
      setRun(undefined);
      setValue(initialValue);
    },
    add: (amount: number) => setValue((current) => current + amount),
  };
}
