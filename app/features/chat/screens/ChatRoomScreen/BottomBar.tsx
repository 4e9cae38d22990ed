/*
 * Builds the bar at the foot of the chat room, with a row of quick replies, if the session has
 * any, above the text input. `useBottomRoom` works out the space below from safe area, connection
 * and keyboard, and returns it as a style. The replies and the input act on the same
 * `conversation`, whose `canSend` decides whether either may send.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import type { Conversation } from '@tarvo/core/domains/chat/conversation/useConversation';
import type { BotQuickReply } from '@tarvo/core/domains/chat/protocol/botMessage';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { keyboard } from '@tarvo/platform/keyboard';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { useInternetCheckHeight } from '@tarvo/ui/hooks/useInternetCheckHeight';
import { useKeyboardVisibility } from '@tarvo/ui/hooks/useKeyboardVisibility';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DISABLED_ON_BAR, InputRow, type InputRowProps } from './InputRow';

/** Clears the offline banner, or else the bottom edge of the screen. */
function useBottomRoom() {
  const { bottom } = useCachedSafeAreaInsets();
  const { internetCheckHeight = 0 } = useInternetCheckHeight();
  const { isKeyboardVisible } = useKeyboardVisibility(['ios', 'android']);
  // Only an explicit `false` counts as offline, so any other answer reserves no room for the
  // banner.
  const marginBottom = useIsConnected() === false ? internetCheckHeight : 0;
  // The inset is added only where the bar meets the edge of the screen. Take an inset of 34 and a
  // banner of 50: online the padding is `c15` plus 34, offline it is `c15` above a margin of 50.
  // With the keyboard open on iOS it is `c15` alone, while on Android the keyboard makes no
  // difference. An offline banner of height 0 still counts as being at the edge.
  const isAtEdge = marginBottom === 0 && !(isIOS() && isKeyboardVisible);
  return { marginBottom, paddingBottom: SPACINGS.c15 + (isAtEdge ? bottom : 0) };
}

function LiveChatRow({ conversation }: { conversation: Conversation }) {
  function press(reply: BotQuickReply) {
    logUserAction(`Pressed quick reply: "${reply.title}"`, 'ChatRoomScreen');
    keyboard.dismiss();
    conversation.sendQuickReply(reply);
  }

  // With `handled`, a tap reaches a reply even while the keyboard is open; by default the first
  // tap would just close the keyboard. While sending is not possible the replies stay in place,
  // disabled.
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.buttons}
    >
      {conversation.session.quickReplies.map((reply) => (
        <PillButton
          key={reply.payload}
          variant="secondaryBlue"
          disabled={!conversation.canSend}
          style={!conversation.canSend && DISABLED_ON_BAR}
          onPress={() => press(reply)}
        >
          {reply.title}
        </PillButton>
      ))}
    </ScrollView>
  );
}

/**
 * The length check leaves out the whole row, because an empty one would still cost the bar a gap
 * of `c10`.
 */
export function BottomBar(props: InputRowProps) {
  const { conversation } = props;
  const bottomRoom = useBottomRoom();
  return (
    <View testID={TEST_IDS.global.chatRoomPage.LANDING_PAGE_VIEW} style={[styles.bar, bottomRoom]}>
      {conversation.session.quickReplies.length > 0 && <LiveChatRow conversation={conversation} />}
      <InputRow {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: SPACINGS.c10,
    paddingTop: SPACINGS.c15,
    paddingHorizontal: SPACINGS.c20,
    backgroundColor: COLORS.lightGray,
  },
  buttons: { gap: SPACINGS.c10 },
});
