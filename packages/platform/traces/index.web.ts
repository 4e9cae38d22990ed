/*
 * Records traces in the device log instead of sending them to a service. Each trace holds its own
 * attributes, and both start and stop log them as they stand at that moment.
 */
import { simulateCall } from '../simulator/deviceLog';
import type { Trace, TracesPort } from './types';

function recorded(port: string, facts: object): Trace {
  const attributes: Record<string, string> = {};
  // Copied, so that an attribute put later cannot alter what was already handed to the log.
  const snapshot = () => ({ ...facts, attributes: { ...attributes } });
  return {
    putAttribute(name, value) {
      attributes[name] = value;
    },
    start: async () => simulateCall(`${port}.start`, snapshot()),
    stop: async () => simulateCall(`${port}.stop`, snapshot()),
  };
}

export const traces: TracesPort = {
  createTrace: (name) => recorded('traces.trace', { name }),
  createHttpMetric(url, method) {
    const facts = { url, method };
    return {
      ...recorded('traces.httpMetric', facts),
      // Changes the very object that `recorded` holds, so the code appears in the snapshot of a
      // later stop.
      setHttpResponseCode: (code) => void Object.assign(facts, { code }),
      setResponseContentType: (contentType) => void Object.assign(facts, { contentType }),
    };
  },
};
