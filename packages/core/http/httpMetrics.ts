import type { HttpMethod, HttpMetric } from '@tarvo/platform/traces/types';
import type { AxiosResponse } from 'axios';
import { logAnalyticsFailure } from '../analytics/logAnalyticsFailure';
import { createHttpMetric } from '../analytics/traces';

const METHODS: HttpMethod[] = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'];

/** The running metrics, by trace id. */
const registry = new Map<string, HttpMetric>();

/** Nobody waits for the service that keeps the metrics. */
export function startHttpMetric(
  request: { url?: string; method?: string },
  { clientId, traceId }: { clientId: string; traceId: string },
) {
  const method = METHODS.find((known) => known === request.method?.toUpperCase());
  if (!request.url || !method) return;

  const metric = createHttpMetric(request.url, method);
  metric.start().catch(logAnalyticsFailure);
  metric.putAttribute('clientId', clientId);
  metric.putAttribute('traceId', traceId);
  registry.set(traceId, metric);
}

/** A request that got no answer has nothing to record, so its metric is dropped. */
export function handleHttpMetricForResponse(traceId: string, response?: AxiosResponse) {
  const metric = registry.get(traceId);
  registry.delete(traceId);
  if (!metric || !response) return;

  metric.setHttpResponseCode(response.status);
  metric.setResponseContentType(String(response.headers['content-type'] ?? ''));
  metric.stop().catch(logAnalyticsFailure);
}
