import { envelope } from './envelope';
import type { OperationId } from './service';
import { defineState } from './state';

export interface Fault {
  /** An operation, "*" for all of them, or the host label of a web site such as "id". */
  operation: OperationId | (string & {});
  /** Only requests with these query values, such as `{ lang: 'ja' }`. */
  query?: Record<string, string>;
  /** How many requests it hits. All, unless given. */
  times?: number;
  delayMs?: number;
  /** The request gets no answer, as when the connection breaks. */
  drop?: boolean;
  /** Answer with this HTTP status instead of handling the request. 200 alone is a success without data. */
  status?: number;
  code?: number;
  message?: string;
  /** Answer with this payload, which is not checked against the description. */
  data?: unknown;
}

/** Sent without CORS headers, which a browser reports as a network error and never retries. */
export const DROPPED = 599;

const faults = defineState((): Fault[] => []);

/** Of several faults that fit a request, the newest applies. */
export function addFault(fault: Fault) {
  faults().unshift({ ...fault });
}

export function clearFaults() {
  faults().length = 0;
}

/** Waits out the fault that fits a request, if any, and gives the answer that replaces the real one. */
export async function applyFault(names: string[], query: Record<string, string | undefined>) {
  const fault = faults().find(
    (candidate) =>
      candidate.times !== 0 &&
      names.includes(candidate.operation) &&
      Object.entries(candidate.query ?? {}).every(([name, value]) => query[name] === value),
  );
  if (!fault) return undefined;

  if (fault.times) fault.times -= 1;
  if (fault.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
  if (fault.drop) return envelope(DROPPED);
  return fault.status || 'data' in fault ? envelope(fault.status ?? 200, fault) : undefined;
}
