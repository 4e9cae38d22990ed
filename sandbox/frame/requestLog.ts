import type { HonoRequest } from 'hono';
import { now } from './clock';
import { defineState } from './state';

export interface LoggedRequest {
  /** The operation, or the host label of a web site. */
  operation: string;
  method: string;
  path: string;
  query: Record<string, string | undefined>;
  headers: Record<string, string>;
  body?: unknown;
  time: number;
  /** Absent until the request is answered. */
  status?: number;
}

const LOG_LENGTH = 5000;

const log = defineState(() => ({ requests: [] as LoggedRequest[], breaches: [] as string[] }));

/** Gives the entry, for what is known of the request only later. */
export function logRequest(operation: string, request: HonoRequest) {
  const { method, path } = request;
  const entry: LoggedRequest = {
    operation,
    method,
    path,
    query: request.query(),
    headers: request.header(),
    time: now(),
  };
  if (log().requests.push(entry) > LOG_LENGTH) log().requests.shift();
  return entry;
}

export const loggedRequests = (operation?: string) =>
  log().requests.filter((request) => !operation || request.operation === operation);

/** Notes a request or an answer that breaks the description, or a handler that crashed. Tests fail on these. */
export function logBreach(breach: string) {
  log().breaches.push(breach);
}

export const loggedBreaches = () => log().breaches;
