/*
 * Decides whether a room goes on with its stored conversation or starts afresh, and whether a
 * greeting is due. It sends nothing itself: it leaves a user id in `pendingGreetingUserId`, which
 * `greetIfDue` later compares with the session's.
 */
import { globalStore } from '../../../storage/globalStore';
import { clearBotMessageChunkBuffer } from '../messages/chunks';
import {
  chatMessagesAtomFamily,
  chatSessionAtomFamily,
  clearPersistedChatbotHistory,
  isInLiveChatAtomFamily,
} from '../session/chatAtoms';
import { isChatSessionExpired, NO_SESSION } from '../session/chatbotSession';
import { generateChatbotUserId } from '../session/ids';
import { changeRoom, type Room } from './room';
import { endEveryWait } from './waits';

/**
 * The same new id goes into the session and the pending greeting, as the greeting is sent only
 * while the two agree.
 */
function startNewConversation(room: Room) {
  const userId = generateChatbotUserId();
  clearPersistedChatbotHistory(room.scope);
  clearBotMessageChunkBuffer(room.chunks);
  endEveryWait(room);
  globalStore.set(isInLiveChatAtomFamily(room.scope), false);
  globalStore.set(chatSessionAtomFamily(room.scope), { ...NO_SESSION, userId });
  changeRoom(room, {
    pendingGreetingUserId: userId,
    isGreetingAnswerPending: false,
    greetingRequestIds: [],
    terms: undefined,
  });
}

/** Tells whether a new conversation has begun. It reads the store, so two calls in one moment begin only one. */
export function resetIfExpired(room: Room) {
  const session = globalStore.get(chatSessionAtomFamily(room.scope));
  const isWithAgent = globalStore.get(isInLiveChatAtomFamily(room.scope));
  // A session without a user id counts as expired, so the first use of a room also begins a
  // conversation here.
  if (session.userId && !isChatSessionExpired(session, isWithAgent)) return false;
  startNewConversation(room);
  return true;
}

/** A conversation in which nothing has been said yet is due its greeting. */
export function prepareConversation(room: Room) {
  // A reset has already marked the greeting as due.
  if (resetIfExpired(room)) return;
  const { userId, sessionStartedAt, lastReceivedAt } = globalStore.get(chatSessionAtomFamily(room.scope));
  const isUntouched =
    !sessionStartedAt && !lastReceivedAt && globalStore.get(chatMessagesAtomFamily(room.scope)).length === 0;
  // Undefined also withdraws a greeting left pending for a conversation that has since been used.
  changeRoom(room, { pendingGreetingUserId: isUntouched && userId ? userId : undefined });
}
