import { settings } from '@tarvo/settings';
import type { HttpMetric, TracesPort } from './types';

function serviceTraces(): TracesPort {
  // Loaded on demand: without its settings the native half is not in the build.
  const sdk: typeof import('@react-native-firebase/perf') = require('@react-native-firebase/perf');
  const service = sdk.getPerformance();
  // The library's own start and stop may throw at once; callers expect a rejection.
  const asTrace = (trace: ReturnType<typeof sdk.trace | typeof sdk.httpMetric>) => ({
    putAttribute: (name: string, value: string) => trace.putAttribute(name, value),
    start: async () => trace.start(),
    stop: async () => trace.stop(),
  });
  return {
    createTrace: (name) => asTrace(sdk.trace(service, name)),
    createHttpMetric(url, method) {
      const metric = sdk.httpMetric(service, url, method);
      return {
        ...asTrace(metric),
        setHttpResponseCode: (code) => metric.setHttpResponseCode(code),
        setResponseContentType: (contentType) => metric.setResponseContentType(contentType),
      };
    },
  };
}

const silentMetric: HttpMetric = {
  putAttribute() {},
  async start() {},
  async stop() {},
  setHttpResponseCode() {},
  setResponseContentType() {},
};

export const traces: TracesPort = settings.optional.hasFirebase
  ? serviceTraces()
  : { createTrace: () => silentMetric, createHttpMetric: () => silentMetric };
