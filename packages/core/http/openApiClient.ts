import { client } from '@tarvo/api/client';
import type { FailureBody } from '@tarvo/api/records';
import { settings } from '@tarvo/settings';
import axios, { type AxiosResponse, type InternalAxiosRequestConfig, isAxiosError } from 'axios';
import { currentIdentity, getUserCredentialsStore } from '../auth/credentials';
import { mendAnswer } from './answerMending';
import { withContentInTurn } from './contentInTurn';
import { isInvalidAccessTokenResponse } from './failure';
import { handleHttpMetricForResponse, startHttpMetric } from './httpMetrics';
import { getCommonRequestHeaders } from './requestHeaders';
import { isRealTimeApi, syncTimeFromResponseHeader } from './serverClock';
import { refreshAndResend, setLoginExpiredHandler } from './tokenRefresh';

/** The generated client joins base and path as they are, and every path begins with a slash. */
const BASE_URL = settings.backend.url.replace(/\/$/, '');

/** Android has no limit of its own, so a backend that accepts and never answers would be waited for for ever. */
export const REQUEST_TIMEOUT_MS = 30_000;

const pathOf = ({ url }: InternalAxiosRequestConfig) => url?.replace(BASE_URL, '') ?? '';

const traceIdOf = (request?: InternalAxiosRequestConfig) => String(request?.headers.get('X-Trace-ID'));

async function onRequest(request: InternalAxiosRequestConfig) {
  const common = await getCommonRequestHeaders();
  startHttpMetric(
    { url: BASE_URL + pathOf(request), method: request.method },
    { clientId: common['Client-ID'], traceId: common['X-Trace-ID'] },
  );

  const { accessToken, salesforceId } = request._sender ?? (await getUserCredentialsStore()) ?? {};
  const headers = {
    ...common,
    Authorization: accessToken && `Bearer ${accessToken}`,
    'Salesforce-ID': salesforceId,
  };
  // Sent again, it may go out as someone else.
  request.headers.delete(['Authorization', 'Salesforce-ID']);
  for (const [name, value] of Object.entries(headers)) if (value) request.headers.set(name, value, true);
  request._identity = currentIdentity();
  return request;
}

function onSuccess(response: AxiosResponse) {
  handleHttpMetricForResponse(traceIdOf(response.config), response);
  if (isRealTimeApi(response.config.url)) syncTimeFromResponseHeader(response.headers.date);
  // Callers take an answer without a body, as a write may give, for none at all.
  response.data ||= {};
  mendAnswer(response, pathOf(response.config));
  return response;
}

async function onFailure(error: unknown) {
  if (!isAxiosError<FailureBody>(error)) throw error;
  const { config: request, response } = error;
  handleHttpMetricForResponse(traceIdOf(request), response);
  if (!request || !response) throw error;

  response.data ||= {};
  Object.assign(error, { headers: response.headers });

  const canRefresh =
    request._shouldRefreshAccessToken !== false && isInvalidAccessTokenResponse(response.data);
  if (!canRefresh) throw error;
  return refreshAndResend(request, error);
}

/** Whoever prints a failure must not print its request: the headers and the body hold tokens, perhaps a password. */
function hideRequest(error: unknown) {
  if (isAxiosError(error))
    for (const part of ['config', 'request', 'response'])
      if (part in error) Object.defineProperty(error, part, { enumerable: false });
  throw error;
}

/** Safe to call again, as a root that mounts twice does. */
export function initializeOpenApiClient(onLoginExpired: () => Promise<void>) {
  const { request, response } = client.instance.interceptors;
  client.setConfig({
    baseURL: BASE_URL,
    timeout: REQUEST_TIMEOUT_MS,
    adapter: withContentInTurn(axios.getAdapter(axios.defaults.adapter)),
  });
  setLoginExpiredHandler(onLoginExpired);
  request.clear();
  response.clear();
  request.use(onRequest);
  response.use(onSuccess, onFailure);
  response.use(undefined, hideRequest);
  return client;
}
