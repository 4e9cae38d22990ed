/*
 * Shows the terms of a live chat in a modal for as long as the conversation holds terms with
 * content. The quick replies become its buttons while the chat is live; otherwise a close button
 * takes their place.
 */
import type { Conversation } from '@tarvo/core/domains/chat/conversation/useConversation';
import type { BotQuickReply } from '@tarvo/core/domains/chat/protocol/botMessage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { TNCModal } from '../../components/TNCModal';

/**
 * At most two replies become buttons, and each reports its position in the list, which is the same
 * before and after the cut. An empty list gives undefined because the caller's `??` would let an
 * empty array through and show a dialog without buttons.
 */
function buildTncModalButtons(replies: BotQuickReply[], press: (position: number) => void) {
  if (replies.length === 0) return undefined;
  return replies.slice(0, 2).map(
    ({ title }, position): PillButtonProps => ({
      variant: 'primaryBlue',
      children: title,
      onPress: () => press(position),
    }),
  );
}

export function LiveChatTerms({ conversation }: { conversation: Conversation }) {
  const { t } = useSprintfTranslation();
  const { terms, isLive, answerTerms, dismissTerms } = conversation;
  if (!terms?.richContent) return null;

  // The dialog covers the whole app, so it must never wait for the line.
  const answers = isLive ? buildTncModalButtons(terms.quickReplies ?? [], answerTerms) : undefined;
  const close: PillButtonProps = {
    variant: 'primaryBlue',
    children: t('close_button'),
    onPress: dismissTerms,
  };
  return <TNCModal visible richContent={terms.richContent} buttons={answers ?? [close]} />;
}
