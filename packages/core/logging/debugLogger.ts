import createDebug from 'debug';

/** A failed request, or an answer, holds the request's headers and body: the tokens, perhaps a password. */
function withoutRequest(value: unknown) {
  if (typeof value !== 'object' || value === null || !('config' in value)) return value;
  return { message: Reflect.get(value, 'message'), status: Reflect.get(value, 'status') };
}

/** Silent unless switched on: `localStorage.debug = 'tarvo:*'` in a browser, `DEBUG=tarvo:*` under Jest. */
export function debugLogger(namespace: `tarvo:${string}`) {
  const write = createDebug(namespace);
  return (first: unknown, ...rest: unknown[]) => write(withoutRequest(first), ...rest.map(withoutRequest));
}
