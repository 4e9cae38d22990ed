/*
 * Applies what arrives for a chat room to its state: bot messages, results of stop requests and
 * socket errors. A bot message is first tried as a live chat step; otherwise its chunks are
 * gathered until the answer is complete, which then fills the open terms, answers the greeting or
 * joins the list. Waits and terms belong to the room, while the messages, session and live chat
 * flag sit in the global store under the room's scope.
 */
import { getQvxToday } from '../../../dates/homeTexts';
import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import type { ChatRoomMessage } from '../messages/chatRoomMessage';
import { accumulateBotMessageChunk, clearBotMessageChunkBuffer } from '../messages/chunks';
import { insertStopGenerationTipMessage } from '../messages/listRules';
import { getMappedBotMessage } from '../messages/mapBotMessage';
import { BotMessageAction, type BotMessagePayload } from '../protocol/botMessage';
import type { StopGenerationResult } from '../protocol/clientMessage';
import type { ChatbotError } from '../protocol/errors';
import {
  chatMessagesAtomFamily,
  chatSessionAtomFamily,
  isInLiveChatAtomFamily,
  shouldShowWelcomeQuickRepliesAtomFamily,
} from '../session/chatAtoms';
import { isPositiveNumber } from '../session/chatbotSession';
import { appendItems, changeRoom, type Room, stateOf } from './room';
import { endEveryWait, endWait } from './waits';

const debug = debugLogger('tarvo:app:screens:ChatRoomScreen:SocketChatRoomScreen');

const STOPPED_STATUSES = ['cancelled', 'done'];
const STOP_FAILURE_STATUSES = ['error', 'not_found', 'invalid_request', 'failed'];

/**
 * The time only moves forward: with 500 stored, a message stamped 300 leaves 500. Timestamps that
 * are not positive numbers are ignored.
 */
function noteReceived({ scope }: Room, timestamp: unknown) {
  if (!isPositiveNumber(timestamp)) return;
  globalStore.set(chatSessionAtomFamily(scope), (session) => ({
    ...session,
    lastReceivedAt: Math.max(session.lastReceivedAt ?? 0, timestamp),
  }));
}

/** Tells whether the action was a step of the live chat. */
function followLiveChatAction(room: Room, action = '') {
  if (action === BotMessageAction.LIVECHAT_TNC) {
    endWait(room);
    // Even an empty `terms` object counts as open, and so sends the next message with quick
    // replies to `fillTerms`. Terms that are already filled are kept.
    changeRoom(room, { terms: stateOf(room).terms ?? {} });
    return true;
  }
  const hasStarted = action.startsWith(BotMessageAction.LIVECHAT_START);
  if (!hasStarted && !action.startsWith(BotMessageAction.LIVECHAT_END)) return false;
  // A hand-over can end without an agent, and the button must then come back.
  endEveryWait(room);
  // Reached for a start and an end alike, so an end stores false here.
  globalStore.set(isInLiveChatAtomFamily(room.scope), hasStarted);
  // `hasAgentJoined` stops `noticeMissedEnd` from later taking a composed message as proof that
  // the talk is over.
  if (hasStarted) changeRoom(room, { terms: undefined, hasAgentJoined: true });
  return true;
}

/** A talk can end while the app is closed, and its end get lost. Agents write, but only the bot composes answers. */
function noticeMissedEnd(room: Room, { message }: BotMessagePayload) {
  const isComposed = typeof message?.text === 'object' || message?.attachment?.type === 'template';
  if (isComposed && !stateOf(room).hasAgentJoined) globalStore.set(isInLiveChatAtomFamily(room.scope), false);
}

function fillTerms(room: Room, { text, quick_replies }: NonNullable<BotMessagePayload['message']>) {
  // The quick replies are kept even when the text is not a string, so the terms can still be
  // answered.
  if (typeof text !== 'string') debug('Unexpected text type for TNC modal: %o', text);
  changeRoom(room, {
    terms: { richContent: typeof text === 'string' ? text : undefined, quickReplies: quick_replies },
  });
}

/**
 * The welcome text replaces that of the first item alone, and only if that item has a text. An
 * answer without items still settles the greeting but leaves the quick replies hidden.
 */
function showGreetingAnswer(room: Room, items: ChatRoomMessage[], welcomeText?: string) {
  const withWelcome = (item: ChatRoomMessage, index: number) =>
    index === 0 && welcomeText && 'text' in item ? { ...item, text: welcomeText } : item;
  appendItems(room, items.map(withWelcome));
  changeRoom(room, { isGreetingAnswerPending: false });
  globalStore.set(shouldShowWelcomeQuickRepliesAtomFamily(room.scope), items.length > 0);
}

export function handleBotMessage(room: Room, payload: BotMessagePayload, welcomeText?: string) {
  if (followLiveChatAction(room, payload.message?.action)) return noteReceived(room, payload.timestamp);
  // Gives nothing until the last chunk is in, so no later step sees a partial answer.
  const complete = accumulateBotMessageChunk(room.chunks, payload);
  if (!complete) return;
  // Not before: the platform sends again only what is newer, and half an answer would stay half.
  noteReceived(room, complete.timestamp);
  noticeMissedEnd(room, complete);

  const { terms, isGreetingAnswerPending, greetingRequestIds = [] } = stateOf(room);
  const requestId = complete.details?.request_id ?? '';
  if (greetingRequestIds.includes(requestId)) {
    // A greeting is sent again when its answer seems lost, and both may be answered in the end.
    if (!isGreetingAnswerPending) return;
    // With greetings 'a' and 'b' sent, an answer to 'b' leaves 'a' in the list. A late answer to
    // 'a' is then dropped above, while further messages for 'b' are appended as usual.
    changeRoom(room, { greetingRequestIds: greetingRequestIds.filter((id) => id !== requestId) });
  }
  endWait(room);
  // Such a message belongs to the terms and must not appear in the conversation as well.
  if (terms && complete.message?.quick_replies) return fillTerms(room, complete.message);
  const { messages } = getMappedBotMessage(complete);
  if (isGreetingAnswerPending) showGreetingAnswer(room, messages, welcomeText);
  else appendItems(room, messages);
}

export function handleStopResult(room: Room, result: StopGenerationResult) {
  const { request_id: requestId = '', status = '' } = result;
  // A result for an older request must not end the wait for the current one, so it just takes back
  // the stop mark.
  if (requestId === stateOf(room).activeRequestId) endWait(room);
  else changeRoom(room, { isStopRequested: false });

  if (STOP_FAILURE_STATUSES.includes(status)) debug('stop-generation-result failure: %O', result);
  // The wait has been dealt with by now whatever the status; the tip is added only when the answer
  // really stopped or was already done.
  if (!STOPPED_STATUSES.includes(status)) return;
  globalStore.set(chatMessagesAtomFamily(room.scope), (items) =>
    insertStopGenerationTipMessage(items, requestId, getQvxToday()),
  );
}

/**
 * Drops the chunks gathered so far, while messages already in the list stay.
 */
export function handleSocketError(room: Room, error: ChatbotError) {
  clearBotMessageChunkBuffer(room.chunks);
  endEveryWait(room);
  debug('socket error: %O', error);
}
