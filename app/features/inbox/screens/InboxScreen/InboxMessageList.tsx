/*
 * Shows the messages it is given in a list with pull-to-refresh, and hands presses and deletions
 * to its caller. It keeps no state of its own. The empty view and the footer both stand behind
 * `Answered` with the same questions, so that a failed fetch is not passed off as an empty inbox
 * or a complete list.
 */
import { type InboxMessage, isAnnouncementMessage, messageKey } from '@tarvo/core/domains/inbox/inboxMessage';
import type { Question } from '@tarvo/core/http/question';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { PullToRefresh } from '@tarvo/platform/pullToRefresh';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { InboxMessageListEmptyView } from './InboxMessageListEmptyView';
import { InboxMessageListItem } from './InboxMessageListItem';

const debug = debugLogger('tarvo:app:screens:InboxScreen:InboxMessageList');

interface InboxMessageListProps {
  isLoading: boolean;
  /**
   * Already narrowed to the selected category.
   */
  messages: InboxMessage[];
  /**
   * The fetches that `messages` rests on. An empty array means an empty inbox only once these are
   * answered.
   */
  questions: Question[];
  refreshing: boolean;
  onRefresh(): void;
  onInboxMessageItemPress(message: InboxMessage): void;
  /**
   * Not reached for announcements, whose rows have swiping turned off.
   */
  onInboxMessageItemDelete(message: InboxMessage): void;
}

/**
 * Defined outside the component to keep its identity; a new function on each render would make the
 * list remount its separators.
 */
const InboxMessageListItemSeparator = () => <Divider color={COLORS.separatorGray} style={styles.separator} />;

export function InboxMessageList({
  isLoading,
  messages,
  questions,
  refreshing,
  onRefresh,
  onInboxMessageItemPress,
  onInboxMessageItemDelete,
}: InboxMessageListProps) {
  const { bottom } = useCachedSafeAreaInsets();

  useEffect(() => {
    debug('isLoading=%s, messages.length=%d', isLoading, messages.length);
  }, [isLoading, messages.length]);

  // Keys come from `messageKey` because an announcement and an inbox message can have the same id.
  // The footer is left out of an empty list, where the empty component already shows the state of
  // the questions. `flexGrow` lets that empty view fill the height, and the bottom inset keeps the
  // last row clear of the screen's edge.
  return (
    <LoadingFadeView isLoading={isLoading}>
      <FlatList
        data={messages}
        keyExtractor={messageKey}
        renderItem={({ item }) => (
          <InboxMessageListItem
            message={item}
            enableSwipeToDelete={!isAnnouncementMessage(item)}
            onPress={onInboxMessageItemPress}
            onDelete={onInboxMessageItemDelete}
          />
        )}
        ItemSeparatorComponent={InboxMessageListItemSeparator}
        ListEmptyComponent={
          <Answered by={questions}>
            <InboxMessageListEmptyView />
          </Answered>
        }
        // The other of the two lists that the messages come from may still be missing.
        ListFooterComponent={messages.length > 0 ? <Answered by={questions}>{null}</Answered> : null}
        refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
        contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom }}
      />
    </LoadingFadeView>
  );
}

const styles = StyleSheet.create({ separator: { marginHorizontal: SPACINGS.c20 } });
