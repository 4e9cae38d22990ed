/*
 * Shows one message in full and ties together what can be done with it: marking it read, following
 * its links, giving feedback and deleting it. The trash button in the header opens a confirmation
 * sheet, and a yes there runs the deletion, which also leaves the screen. The feedback flow
 * receives the same deletion function, so both ways share one implementation. Messages arrive
 * either from the list or as the server's record, and both are drawn alike.
 */
import type { InboxRecord } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { type InboxMessage, isAnnouncementMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { useInboxMessageLinksHandler } from '@tarvo/ui/hooks/useInboxMessageLinksHandler';
import { FeedbackBottomSheetModal } from '@tarvo/ui/organisms/FeedbackBottomSheetModal/FeedbackBottomSheetModal';
import { InboxMessageView } from '@tarvo/ui/organisms/InboxMessageView/InboxMessageView';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ConfirmDeletionSheet } from '../../components/ConfirmDeletionSheet';
import { messageParams } from '../../messageEvents';
import { useDeleteAndLeave } from './useDeleteAndLeave';
import { useMarkReadOnMount } from './useMarkReadOnMount';
import { useMessageFeedback } from './useMessageFeedback';

/** Give each message a view of its own, by `key`. */
export function InboxMessageScreenView({ message }: { message: InboxMessage | InboxRecord }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // An announcement gets no trash icon, so the header offers no way to the confirmation sheet.
  const isImportant = isAnnouncementMessage(message);
  const [isConfirming, showConfirmation, hideConfirmation] = useCustomBottomSheetModal();
  // The id is turned into a string, the same form that messageParams gives it for the log.
  const { deleteAndLeave, isDeleting } = useDeleteAndLeave(String(message.id));
  // Must come before the links handler, which needs onFeedbackLinkPress to open the feedback sheet
  // from a link in the message.
  const { onFeedbackLinkPress, feedbackSheet } = useMessageFeedback(deleteAndLeave);
  const { onInboxMessageLinkPress } = useInboxMessageLinksHandler({ onFeedbackLinkPress });

  // Tied to the mount, which is why each message needs its own key: a view reused for the next
  // message would not mount again, and that message could stay unread.
  useMarkReadOnMount(message);
  useHeaderNavigationV2({
    headerLeftButtonTestID: TEST_IDS.inboxPage.inboxMessageScreen.headerLeftButtonTestID,
    headerRightButtonIcon: isImportant ? undefined : 'icTrash/icTrash',
    onHeaderRightButtonPress: showConfirmation,
  });

  // The callback learns whether the deletion succeeded. The sheet closes either way, so a failure
  // returns the reader to the message, and the tap is logged only for a message that is really
  // gone.
  const confirmDeletion = () =>
    deleteAndLeave((isDeleted) => {
      hideConfirmation();
      if (isDeleted) logTap('inboxDetailDeleteMessage', messageParams(message));
    });

  return (
    <>
      <PageContainer>
        <InboxMessageView
          isImportantMessage={isImportant}
          title={message.title}
          message={message.body}
          messageType={message.type}
          timestamp={message.deliveryTimestamp}
          links={message.links}
          onMessageLinkPress={onInboxMessageLinkPress}
        />
      </PageContainer>
      <ConfirmDeletionSheet
        visible={isConfirming}
        title={t('inbox_detail_delete_message_title')}
        isDeleting={isDeleting}
        onYes={confirmDeletion}
        onNo={hideConfirmation}
        onDismiss={hideConfirmation}
      />
      <FeedbackBottomSheetModal feedbackModalTrackingName="inboxMessageFeedbackModal" {...feedbackSheet} />
    </>
  );
}
