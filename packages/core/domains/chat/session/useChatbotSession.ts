/*
 * Gathers the chat state of the current user into one object. The login state picks the storage
 * scope, and every atom is taken from its family with that scope, so a login or logout switches
 * all the values together.
 */
import { useAtom, useAtomValue } from 'jotai';
import { useMemberId, useMemberNumber } from '../../../auth/useMemberId';
import {
  chatMessagesAtomFamily,
  chatSessionAtomFamily,
  isAwaitingBotResponseAtomFamily,
  isAwaitingLiveChatResponseAtomFamily,
  isAwaitingLiveChatStartAtomFamily,
  isInLiveChatAtomFamily,
  quickRepliesAtomFamily,
  shouldShowWelcomeQuickRepliesAtomFamily,
} from './chatAtoms';
import { getChatbotStorageScope } from './chatbotSession';

/** The conversation of whoever is logged in. */
export function useChatbotSession() {
  const isMember = useMemberId() !== undefined;
  const profileId = useMemberNumber();
  const storageScope = getChatbotStorageScope(profileId ?? (isMember ? '__pending__' : undefined));
  const [quickReplies, setQuickReplies] = useAtom(quickRepliesAtomFamily(storageScope));

  // While isChatbotSessionReady is false, the values belong to the pending scope and not to the
  // member. A guest is ready at once.
  return {
    storageScope,
    profileId,
    isChatbotSessionReady: !isMember || Boolean(profileId),
    quickReplies,
    setQuickReplies,
    chatMessages: useAtomValue(chatMessagesAtomFamily(storageScope)),
    chatSession: useAtomValue(chatSessionAtomFamily(storageScope)),
    shouldShowWelcomeQuickReplies: useAtomValue(shouldShowWelcomeQuickRepliesAtomFamily(storageScope)),
    isInLiveChat: useAtomValue(isInLiveChatAtomFamily(storageScope)),
    isAwaitingLiveChatStart: useAtomValue(isAwaitingLiveChatStartAtomFamily(storageScope)),
    isAwaitingLiveChatResponse: useAtomValue(isAwaitingLiveChatResponseAtomFamily(storageScope)),
    isAwaitingBotResponse: useAtomValue(isAwaitingBotResponseAtomFamily(storageScope)),
  };
}

export type ChatbotSessionState = ReturnType<typeof useChatbotSession>;
