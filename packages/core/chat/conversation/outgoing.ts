/*
 * Sends the user's side of a chat and keeps the conversation's atoms in step with it. The greeting
 * and the user's own messages share one path, which yields a request id only if `transmit` reports
 * success, and the stored state changes only after that. The id of a question is kept in the room
 * as the active request, which is what a later stop refers to.
 */
import { debugLogger } from '../../logging/debugLogger';
import { globalStore } from '../../storage/globalStore';
import { MessageType } from '../messages/chatRoomMessage';
import { clearBotMessageChunkBuffer } from '../messages/chunks';
import {
  CHATBOT_ENTER_LIVE_CHAT_PAYLOAD,
  type ClientMessagePayload,
  generateFirstMessageText,
  isLiveChatControlPayload,
} from '../protocol/clientMessage';
import {
  chatMessagesAtomFamily,
  chatSessionAtomFamily,
  isAwaitingBotResponseAtomFamily,
  isAwaitingLiveChatResponseAtomFamily,
  isAwaitingLiveChatStartAtomFamily,
  isInLiveChatAtomFamily,
  quickRepliesAtomFamily,
  shouldShowWelcomeQuickRepliesAtomFamily,
} from '../session/chatAtoms';
import { generateChatbotRequestId } from '../session/ids';
import { appendItems, changeRoom, type Room, stateOf } from './room';

const debug = debugLogger('tarvo:app:screens:ChatRoomScreen:SocketChatRoomScreen');

/** Tells whether the message went out. */
export type Transmit = (message: Omit<ClientMessagePayload['message'], 'inject_param'>) => boolean;

/** Gives the request id, if the text went out. */
function sendToBot({ scope }: Room, transmit: Transmit, text: string, mark?: { first_message: true }) {
  const { userId } = globalStore.get(chatSessionAtomFamily(scope));
  const requestId = generateChatbotRequestId();
  if (!userId || !transmit({ request_id: requestId, sender: { id: userId }, message: { text }, ...mark }))
    return undefined;
  globalStore.set(shouldShowWelcomeQuickRepliesAtomFamily(scope), false);
  return requestId;
}

/**
 * Due while the pending user is the session's user. If both are undefined the comparison passes,
 * but `sendToBot` then refuses for want of a user id. After a failed send the pending user stays
 * set, so a later call can try again.
 */
export function greetIfDue(room: Room, transmit: Transmit, language: string) {
  const { scope } = room;
  if (stateOf(room).pendingGreetingUserId !== globalStore.get(chatSessionAtomFamily(scope)).userId) return;
  debug('resetToGreetingMessage: sending greeting message');
  if (!sendToBot(room, transmit, generateFirstMessageText(language), { first_message: true })) return;

  // The old conversation goes only now that the greeting is out. Leftover chunks go with it, or
  // they could be joined to the new answer.
  globalStore.set(chatMessagesAtomFamily(scope), []);
  clearBotMessageChunkBuffer(room.chunks);
  globalStore.set(isAwaitingBotResponseAtomFamily(scope), !globalStore.get(isInLiveChatAtomFamily(scope)));
  changeRoom(room, {
    pendingGreetingUserId: undefined,
    isGreetingAnswerPending: true,
    activeRequestId: undefined,
    isStopRequested: false,
  });
}

/** A message that cannot go out changes nothing: its wait would lock the input with no answer to come. */
export function say(room: Room, transmit: Transmit, payload: string, shownText: string) {
  const { scope } = room;
  const sentId = sendToBot(room, transmit, payload);
  if (!sentId) return false;

  // In a live chat, and for its control payloads, no bot answer is awaited. The item is then
  // stored without a request id, so `resumeWait` passes over it when it looks for the open
  // question.
  const isAnswerExpected =
    !isLiveChatControlPayload(payload) && !globalStore.get(isInLiveChatAtomFamily(scope));
  const requestId = isAnswerExpected ? sentId : undefined;
  globalStore.set(chatSessionAtomFamily(scope), (session) => ({
    ...session,
    sessionStartedAt: session.sessionStartedAt ?? Date.now(),
  }));
  appendItems(room, [
    { respondType: MessageType.TEXT, text: shownText || payload, isUserInput: true, requestId },
  ]);
  if (isAnswerExpected) changeRoom(room, { activeRequestId: requestId, isStopRequested: false });
  globalStore.set(isAwaitingBotResponseAtomFamily(scope), isAnswerExpected);
  return true;
}

/** After a button of the live-chat row has sent its payload. */
export function awaitLiveChatStep({ scope }: Room, payload: string) {
  if (isLiveChatControlPayload(payload)) globalStore.set(isAwaitingLiveChatResponseAtomFamily(scope), true);
  if (payload === CHATBOT_ENTER_LIVE_CHAT_PAYLOAD)
    globalStore.set(isAwaitingLiveChatStartAtomFamily(scope), true);
  globalStore.set(quickRepliesAtomFamily(scope), []);
}

/**
 * Does nothing without an active request, as after a greeting. A second call for the same request
 * is dropped until a new question or the end of the wait resets the flag.
 */
export function requestStop(room: Room, stopGeneration: (requestId: string) => void) {
  const { activeRequestId, isStopRequested } = stateOf(room);
  if (!activeRequestId || isStopRequested) return;
  changeRoom(room, { isStopRequested: true });
  stopGeneration(activeRequestId);
}

/**
 * The position is an index into the stored list, not into a filtered view of it. One out of range
 * changes no item.
 */
export function storeRating({ scope }: Room, position: number, surveyRating: number) {
  globalStore.set(chatMessagesAtomFamily(scope), (items) =>
    items.map((item, index) => (index === position ? { ...item, surveyRating } : item)),
  );
}
