import { resetSimulator } from '@tarvo/platform/simulator/simulatedValue';
import { resetState } from '@tarvo/sandbox/frame/state';
import { resetCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { connectToSandbox } from './network';
import { sandbox } from './sandbox';

declare const nodeGlobals: object;

for (const [name, value] of Object.entries(nodeGlobals)) {
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });
}
connectToSandbox();

afterEach(() => {
  const breaches = sandbox.takeBreaches();
  jest.useRealTimers();
  resetSimulator();
  resetState();
  resetCachedSafeAreaInsets();
  expect(breaches).toEqual([]);
});
