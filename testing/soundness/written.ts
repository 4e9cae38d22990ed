import { inspect } from 'node:util';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import createDebug from 'debug';
import { stored } from './wholeApp';

/** As much as a console would let someone unfold. */
const unfolded = (value: unknown) => inspect(value, { depth: 5, breakLength: Infinity });

afterEach(() => createDebug.disable());

/** Switches the debug output on. Gives a way to read it, along with the console, the logs and the key-value store. */
export function recordWhatIsWritten() {
  const printed: string[] = [];
  for (const level of ['log', 'warn', 'error'] as const) {
    const print = console[level];
    jest.spyOn(console, level).mockImplementation((...values) => {
      printed.push(unfolded(values));
      print(...values);
    });
  }
  createDebug.enable('tarvo:*');
  createDebug.log = (...values) => printed.push(unfolded(values));
  return () => [
    ...printed,
    ...['crashLog', 'analytics', 'traces'].flatMap((port) => deviceLog(port).map(unfolded)),
    ...Object.values(stored()),
  ];
}
