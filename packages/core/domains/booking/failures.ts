import { get } from 'es-toolkit/compat';

/** For a lookup that someone waits for. By default its retries would wait for the network. */
export const FAIL_WHEN_OFFLINE = { networkMode: 'always' } as const;

export function serverMessageOf(failure: unknown) {
  const message: unknown = get(failure, 'response.data.status.message');
  return typeof message === 'string' && message ? message : undefined;
}
