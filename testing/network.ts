/*
 * Answers the app's HTTP calls from the sandbox inside the test process. connectToSandbox replaces
 * the global fetch and axios's default adapter, and the adapter itself goes through sandboxFetch,
 * so both clients share the handling of offline state, dropped answers and timeouts. A lost
 * connection reaches callers of fetch as a TypeError and callers of axios as an AxiosError.
 */
import { handleRefreshAccessTokenError } from '@tarvo/core/domains/member/login/loginExpiredAlert';
import { initializeOpenApiClient } from '@tarvo/core/http/openApiClient';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { DROPPED } from '@tarvo/sandbox/frame/faults';
import axios, { type AxiosAdapter, AxiosError, AxiosHeaders } from 'axios';
import { sendToSandbox } from './sandbox';

interface Patience {
  signal?: AbortSignal | null;
  timeout?: number;
}

class TimedOut extends Error {}

/** The answer, or nothing once the sender has stopped waiting for it. */
function unlessGivenUp(answer: Response | Promise<Response>, { signal, timeout }: Patience) {
  // An abort resolves to undefined, which sandboxFetch turns into a network failure, while a
  // timeout rejects with TimedOut so that the adapter can tell it apart. Whichever settles first
  // wins, and a later answer is ignored. A timeout of 0 sets no timer.
  return new Promise<Response | undefined>((resolve, reject) => {
    const giveUp = () => resolve(undefined);
    const timer = timeout ? setTimeout(() => reject(new TimedOut()), timeout) : undefined;
    signal?.addEventListener('abort', giveUp);
    Promise.resolve(answer)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

async function sandboxFetch(
  input: RequestInfo | URL,
  { signal, timeout, ...init }: RequestInit & Patience = {},
) {
  const response =
    simulatedNetwork.get() === false
      ? undefined
      : await unlessGivenUp(sendToSandbox(new Request(input, init)), { signal, timeout });
  if (!response || response.status === DROPPED) throw new TypeError('Network request failed');
  return response;
}

const sandboxAdapter: AxiosAdapter = async (config) => {
  const headers = Object.entries(config.headers.toJSON(true)).map(([name, value]): [string, string] => [
    name,
    String(value),
  ]);
  const init = { method: config.method?.toUpperCase(), headers, body: config.data, timeout: config.timeout };
  const answer = await sandboxFetch(axios.getUri(config), init).catch((error) => {
    const code = error instanceof TimedOut ? AxiosError.ECONNABORTED : AxiosError.ERR_NETWORK;
    throw new AxiosError('Network Error', code, config, {});
  });

  // Text stays unparsed here, since axios parses JSON in its response transform after the adapter.
  const data = await (config.responseType === 'arraybuffer' ? answer.arrayBuffer() : answer.text());
  const { status, statusText } = answer;
  const request = { response: data };
  const response = {
    data,
    status,
    statusText,
    config,
    request,
    headers: new AxiosHeaders(Object.fromEntries(answer.headers)),
  };
  // Without validateStatus any status is accepted. Under axios's default a 404 rejects, but the
  // error still carries the response for the caller to read.
  if (config.validateStatus?.(status) ?? true) return response;
  throw new AxiosError(
    `Request failed with status code ${status}`,
    AxiosError.ERR_BAD_RESPONSE,
    config,
    request,
    response,
  );
};

/** Leads every request to the sandbox in this process, unless the simulated phone is offline. */
export function connectToSandbox() {
  globalThis.fetch = sandboxFetch;
  axios.defaults.adapter = sandboxAdapter;
  initializeOpenApiClient(handleRefreshAccessTokenError);
}
