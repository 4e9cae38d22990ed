/*
 * Keeps traces in a map shared by the whole module, so that the code that stops a trace need not
 * hold its record. The key is a hash of the trace name and attributes, which means both sides must
 * pass the same attributes. Stopping a trace frees its key for a new registration.
 */
import { debugLogger } from '../logging/debugLogger';
import { contentHash } from './contentHash';
import { createLoggedTrace, stopLoggedTrace, type TimedTrace } from './loggedTrace';
import type { TraceName } from './traces';

const log = debugLogger('tarvo:core:services:navigationPerformanceTraceService');

type TraceAttributes = Record<string, string | number | boolean | null | undefined>;

export interface PerformanceTraceRecord extends TimedTrace {
  key: string;
}

/** Traces that one place starts and another stops, such as a tab's press and its focus. */
const registry = new Map<string, PerformanceTraceRecord>();

const keyOf = (traceName: TraceName, attributes: TraceAttributes) =>
  contentHash({ traceName, ...attributes });

/** The caller starts the record's trace. Gives nothing while the same trace is already registered. */
export function registerPerformanceTrace(traceName: TraceName, attributes: TraceAttributes) {
  const key = keyOf(traceName, attributes);
  if (registry.has(key)) return undefined;

  // Drops every falsy value, including 0 and false, from what the trace reports. The key was built
  // from the unfiltered attributes.
  const given = Object.entries(attributes).filter(([, value]) => value);
  const record: PerformanceTraceRecord = { key, ...createLoggedTrace(log, traceName, given) };
  log('Cache performance trace with key: "%s"', key);
  registry.set(key, record);
  return record;
}

export function stopPerformanceTrace(traceName: TraceName, attributes: TraceAttributes) {
  const key = keyOf(traceName, attributes);
  log('Retrieve cached performance trace with key: "%s"', key);
  stopPerformanceTraceByTraceRecord(registry.get(key));
}

export function stopPerformanceTraceByTraceRecord(record?: PerformanceTraceRecord) {
  // An unknown key arrives here as undefined, so stopping a trace twice by name does nothing the
  // second time.
  if (!record) return;
  stopLoggedTrace(log, record);
  registry.delete(record.key);
}
