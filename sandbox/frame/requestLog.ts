import type { HonoRequest } from 'hono';
import { now } from './clock';
import type { Service } from './service';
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
  /** Both absent until the request is answered. */
  status?: number;
  answeredAt?: number;
}

const LOG_LENGTH = 5000;

const log = defineState(() => ({
  requests: [] as LoggedRequest[],
  breaches: [] as string[],
  taken: [] as string[],
}));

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

export const logAnswer = (entry: LoggedRequest, { status }: Response) =>
  Object.assign(entry, { status, answeredAt: now() });

export const loggedRequests = (operation?: string) =>
  log().requests.filter((request) => !operation || request.operation === operation);

/** Notes what must never happen, such as a request or an answer that breaks the description. Tests fail on it. */
export function logBreach(breach: string) {
  log().breaches.push(breach);
}

/** Those logged, and what the services' own books show to be wrong. */
export function breachesOf(services: Iterable<Service>) {
  const { breaches, taken } = log();
  const found = [...services].flatMap(({ audit }) => audit?.() ?? []);
  return [...breaches, ...found.filter((breach) => !taken.includes(breach))];
}

/** Gives each only once. */
export function takeBreaches(services: Iterable<Service>) {
  const breaches = breachesOf(services);
  Object.assign(log(), { breaches: [], taken: [...log().taken, ...breaches] });
  return breaches;
}
