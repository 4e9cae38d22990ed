/**
 * Sets out what a performance trace can do. An HTTP metric is a trace that also takes the
 * response's code and content type, and the port creates both.
 */
export type HttpMethod = 'GET' | 'HEAD' | 'PUT' | 'POST' | 'PATCH' | 'DELETE' | 'OPTIONS';

export interface Trace {
  putAttribute(name: string, value: string): void;
  start(): Promise<unknown>;
  stop(): Promise<unknown>;
}

export interface HttpMetric extends Trace {
  setHttpResponseCode(code: number): void;
  setResponseContentType(contentType: string): void;
}

export interface TracesPort {
  createTrace(name: string): Trace;
  createHttpMetric(url: string, method: HttpMethod): HttpMetric;
}
