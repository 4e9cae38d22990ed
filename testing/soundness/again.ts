import { DROPPED } from '@tarvo/sandbox/frame/faults';
import { sandbox } from '../sandbox';
import { uncover } from './covers';

/** Something that the traveller does to a control. */
interface Deed {
  isPossible(): unknown;
  perform(): Promise<unknown>;
}

let done: Deed[] = [];
let unanswered: string | undefined;

/** In this scene the traveller repeats what they did last once the operation's answer has got lost. */
export function beginToAct(willLose?: string) {
  done = [];
  unanswered = willLose;
}

export async function perform(deed: Deed) {
  await deed.perform();
  done.push(deed);
}

/**
 * What people do when nothing comes: they close what is over the page, and press the same again, or the way to it. Tells
 * whether there was a reason to.
 */
export async function repeatIfUnanswered() {
  const isLost = unanswered && sandbox.requests(unanswered).some(({ status }) => status === DROPPED);
  if (!isLost) return false;
  unanswered = undefined;
  await uncover();
  const from = done.findLastIndex(({ isPossible }) => isPossible());
  for (const deed of from < 0 ? [] : done.slice(from)) await deed.perform();
  return true;
}
