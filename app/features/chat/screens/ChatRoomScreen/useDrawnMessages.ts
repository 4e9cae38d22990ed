/*
 * Works out what the message list shows from the session, without changing the session.
 * Maintenance replaces the conversation with a single notice; otherwise the welcome cards and then
 * the AI statement are added to a new list.
 */
import type { ContentfulFeatureMaintenance } from '@tarvo/api/records';
import { getQvxToday } from '@tarvo/core/dates/homeTexts';
import { type ChatRoomMessage, MessageType } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { insertAiStatementAfterLatestChatbotMessage } from '@tarvo/core/domains/chat/messages/listRules';
import type { ChatbotSessionState } from '@tarvo/core/domains/chat/session/useChatbotSession';
import { CHATBOT_CARDS_SECTION_IDS } from '@tarvo/core/domains/content/ids/chatbotCards';
import { useMetaContentfulChatbotCardsSectionByIdQuery } from '@tarvo/core/domains/content/queries/chatbot';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { WELCOME_BLOCK_COLUMN } from '../../components/WelcomeQuickReplies';

/** The stored items, with the welcome cards and the AI statement, which are never stored. */
export function useDrawnMessages(
  session: ChatbotSessionState,
  maintenance?: ContentfulFeatureMaintenance,
): ChatRoomMessage[] {
  const { t } = useSprintfTranslation();
  const [cards] = useMetaContentfulChatbotCardsSectionByIdQuery(
    CHATBOT_CARDS_SECTION_IDS.WELCOME_QUICK_REPLIES,
  );
  const {
    chatMessages: stored,
    shouldShowWelcomeQuickReplies,
    isInLiveChat,
    isAwaitingBotResponse,
  } = session;

  // Comes after the hooks, which must run on each render. An empty long description falls back to
  // the short one, and then to an empty text.
  if (maintenance) {
    const text = maintenance.longMaintenanceDescription || maintenance.maintenanceDescription || '';
    return [{ respondType: MessageType.TEXT, text, timestamp: getQvxToday() }];
  }

  const hasCards = shouldShowWelcomeQuickReplies && cards;
  // The cards go last but take the first message's timestamp. After a lone greeting both times are
  // equal, so the list draws no second date.
  const messages = hasCards
    ? [
        ...stored,
        {
          respondType: MessageType.QUICK_REPLY,
          elements: cards.items ?? [],
          timestamp: stored[0]?.timestamp,
        },
      ]
    : stored;
  // The statement follows a finished bot answer, so it is held back during live chat and while an
  // answer is due.
  if (isInLiveChat || isAwaitingBotResponse) return messages;

  return insertAiStatementAfterLatestChatbotMessage(messages, t('chatbot_ai_statement_message'), {
    timestamp: getQvxToday(),
    style: hasCards ? WELCOME_BLOCK_COLUMN : undefined,
  });
}
