/*
 * Joins the conversation, the message list and the input into one screen. The session from
 * useConversation is turned into list items, whose number drives the scrolling in useFollowEnd,
 * while the bottom bar and the terms act on the same conversation object. The typed text and the
 * at-end flag are held here because a sent message changes both.
 */
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useChatMaintenance } from '@tarvo/core/domains/chat/conversation/useChatMaintenance';
import { useConversation } from '@tarvo/core/domains/chat/conversation/useConversation';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { keyboard } from '@tarvo/platform/keyboard';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { InternetCheck } from '@tarvo/ui/organisms/InternetCheck';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BottomBar } from './BottomBar';
import { ChatRoomSoftInputAvoidingView } from './ChatRoomSoftInputAvoidingView';
import { LiveChatTerms } from './LiveChatTerms';
import { MessageList } from './MessageList';
import { useDrawnMessages } from './useDrawnMessages';
import { useFollowEnd } from './useFollowEnd';
import { useSpokenAnswers } from './useSpokenAnswers';
import { WaitingFooter } from './WaitingFooter';

export function SocketChatRoomScreen() {
  const { t } = useSprintfTranslation();
  const isOnline = useIsConnected();
  const { maintenance, isChecked } = useChatMaintenance();
  const [inputText, setInputText] = useState('');
  // Shared with useFollowEnd, which updates it as the user scrolls. It cannot live in that hook,
  // since onSent below sets it and the hook needs the conversation's messages first.
  const [isAtEnd, setIsAtEnd] = useState(true);

  const conversation = useConversation({
    isUnderMaintenance: Boolean(maintenance),
    // Sending brings the list back to its end, even if the user had scrolled up. The field is
    // cleared unless lateText is given and differs from what is there: with lateText '' and "My
    // bag is lost" in the field the words stay, and with lateText undefined any text goes.
    onSent(lateText) {
      setIsAtEnd(true);
      const isTypedSince = (text: string) => lateText !== undefined && text !== lateText;
      // A frame later, so that a correction which the keyboard is still committing cannot bring the text back.
      requestAnimationFrame(() => setInputText((text) => (isTypedSince(text) ? text : '')));
    },
  });
  const { session } = conversation;
  const messages = useDrawnMessages(session, maintenance);
  const { scrollToEnd, isInitialScrollDone, listProps } = useFollowEnd(messages.length, isAtEnd, setIsAtEnd);

  useSpokenAnswers(session.chatMessages);
  useOnFocusChange({ onBlur: keyboard.dismiss });
  useHeaderNavigationV2({
    headerTitle: t('chatbot_title'),
    headerLeftButtonType: 'close',
    headerLeftButtonTestID: TEST_IDS.global.chatRoomPage.BACK_ICON,
  });

  // Whoever has a conversation to read need not wait for the connection, but hears when it fails.
  const isConcerned = session.chatMessages.length === 0 || conversation.hasFailed;
  // Offline, nothing is awaited here. Online, an empty room waits for the connection from the
  // start, and a room with messages only once it has failed.
  const awaited = isOnline && isConcerned ? [conversation.connection] : [];

  // The loading cover lies over everything until the maintenance check is done and the list has
  // reached its end, which hides the first jumps. Offline it is left out, as the check might not
  // finish.
  return (
    <ChatRoomSoftInputAvoidingView>
      <MessageList
        {...listProps}
        messages={messages}
        userId={session.chatSession.userId ?? ''}
        onSendMessage={conversation.sendUserMessage}
        onSurveyRatingSubmitted={conversation.storeRating}
        footer={
          maintenance ? null : (
            <Answered by={awaited}>
              <WaitingFooter session={session} isFirst={messages.length === 0} />
            </Answered>
          )
        }
      />
      <BottomBar
        conversation={conversation}
        text={inputText}
        onChangeText={setInputText}
        onFocus={scrollToEnd}
      />
      <LiveChatTerms conversation={conversation} />
      {/* The general stack draws one too, but this screen can also open outside it. */}
      <InternetCheck />
      {isOnline && !(isChecked && isInitialScrollDone) && (
        <LoadingFadeView isLoading style={StyleSheet.absoluteFill} />
      )}
    </ChatRoomSoftInputAvoidingView>
  );
}
