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

/**
 * The step of the scene just played that led to an operation's first request. One that was not sent belongs to the
 * start: a test file's first run has already registered the phone.
 */
export function stepThatCalled(operation: string) {
  const first = sandbox
    .requests()
    .findIndex((request, position) => request.operation === operation && position >= (sentBefore[0] ?? 0));
  return Math.max(
    0,
    sentBefore.findLastIndex((count) => count <= first),
  );
}
