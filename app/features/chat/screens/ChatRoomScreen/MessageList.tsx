/*
 * Draws the chat messages in a scrolling list and hands each item what it needs from its
 * neighbour, such as whether to show a date or an avatar. Scroll and layout handlers come from the
 * parent through listProps, so the following of the list's end is decided there. The one state
 * kept here is whether the list may scroll, which an item can switch off through
 * setParentScrollEnabled.
 */
import { isIOS } from '@tarvo/core/device/platform';
import type { ChatRoomMessage } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { hasAvatar } from '@tarvo/core/domains/chat/messages/listRules';
import { keyboard } from '@tarvo/platform/keyboard';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { type ReactElement, type Ref, useState } from 'react';
import { FlatList, type ScrollViewProps, StyleSheet } from 'react-native';
import { MessageItem } from '../../components/MessageItem/MessageItem';
import type { MessageActions } from '../../components/MessageItem/messageContent';

interface MessageListProps
  extends Pick<ScrollViewProps, 'onScroll' | 'onLayout' | 'onContentSizeChange'>,
    Omit<MessageActions, 'setParentScrollEnabled'> {
  ref: Ref<FlatList>;
  messages: ChatRoomMessage[];
  footer: ReactElement | null;
  keyboardHeight: number;
}

/**
 * The index keeps keys apart when two messages share type and timestamp. It also means that an
 * item inserted in the middle changes the keys of those after it, which are then mounted anew.
 */
const keyOf = ({ respondType, timestamp = '' }: ChatRoomMessage, index: number) =>
  `${respondType}-${timestamp}-${index}`;

export function MessageList({
  messages,
  footer,
  keyboardHeight,
  userId,
  onSendMessage,
  onSurveyRatingSubmitted,
  ...listProps
}: MessageListProps) {
  const [isScrollEnabled, setIsScrollEnabled] = useState(true);

  // Only iOS gets the scroll lock: elsewhere an item may still call setIsScrollEnabled, but the
  // list scrolls on, and a touch on it closes the keyboard.
  const systemProps: ScrollViewProps = isIOS()
    ? {
        scrollEnabled: isScrollEnabled,
        keyboardShouldPersistTaps: isScrollEnabled ? 'handled' : 'always',
        contentInset: { top: keyboardHeight },
      }
    : { onTouchStart: keyboard.dismiss };

  // An item gets a date only when its timestamp differs from the one before: timestamps 5, 5, 9
  // give 5, undefined, 9.
  return (
    <FlatList
      {...listProps}
      {...systemProps}
      role="log"
      data={messages}
      keyExtractor={keyOf}
      scrollEventThrottle={300}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListFooterComponent={footer}
      renderItem={({ item, index }) => (
        <MessageItem
          item={item}
          messageIndex={index}
          itemDate={item.timestamp === messages[index - 1]?.timestamp ? undefined : item.timestamp}
          shouldShowChatbotAvatar={hasAvatar(item, messages[index - 1])}
          userId={userId}
          onSendMessage={onSendMessage}
          onSurveyRatingSubmitted={onSurveyRatingSubmitted}
          setParentScrollEnabled={setIsScrollEnabled}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, paddingVertical: SPACINGS.c12 },
});
