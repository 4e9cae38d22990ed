import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { act } from '@testing-library/react-native';
import { sandbox } from '../sandbox';
import { beginToLook } from './seen';

/** Thrown out of a scene by a traveller who does not wait for an answer. */
export class Left extends Error {}

export interface Interruption {
  /** The phone loses its line just before this step. */
  offlineFrom?: number;
  /** The login has lapsed just before this step, and cannot be renewed. */
  lapsesFrom?: number;
  /** From this step on these answer late, and the traveller leaves as soon as one has been called. */
  late?: { from: number; operations: readonly string[]; byMs: number };
}

/** How many requests had been sent before each step of the scene, the first of which is the app's start. */
let sentBefore: number[] = [];
let interruption: Interruption = {};

export async function beginScene(planned: Interruption = {}) {
  sentBefore = [];
  interruption = planned;
  await beginStep();
}

export function leaveIfAsked() {
  const { late } = interruption;
  const sent = late && sentBefore[late.from];
  if (sent === undefined) return;
  const isAwaited = sandbox
    .requests()
    .slice(sent)
    .some(({ operation }) => late?.operations.includes(operation));
  if (!isAwaited) return;
  interruption = {};
  throw new Left();
}

export async function beginStep() {
  leaveIfAsked();
  if (sentBefore.length === interruption.offlineFrom) {
    await act(() => simulatedNetwork.set(false));
    beginToLook();
  }
  if (sentBefore.length === interruption.lapsesFrom) {
    await sandbox.control('identity/expire-sessions');
    beginToLook();
  }
  const { late } = interruption;
  if (sentBefore.length === late?.from)
    for (const operation of late.operations) sandbox.fault({ operation, delayMs: late.byMs });
  sentBefore.push(sandbox.requests().length);
}

/**
 * The steps of the scene just played that led to an operation's first and last request. One that was not sent belongs to
 * the start: a test file's first run has already registered the phone.
 */
export function stepsThatCalled(operation: string) {
  const positions = sandbox
    .requests()
    .flatMap((request, position) =>
      request.operation === operation && position >= (sentBefore[0] ?? 0) ? position : [],
    );
  const stepOf = (position = 0) =>
    Math.max(
      0,
      sentBefore.findLastIndex((count) => count <= position),
    );
  return { first: stepOf(positions[0]), last: stepOf(positions.at(-1)) };
}
