import { useCallback, useRef } from 'react';
import { debugLogger } from '../logging/debugLogger';
import { createLoggedTrace, stopLoggedTrace, type TimedTrace } from './loggedTrace';
import type { TraceName } from './traces';

const log = debugLogger('tarvo:core:hooks:useFirebasePerformanceTrace');

/**
 * `[start, stop]` for a trace that one component both starts and stops. Both keep their identity, so effects
 * may depend on them. `start` rejects when the service fails: await it, or end it with `logAnalyticsFailure`.
 */
export function useFirebasePerformanceTrace(traceName: TraceName) {
  const running = useRef<TimedTrace>(undefined);

  const start = useCallback(
    async (attributes?: Record<string, string | undefined>) => {
      const given = Object.entries(attributes ?? {}).filter(([, value]) => value !== undefined);
      const timed = createLoggedTrace(log, traceName, given);
      running.current = timed;
      await timed.trace.start();
      return timed.trace;
    },
    [traceName],
  );

  const stop = useCallback(() => {
    if (running.current) stopLoggedTrace(log, running.current);
    running.current = undefined;
  }, []);

  return [start, stop] as const;
}
