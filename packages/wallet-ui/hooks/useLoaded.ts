/*
 * Runs a loader in an effect that depends on an attempt counter, and keeps the latest outcome.
 */
import { useEffect, useEffectEvent, useState } from 'react';

/** Loads at mount and at each `reload`. The last value stays meanwhile. */
export function useLoaded<Value>(load: () => Promise<Value>, onError?: (error: unknown) => void) {
  const [outcome, setOutcome] = useState<{ value?: Value; error?: unknown }>({});
  // Starts at 1, since 0 marks an attempt as outdated.
  const [attempt, setAttempt] = useState(1);
  const start = useEffectEvent(load);
  const report = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    // The cleanup sets this to 0, so an answer that comes after a reload or an unmount is dropped
    // and its error not reported.
    let currentAttempt = attempt;
    start().then(
      (value) => currentAttempt && setOutcome({ value }),
      (error: unknown) => {
        if (!currentAttempt) return;
        setOutcome({ error });
        report(error);
      },
    );
    return () => {
      currentAttempt = 0;
    };
  }, [attempt]);

  function reload() {
    // Clears the error but keeps the value: a retry goes back to loading, while a page that has
    // its data stays up.
    setOutcome(({ value }) => ({ value }));
    setAttempt((count) => count + 1);
  }

  return { ...outcome, reload };
}
