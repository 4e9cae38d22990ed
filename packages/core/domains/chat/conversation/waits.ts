/**
 * What the user waits for, which locks the input. A wait ends by its answer, an error or a reconnection, since what was
 * asked over a lost line may never be answered. It also ends when the room closes, unless it is for an answer that the
 * user can stop.
 */
import { globalStore } from '../../../storage/globalStore';
import { CHATBOT_ENTER_LIVE_CHAT_PAYLOAD, isLiveChatControlPayload } from '../protocol/clientMessage';
import {
  isAwaitingBotResponseAtomFamily,
  isAwaitingLiveChatResponseAtomFamily,
  isAwaitingLiveChatStartAtomFamily,
} from '../session/chatAtoms';
import { changeRoom, type Room, stateOf } from './room';

/** Without a request id, as for a greeting, the user cannot stop the answer. */
export function awaitAnswer(room: Room, activeRequestId?: string) {
  changeRoom(room, { activeRequestId, isStopRequested: false });
  globalStore.set(isAwaitingBotResponseAtomFamily(room.scope), true);
}

export const isAnswerAwaited = ({ scope }: Room) =>
  globalStore.get(isAwaitingBotResponseAtomFamily(scope)) ||
  globalStore.get(isAwaitingLiveChatResponseAtomFamily(scope));

/** After a button of the live-chat row has sent its payload. */
export function awaitLiveChatStep({ scope }: Room, payload: string) {
  if (isLiveChatControlPayload(payload)) globalStore.set(isAwaitingLiveChatResponseAtomFamily(scope), true);
  if (payload === CHATBOT_ENTER_LIVE_CHAT_PAYLOAD)
    globalStore.set(isAwaitingLiveChatStartAtomFamily(scope), true);
}

export function requestStop(room: Room, stopGeneration: (requestId: string) => void) {
  const { activeRequestId, isStopRequested } = stateOf(room);
  if (!activeRequestId || isStopRequested) return;
  changeRoom(room, { isStopRequested: true });
  stopGeneration(activeRequestId);
}

/** Goes on waiting for an agent. */
export function endWait(room: Room) {
  changeRoom(room, { activeRequestId: undefined, isStopRequested: false });
  globalStore.set(isAwaitingBotResponseAtomFamily(room.scope), false);
  globalStore.set(isAwaitingLiveChatResponseAtomFamily(room.scope), false);
}

export function endEveryWait(room: Room) {
  endWait(room);
  globalStore.set(isAwaitingLiveChatStartAtomFamily(room.scope), false);
}

export function endWaitsAtClosing(room: Room) {
  const { activeRequestId } = stateOf(room);
  endEveryWait(room);
  if (activeRequestId) awaitAnswer(room, activeRequestId);
}
