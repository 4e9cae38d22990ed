/*
 * Writes the session's quick replies so that they hold one button, which enters live chat or
 * leaves it depending on where the user is. An effect does this while the screen is focused, and
 * empties the row when maintenance or the config withdraws the button.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSprintfTranslation } from '../../../language/useSprintfTranslation';
import { CONFIG_IDS } from '../../content/ids/configs';
import { useMetaContentfulConfigQuery } from '../../content/queries/configs';
import { CHATBOT_ENTER_LIVE_CHAT_PAYLOAD, CHATBOT_EXIT_LIVE_CHAT_PAYLOAD } from '../protocol/clientMessage';
import type { ChatbotSessionState } from '../session/useChatbotSession';

/** Only an explicit false turns the button off. */
function useChatbotLivechatButtonConfig() {
  const [config, query] = useMetaContentfulConfigQuery(CONFIG_IDS.CHATBOT_LIVECHAT_BUTTON);
  // A config that has not loaded, or lacks the field, therefore counts as enabled.
  return [config?.json?.isLivechatButtonEnabled !== false, query] as const;
}

/** Keeps the row above the input offering the way into live chat, or out of it. */
export function useLiveChatButtons(
  session: ChatbotSessionState,
  canSend: boolean,
  isUnderMaintenance: boolean,
) {
  const { t } = useSprintfTranslation();
  const { isInLiveChat, isAwaitingLiveChatStart, setQuickReplies } = session;
  const isFocused = useIsFocused();
  const [isEnabled] = useChatbotLivechatButtonConfig();
  const isWithdrawn = isUnderMaintenance || !isEnabled;
  // A press empties the row in useConversation. This value turning false during the wait and true
  // after it is what runs the effect again and brings the button back.
  const isSettled = canSend && !isAwaitingLiveChatStart;
  const title = t(isInLiveChat ? 'chatbot_exit_live_chat' : 'chatbot_enter_live_chat');
  const payload = isInLiveChat ? CHATBOT_EXIT_LIVE_CHAT_PAYLOAD : CHATBOT_ENTER_LIVE_CHAT_PAYLOAD;

  useEffect(() => {
    if (!isFocused) return;
    // Withdrawal is tested first because canSend is false under maintenance, and the row must
    // still be cleared then.
    if (isWithdrawn) setQuickReplies([]);
    else if (isSettled) setQuickReplies([{ content_type: 'text', title, payload }]);
  }, [isFocused, isWithdrawn, isSettled, title, payload, setQuickReplies]);
}
