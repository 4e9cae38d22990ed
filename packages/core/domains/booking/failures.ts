import get from 'es-toolkit/compat/get';

/** For a lookup that someone waits for. By default its retries would wait for the network. */
export const FAIL_WHEN_OFFLINE = { networkMode: 'always' } as const;

/** Whether the backend has said no. Otherwise nobody knows what it did, and the app must not say that it refused. */
export function isRefusal(failure: unknown) {
  const status = Number(get(failure, 'response.status') ?? get(failure, 'status.code'));
  return status >= 400 && status < 500;
}

/** A failure is either the server's envelope itself, or an HTTP error that holds it. */
export function serverMessageOf(failure: unknown) {
  const message: unknown = get(failure, 'status.message') ?? get(failure, 'response.data.status.message');
  return typeof message === 'string' && message ? message : undefined;
}
