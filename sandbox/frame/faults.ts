import { envelope } from './envelope';
import { withGaps } from './gaps';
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
  /** Wait for this first, in a test that shares the sandbox's process. */
  until?: Promise<void>;
  /** The request gets no answer, as when the connection breaks. */
  drop?: boolean;
  /** Handle the request, and then let its answer get lost. */
  loseAnswer?: boolean;
  /** Answer with this HTTP status instead of handling the request. 200 alone is a success without data. */
  status?: number;
  code?: number;
  message?: string;
  /** Answer with a page, as a gateway does in the backend's place. */
  isGateway?: boolean;
  /** Answer with this payload, which is not checked against the description. */
  data?: unknown;
  /** Handle the request, but leave fields of the payload out or null. Which ones depends on this number, from 0 to 2. */
  gaps?: number;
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
export async function applyFault(
  names: string[],
  query: Record<string, string | undefined>,
  soundAnswer?: () => Promise<Response>,
) {
  const fault = faults().find(
    (candidate) =>
      candidate.times !== 0 &&
      names.includes(candidate.operation) &&
      Object.entries(candidate.query ?? {}).every(([name, value]) => query[name] === value),
  );
  if (!fault) return undefined;

  if (fault.times) fault.times -= 1;
  if (fault.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
  await fault.until;
  if (fault.drop) return envelope(DROPPED);
  if (fault.loseAnswer && soundAnswer) {
    await soundAnswer();
    return envelope(DROPPED);
  }
  if (fault.gaps !== undefined && soundAnswer) {
    const answer = await soundAnswer();
    const { data, status } = await answer.json();
    return envelope(answer.status, { ...status, data: withGaps(data, fault.gaps) });
  }
  if (fault.isGateway) return new Response('<h1>Service stopped</h1>', { status: fault.status });
  return fault.status || 'data' in fault ? envelope(fault.status ?? 200, fault) : undefined;
}
