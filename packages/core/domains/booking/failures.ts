import { get } from 'es-toolkit/compat';

/** For a lookup that someone waits for. By default its retries would wait for the network. */
export const FAIL_WHEN_OFFLINE = { networkMode: 'always' } as const;

/** For an offer whose page gives way to a spinner while it loads: a gap in the line must not take it from who is choosing. */
export const KEEP_ON_RECONNECT = { refetchOnReconnect: false } as const;

export function serverMessageOf(failure: unknown) {
  const message: unknown = get(failure, 'response.data.status.message');
  return typeof message === 'string' && message ? message : undefined;
}
