/*
 * Keeps the chat state in families of atoms, one atom for each storage scope. Messages, session,
 * quick replies and the live-chat flag are persisted, while the awaiting flags live in memory
 * only. Hooks and the clearing function below reach the same atoms because each family remembers
 * what it made for a scope.
 */
import { memoize } from 'es-toolkit';
import { atom } from 'jotai';
import { globalStore } from '../../../storage/globalStore';
import { persistedAtom } from '../../../storage/persistedAtom';
import type { ChatRoomMessage } from '../messages/chatRoomMessage';
import type { BotQuickReply } from '../protocol/botMessage';
import { NO_SESSION } from './chatbotSession';

/**
 * The scope 'guest' gives 'socket:guest:chatMessages'. Changing a key leaves what was saved under
 * the old one unread.
 */
const getChatbotStorageKeys = (scope: string) => ({
  chatMessages: `socket:${scope}:chatMessages`,
  chatSession: `socket:${scope}:chatSession`,
  quickReply: `socket:${scope}:quickReply`,
  shouldShowWelcomeQuickReplies: `socket:${scope}:shouldShowWelcomeQuickReplies`,
  isInLiveChat: `socket:${scope}:isInLiveChat`,
});

/**
 * Without memoize each call would create a new atom, and a component that asks while rendering
 * would get another one every time.
 */
export const chatMessagesAtomFamily = memoize((scope: string) =>
  persistedAtom<ChatRoomMessage[]>(getChatbotStorageKeys(scope).chatMessages, []),
);

export const chatSessionAtomFamily = memoize((scope: string) =>
  persistedAtom(getChatbotStorageKeys(scope).chatSession, NO_SESSION),
);

/** The live-chat buttons above the input. */
export const quickRepliesAtomFamily = memoize((scope: string) =>
  persistedAtom<BotQuickReply[]>(getChatbotStorageKeys(scope).quickReply, []),
);

export const shouldShowWelcomeQuickRepliesAtomFamily = memoize((scope: string) =>
  persistedAtom(getChatbotStorageKeys(scope).shouldShowWelcomeQuickReplies, false),
);

/** The agent goes on waiting while the system has ended the app. */
export const isInLiveChatAtomFamily = memoize((scope: string) =>
  persistedAtom(getChatbotStorageKeys(scope).isInLiveChat, false),
);

/** These outlive the chat room, but not the app. */
const flagFamily = () => memoize((_scope: string) => atom(false));

/**
 * Each call of flagFamily has its own cache, so the three flags stay independent within one scope.
 */
export const isAwaitingLiveChatStartAtomFamily = flagFamily();
export const isAwaitingLiveChatResponseAtomFamily = flagFamily();
export const isAwaitingBotResponseAtomFamily = flagFamily();

/** Leaves the session record to the caller. */
export function clearPersistedChatbotHistory(scope: string) {
  // Writing through the store works outside React too. The live-chat flag and the awaiting flags
  // also keep their values here.
  globalStore.set(chatMessagesAtomFamily(scope), []);
  globalStore.set(quickRepliesAtomFamily(scope), []);
  globalStore.set(shouldShowWelcomeQuickRepliesAtomFamily(scope), false);
}
