import { initializeOpenApiClient } from '@tarvo/core/http/openApiClient';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { DROPPED } from '@tarvo/sandbox/frame/faults';
import axios, { type AxiosAdapter, AxiosError, AxiosHeaders } from 'axios';
import { sendToSandbox } from './sandbox';

async function sandboxFetch(input: RequestInfo | URL, init?: RequestInit) {
  const response =
    simulatedNetwork.get() === false ? undefined : await sendToSandbox(new Request(input, init));
  if (!response || response.status === DROPPED) throw new TypeError('Network request failed');
  return response;
}

const sandboxAdapter: AxiosAdapter = async (config) => {
  const headers = Object.entries(config.headers.toJSON(true)).map(([name, value]): [string, string] => [
    name,
    String(value),
  ]);
  const init = { method: config.method?.toUpperCase(), headers, body: config.data };
  const answer = await sandboxFetch(axios.getUri(config), init).catch(() => {
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, {});
  });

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
  initializeOpenApiClient().setConfig({ adapter: sandboxAdapter });
}
