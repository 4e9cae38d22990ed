/*
 * Creates and stops performance traces while writing each step to the caller's debug log. Between
 * the two calls the caller keeps the TimedTrace and must start its trace itself.
 */
import type { Trace } from '@tarvo/platform/traces/types';
import { logAnalyticsFailure } from './logAnalyticsFailure';
import { createTrace, stopTrace, type TraceName } from './traces';

type DebugLog = (format: string, ...values: unknown[]) => void;

export interface TimedTrace {
  traceName: TraceName;
  trace: Trace;
  createdAt: number;
}

export function createLoggedTrace(
  log: DebugLog,
  traceName: TraceName,
  attributes: [name: string, value: unknown][],
): TimedTrace {
  const createdAt = Date.now();
  log('Create performance trace: "%s" at %d', traceName, createdAt);
  const trace = createTrace(traceName);
  for (const [name, value] of attributes) {
    log('  with attribute: %s="%s"', name, value);
    // String() would turn undefined into the text 'undefined', so callers filter their attributes
    // first.
    trace.putAttribute(name, String(value));
  }
  return { traceName, trace, createdAt };
}

export function stopLoggedTrace(log: DebugLog, { traceName, trace, createdAt }: TimedTrace) {
  const now = Date.now();
  log('Stop performance trace: "%s" at %d, duration: %d ms', traceName, now, now - createdAt);
  // Nobody awaits the stop, so a rejection has to be caught here.
  stopTrace(trace)?.catch(logAnalyticsFailure);
}
