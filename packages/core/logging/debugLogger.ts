import createDebug from 'debug';

/** Silent unless switched on: `localStorage.debug = 'tarvo:*'` in a browser, `DEBUG=tarvo:*` under Jest. */
export const debugLogger = (namespace: `tarvo:${string}`) => createDebug(namespace);
