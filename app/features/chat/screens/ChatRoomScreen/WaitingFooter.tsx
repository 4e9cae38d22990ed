/*
 * Shows a waiting bubble beside the bot's avatar while an answer is due, and nothing otherwise.
 */
import type { ChatbotSessionState } from '@tarvo/core/domains/chat/session/useChatbotSession';
import { BotAvatarRow } from '../../components/BotAvatarRow';
import { ChatbotAwaitingResponseBubble } from '../../components/bubbles/ChatbotAwaitingResponseBubble';
import {
  ChatbotAwaitingLiveChatResponseBubble,
  ChatbotFirstResponseBubble,
} from '../../components/bubbles/loadingBubbles';

interface WaitingFooterProps {
  session: ChatbotSessionState;
  /** Nothing has been said yet. */
  isFirst: boolean;
}

/**
 * The order decides when several flags are set: the first-response bubble wins in an empty room,
 * then live chat, then the ordinary one. An empty room that awaits no bot answer falls through to
 * the later checks.
 */
function bubbleFor({ session, isFirst }: WaitingFooterProps) {
  if (isFirst && session.isAwaitingBotResponse) return <ChatbotFirstResponseBubble />;
  if (session.isAwaitingLiveChatResponse) return <ChatbotAwaitingLiveChatResponseBubble />;
  return session.isAwaitingBotResponse ? <ChatbotAwaitingResponseBubble /> : null;
}

export function WaitingFooter(props: WaitingFooterProps) {
  const bubble = bubbleFor(props);
  return bubble && <BotAvatarRow>{bubble}</BotAvatarRow>;
}
