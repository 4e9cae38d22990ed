/*
 * Puts the inbox together from the category chips, the retention banner, the message list and the
 * manage sheets. `useInboxList` supplies the messages, the state of their fetches and the actions;
 * the screen itself keeps only the selected category and whether the manage sheet is open. The
 * chips receive all messages, while the list and the sheets share the same narrowed selection, so
 * that a bulk action covers what the user is looking at. When such an action ends, the messages
 * are fetched again.
 */
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { type InboxMessageCategoryType, messagesInCategory } from '@tarvo/core/domains/inbox/categories';
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageParams } from '../../messageEvents';
import { CategorySelector } from './CategorySelector';
import { InboxMessageList } from './InboxMessageList';
import { ManageSheets } from './ManageSheets';
import { RetentionDaysBanner } from './RetentionDaysBanner';
import { useInboxList } from './useInboxList';

export function InboxScreen() {
  const { t } = useSprintfTranslation();
  const logItemTap = useLogItemTap();
  const navigation = useTypedNavigation();
  // `questionsOf` gives the fetches that a category depends on. The chips use it for their counts
  // and the list for its empty and incomplete states.
  const {
    messages,
    questionsOf,
    retentionDays,
    isLoading,
    isRefreshing,
    fetchMessages,
    refresh,
    deleteMessage,
  } = useInboxList();
  // The screen also returns to "all" after a bulk deletion, which would otherwise leave the user
  // in a category just emptied.
  const [category, setCategory] = useState<InboxMessageCategoryType>('all');
  const [isManaging, showManageSheet, hideManageSheet] = useCustomBottomSheetModal();
  // Worked out on each render and not stored, so a fetch or a deletion reaches the list and the
  // sheets together.
  const listed = messagesInCategory(messages, category);

  useLogPageEvent({ pageName: 'inbox', firebase: { eventType: 'screen' } });
  // The options icon depends on the whole inbox and not on `listed`: it stays while another
  // category still has messages, and goes when there are none at all.
  useHeaderNavigationV2({
    headerTitle: t('inbox_list_message_title'),
    headerLeftButtonTestID: TEST_IDS.inboxPage.headerLeftButtonTestID,
    headerRightButtonIcon: messages.length > 0 ? 'icOptions/icOptions' : undefined,
    headerRightButtonTestID: TEST_IDS.inboxPage.headerRightButtonTestID,
    onHeaderRightButtonPress() {
      logUserAction('Pressed manage button', 'InboxScreen');
      showManageSheet();
    },
  });

  // Hands over the message itself, whereas the screen for links is given only a type and a content
  // id.
  function openMessage(message: InboxMessage) {
    navigation.navigate('InboxMessageScreen', { message });
    logItemTap('inboxMessageOpen', messageParams(message));
  }

  // The banner needs a positive number of days, so 0 hides it, while 30 gives "kept for 30 days".
  // Important notices go without it whatever the number.
  return (
    <View style={styles.page} testID={TEST_IDS.inboxPage.pageView}>
      <CategorySelector
        messages={messages}
        questionsOf={questionsOf}
        selectedCategory={category}
        onSelectCategory={setCategory}
      />
      {retentionDays > 0 && category !== 'importantNotices' && (
        <RetentionDaysBanner>
          {t('inbox_list_message_retention_days_text', retentionDays)}
        </RetentionDaysBanner>
      )}
      <InboxMessageList
        isLoading={isLoading}
        messages={listed}
        questions={questionsOf(category)}
        refreshing={isRefreshing}
        onRefresh={refresh}
        onInboxMessageItemPress={openMessage}
        onInboxMessageItemDelete={deleteMessage}
      />
      <ManageSheets
        visible={isManaging}
        category={category}
        messages={listed}
        onClose={hideManageSheet}
        onEnd={fetchMessages}
        onDeleted={() => setCategory('all')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.white } });
