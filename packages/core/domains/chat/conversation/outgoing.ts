/*
 * Sends the greeting and the user's messages, and records them once they are out. Both go through
 * `sendToBot`, which makes the request id and reports failure as undefined, so the callers change
 * messages, session and waits only after a successful send. The request id ties the later answer
 * or stop result to what was sent.
 */
import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import { MessageType } from '../messages/chatRoomMessage';
import { clearBotMessageChunkBuffer } from '../messages/chunks';
import {
  type ClientMessagePayload,
  generateFirstMessageText,
  isLiveChatControlPayload,
} from '../protocol/clientMessage';
import {
  chatMessagesAtomFamily,
  chatSessionAtomFamily,
  isInLiveChatAtomFamily,
  shouldShowWelcomeQuickRepliesAtomFamily,
} from '../session/chatAtoms';
import { generateChatbotRequestId } from '../session/ids';
import { appendItems, changeRoom, type Room, stateOf } from './room';
import { awaitAnswer } from './waits';

const debug = debugLogger('tarvo:app:screens:ChatRoomScreen:SocketChatRoomScreen');

/** Tells whether the message went out. */
export type Transmit = (message: Omit<ClientMessagePayload['message'], 'inject_param'>) => boolean;

/** Gives the request id, if the text went out. */
function sendToBot({ scope }: Room, transmit: Transmit, text: string, mark?: { first_message: true }) {
  const { userId } = globalStore.get(chatSessionAtomFamily(scope));
  const requestId = generateChatbotRequestId();
  // `transmit` is not even called without a user id, as the bot could not tell who is writing.
  if (!userId || !transmit({ request_id: requestId, sender: { id: userId }, message: { text }, ...mark }))
    return undefined;
  globalStore.set(shouldShowWelcomeQuickRepliesAtomFamily(scope), false);
  return requestId;
}

export function greetIfDue(room: Room, transmit: Transmit, language: string) {
  const { scope } = room;
  // A pending id from an earlier conversation no longer matches. After a successful greeting it is
  // undefined, so calling this again sends nothing.
  if (stateOf(room).pendingGreetingUserId !== globalStore.get(chatSessionAtomFamily(scope)).userId) return;
  debug('resetToGreetingMessage: sending greeting message');
  const requestId = sendToBot(room, transmit, generateFirstMessageText(language), { first_message: true });
  // The pending id is still set at this point, so a later call can try again.
  if (!requestId) return;

  // Old messages go only now, so a failed greeting does not empty the screen.
  globalStore.set(chatMessagesAtomFamily(scope), []);
  clearBotMessageChunkBuffer(room.chunks);
  changeRoom(room, {
    pendingGreetingUserId: undefined,
    isGreetingAnswerPending: true,
    greetingRequestIds: [...(stateOf(room).greetingRequestIds ?? []), requestId],
  });
  // With an agent in the talk no bot answer is due, and a wait would have nothing to end it.
  if (!globalStore.get(isInLiveChatAtomFamily(scope))) awaitAnswer(room);
}

/** A message that cannot go out changes nothing: its wait would lock the input with no answer to come. */
export function say(room: Room, transmit: Transmit, payload: string, shownText: string) {
  const { scope } = room;
  const sentId = sendToBot(room, transmit, payload);
  if (!sentId) return false;

  // Neither live chat control texts nor words meant for an agent get an answer from the bot.
  const isAnswerExpected =
    !isLiveChatControlPayload(payload) && !globalStore.get(isInLiveChatAtomFamily(scope));
  const requestId = isAnswerExpected ? sentId : undefined;
  // Only the first message sets the start time. Once set, `prepareConversation` no longer sees the
  // conversation as untouched.
  globalStore.set(chatSessionAtomFamily(scope), (session) => ({
    ...session,
    sessionStartedAt: session.sessionStartedAt ?? Date.now(),
  }));
  // The list shows `shownText`, while the bot was sent `payload`; an empty `shownText` falls back
  // to the payload.
  appendItems(room, [
    { respondType: MessageType.TEXT, text: shownText || payload, isUserInput: true, requestId },
  ]);
  if (isAnswerExpected) awaitAnswer(room, sentId);
  // Whatever the user says answers the terms, and the next message is no longer the bot's greeting.
  changeRoom(room, { terms: undefined, isGreetingAnswerPending: false });
  return true;
}

/**
 * `position` is an index into the current list, and one outside it changes no item. The rated item
 * is copied, not altered in place.
 */
export function storeRating({ scope }: Room, position: number, surveyRating: number) {
  globalStore.set(chatMessagesAtomFamily(scope), (items) =>
    items.map((item, index) => (index === position ? { ...item, surveyRating } : item)),
  );
}
