import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { act } from '@testing-library/react-native';
import { sandbox } from '../sandbox';
import { beginToLook } from './seen';

/** Thrown out of a scene by a traveller who does not wait for an answer. */
export class Left extends Error {}

interface Interruption {
  /** The phone loses its line just before this step. */
  offlineFrom?: number;
  /** The traveller leaves as soon as one of these has been called. */
  leavesAfter?: readonly string[];
}

/** How many requests had been sent before each step of the scene, the first of which is the app's start. */
let sentBefore: number[] = [];
let interruption: Interruption = {};

export async function beginScene(planned: Interruption = {}) {
  sentBefore = [];
  interruption = planned;
  await beginStep();
}

const sentInScene = () => sandbox.requests().slice(sentBefore[0]);

export function leaveIfAsked() {
  const { leavesAfter } = interruption;
  const hasBegun = sentBefore.length > 0;
  if (!leavesAfter || !hasBegun || !sentInScene().some(({ operation }) => leavesAfter.includes(operation)))
    return;
  interruption = {};
  throw new Left();
}

export async function beginStep() {
  leaveIfAsked();
  if (sentBefore.length === interruption.offlineFrom) {
    await act(() => simulatedNetwork.set(false));
    beginToLook();
  }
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
