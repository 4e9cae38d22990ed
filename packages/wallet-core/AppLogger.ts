import createDebug from 'debug';

type LogLevel = 'debug' | 'info' | 'warn' | 'error';

let write = createDebug('tarvo:wallet');

const atLevel = (level: LogLevel) => (message: string, data?: unknown) =>
  data === undefined ? write('[%s] %s', level, message) : write('[%s] %s %O', level, message, data);

/** Give it only whether a personal value is present, or its length: never the value. */
export const AppLogger = {
  setTag(tag: string) {
    write = createDebug(`tarvo:wallet:${tag}`);
  },
  debug: atLevel('debug'),
  info: atLevel('info'),
  warn: atLevel('warn'),
  error: atLevel('error'),
};
