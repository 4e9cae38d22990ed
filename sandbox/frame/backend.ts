/*
 * Serves the operations of the API description through Hono, one route per contract. A request is
 * logged, its body parsed, the gateway key compared and its parts checked; then the services'
 * guards run, and after them the handler, whose result is wrapped and checked too. A fault can
 * delay or replace that answer. Failures along the way are thrown and become an envelope in one
 * place, so the log gets a response for them as well.
 */
import { settings } from '@tarvo/settings';
import { type Context, Hono } from 'hono';
import { CONTRACTS, type Contract } from './contract';
import { ApiFailure, envelope } from './envelope';
import { applyFault } from './faults';
import { logAnswer, logBreach, logRequest } from './requestLog';
import type { Service } from './service';

const GATEWAY_KEY_HEADER = 'Ocp-Apim-Subscription-Key';

/** A handler as this file sees it: the description, not the compiler, vouches for the request. */
type Handler = (request: { path: object; query: object; body: unknown; headers: Headers }) => unknown;

function parseBody(text: string): unknown {
  try {
    // An empty body counts as {}, so requests without one, such as a GET, parse too.
    return JSON.parse(text || '{}');
  } catch {
    throw new ApiFailure(400, 'The body is not JSON');
  }
}

function readRequest(context: Context, contract: Contract, body: unknown) {
  // Fresh copies, because the checks convert values in place: a query value arrives as ["5"] and
  // becomes 5 where the schema asks for an integer.
  const path = { ...context.req.param() };
  const query = { ...context.req.queries() };
  const problem = contract.checkPath(path) ?? contract.checkQuery(query) ?? contract.checkBody(body);
  if (problem) {
    logBreach(`${contract.id}: ${problem}`);
    throw new ApiFailure(400, problem);
  }
  return { path, query, body, headers: context.req.raw.headers };
}

async function checkedAnswer(contract: Contract, data: unknown) {
  // A handler that returns a Response of its own skips both the envelope and the check.
  if (data instanceof Response) return data;
  const answer = envelope(contract.successStatus, { data });
  // Reading a body uses it up, so the check reads a clone. It sees the data as a client will, with
  // dates as text and undefined fields gone.
  const problem = contract.checkAnswer(await answer.clone().json());
  if (problem) throw new Error(problem);
  return answer;
}

function failureAnswer(contract: Contract, error: unknown) {
  if (error instanceof ApiFailure) return envelope(error.status, error);
  // Anything but an ApiFailure ends here, such as a handler's exception or an answer that breaks
  // the description; it is logged as a breach and sent as a 500.
  logBreach(`${contract.id}: ${error instanceof Error ? error.stack : error}`);
  return envelope(500, { message: String(error) });
}

/** The REST backend: every operation of the description, checked on the way in and on the way out. */
export function createBackend(services: Service[]) {
  const handlers: Record<string, Handler> = Object.assign(
    {},
    ...services.map(({ operations }) => operations),
  );
  const backend = new Hono();

  async function answer(context: Context, contract: Contract) {
    const { req } = context;
    const entry = logRequest(contract.id, req);

    async function handle() {
      entry.body = parseBody(await req.text());
      if (req.header(GATEWAY_KEY_HEADER) !== settings.backend.gatewayKey) {
        throw new ApiFailure(401, 'The subscription key is missing or wrong');
      }
      const request = readRequest(context, contract, entry.body);
      async function soundAnswer() {
        for (const { guard } of services) guard?.(contract.id, request.headers);
        return checkedAnswer(contract, await handlers[contract.id]?.(request));
      }
      // The handler runs at most once: applyFault calls soundAnswer itself when it needs the real
      // answer and then returns a response, while undefined leaves the call to the right-hand
      // side.
      return (await applyFault([contract.id, '*'], entry.query, soundAnswer)) ?? soundAnswer();
    }

    const response = await handle().catch((error) => failureAnswer(contract, error));
    logAnswer(entry, response);
    return response;
  }

  for (const contract of CONTRACTS) {
    backend.on(contract.method, contract.route, (context) => answer(context, contract));
  }
  return backend.notFound(() => envelope(404));
}
