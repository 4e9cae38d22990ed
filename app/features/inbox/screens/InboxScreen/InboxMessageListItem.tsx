/*
 * Draws one row that opens on a press and, where allowed, slides aside to uncover a delete button.
 * `useSwipeToDelete` supplies the gesture and the animated styles, and is told the sizes of the
 * row and the button through the two layout callbacks. The button lies inside the sliding view,
 * just past its right edge, so both move together.
 */
import { type InboxMessage, messageKey } from '@tarvo/core/domains/inbox/inboxMessage';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { memo } from '@tarvo/ui/memo';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { InboxMessageListItemRightAction } from './InboxMessageListItemRightAction';
import { MessageSummary } from './MessageSummary';
import { useSwipeToDelete } from './useSwipeToDelete';

interface InboxMessageListItemProps {
  message: InboxMessage;
  enableSwipeToDelete: boolean;
  /**
   * The row passes its own message back, so the list can give the same function to all rows.
   */
  onPress(message: InboxMessage): void;
  onDelete(message: InboxMessage): void;
}

export const InboxMessageListItem = memo(function InboxMessageListItem({
  message,
  enableSwipeToDelete,
  onPress,
  onDelete,
}: InboxMessageListItemProps) {
  const remove = () => onDelete(message);
  // Identified by `messageKey`, as `message.id` alone may also belong to an announcement.
  const swipe = useSwipeToDelete(messageKey(message), enableSwipeToDelete, remove);

  // Lifting the finger after a drag can also count as a press; `isEndOfDrag` keeps that from
  // opening the message. On the web, `pan-y` leaves vertical scrolling to the browser.
  return (
    <GestureDetector gesture={swipe.gesture} touchAction="pan-y">
      <View style={styles.frame} onLayout={swipe.onRowLayout}>
        <Animated.View style={swipe.rowStyle}>
          <Touchable
            activeOpacity={0.6}
            testID={TEST_IDS.inboxPage.inboxList.getInboxItem(message.id)}
            onPress={() => swipe.isEndOfDrag() || onPress(message)}
          >
            <MessageSummary message={message} />
          </Touchable>
          {enableSwipeToDelete && (
            <Animated.View style={[styles.actionArea, swipe.actionAreaStyle]}>
              <InboxMessageListItemRightAction onDelete={remove} onLayout={swipe.onActionLayout} />
            </Animated.View>
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
});

/**
 * The action area starts at 100% from the left, so the frame must clip it or it would show beside
 * the row at rest.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  actionArea: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: '100%',
    flexDirection: 'row',
    backgroundColor: COLORS.red,
  },
});
