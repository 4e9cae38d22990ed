import type { Server } from 'node:http';
import type { Operations } from '@tarvo/api/generated/operations.gen';
import type { Hono } from 'hono';

export type OperationId = keyof Operations;

type Member<Id extends OperationId, Name extends string> = Name extends keyof Operations[Id]['request']
  ? NonNullable<Operations[Id]['request'][Name]>
  : never;

export interface OperationRequest<Id extends OperationId> {
  path: Member<Id, 'path'>;
  query: Member<Id, 'query'>;
  body: Member<Id, 'body'>;
  headers: Headers;
}

/** What an operation puts into the envelope's `data`. */
export type Payload<Id extends OperationId> = Operations[Id]['response'] extends { data?: infer Data }
  ? Data | undefined
  : never;

/** Answers with the payload, or with a whole `Response`; fails by throwing an `ApiFailure`. */
export type OperationHandler<Id extends OperationId> = (
  request: OperationRequest<Id>,
) => Payload<Id> | Response | Promise<Payload<Id> | Response>;

export type OperationHandlers = { [Id in OperationId]?: OperationHandler<Id> };

export interface Service {
  /** An operation that no service handles answers with an empty envelope. */
  operations?: OperationHandlers;
  /** Runs before every operation of every service, and may throw an `ApiFailure`. */
  guard?(operation: OperationId, headers: Headers): void;
  /** Web sites, by the first label of their host name. Several services may add pages to one site. */
  sites?: Record<string, Hono>;
  /** Switches for tests and the simulator, served under `/__control/<service folder>`. */
  controls?: Hono;
  /** Logins and codes for the simulator's panel to show. */
  samples?(): { label: string; value: string; isScannable?: boolean }[];
  /** The heading under which the samples stand. */
  sampleTopic?: string;
  /** What its books show to be wrong when a test ends. */
  audit?(): string[];
  /** For protocols beside HTTP. */
  attach?(server: Server): void;
}

/** The sandbox finds the default export of every `services/<name>/service.ts` by itself. */
export const defineService = (service: Service) => service;
