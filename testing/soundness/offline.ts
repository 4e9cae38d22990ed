import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { act } from '@testing-library/react-native';
import { sandbox } from '../sandbox';

/** How many requests had been sent before each step of the scene, the first of which is the app's start. */
let sentBefore: number[] = [];
let offlineStep = Infinity;

/** With a step, the phone loses its line just before that one. */
export async function beginScene(offlineFrom = Infinity) {
  sentBefore = [];
  offlineStep = offlineFrom;
  await beginStep();
}

export async function beginStep() {
  if (sentBefore.length === offlineStep) await act(() => simulatedNetwork.set(false));
  sentBefore.push(sandbox.requests().length);
}

/** The step of the scene just played that led to an operation's first request. */
export function stepThatCalled(operation: string) {
  const first = sandbox
    .requests()
    .findIndex((request, position) => request.operation === operation && position >= (sentBefore[0] ?? 0));
  if (first < 0) throw new Error(`The scene never called ${operation}`);
  return sentBefore.findLastIndex((count) => count <= first);
}
