/*
 * Offers the actions on a whole category in one sheet and asks for confirmation of a deletion in a
 * second. The caller controls the first sheet, this component the second. Choosing to delete
 * closes the first and opens the second, and nothing is deleted before "Yes". Both bulk actions
 * report success or failure as a result; either way `onEnd` follows, and then the sheet closes.
 */
import { TAP_TAGGING_PARAMS_MAPPING as TAPS } from '@tarvo/core/analytics/labels/taps';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { CATEGORIES, type InboxMessageCategoryType } from '@tarvo/core/domains/inbox/categories';
import type { InboxMessage } from '@tarvo/core/domains/inbox/inboxMessage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import type { SheetButton } from '@tarvo/ui/organisms/bottomSheet/SheetButtons';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { ConfirmDeletionSheet } from '../../components/ConfirmDeletionSheet';
import { useBulkActions } from './useBulkActions';

interface ManageSheetsProps {
  /**
   * Governs the manage sheet only; the confirmation stays open after this has become false.
   */
  visible: boolean;
  category: InboxMessageCategoryType;
  /** Those of the category. */
  messages: InboxMessage[];
  onClose(): void;
  /** Also after a failure: what nobody has answered may have been done. */
  onEnd(): void;
  /**
   * Runs only after a successful deletion, and before `onEnd`.
   */
  onDeleted(): void;
}

const logAction = (action: string) => logUserAction(action, 'InboxScreen');

/** The sheet that acts on a whole category, and the question before deleting one. */
export function ManageSheets({ visible, category, messages, onClose, onEnd, onDeleted }: ManageSheetsProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const { showSnackbar } = useSnackbar();
  const { deleteAll, markAllRead, isDeleting, isMarking } = useBulkActions(messages);
  const [isConfirming, showConfirmation, hideConfirmation] = useCustomBottomSheetModal();
  // Absent for a category that cannot be deleted, such as important notices. The delete button is
  // then left out, so the confirmation cannot be reached.
  const { deletion } = CATEGORIES[category];
  // The category's name as it fits into a sentence, for example "baggage arrival notices" in "Mark
  // all baggage arrival notices as read".
  const words = t(CATEGORIES[category].words);
  const markText = t('inbox_list_popup_manage_mark_all_read_in_category', words);

  // One general text serves a failed marking as well as a failed deletion.
  const showFailure = () =>
    showSnackbar({ type: 'error', message: t('inbox_list_message_delete_all_messages_error') });

  // For the sheet's buttons, which log which of them was pressed. Dismissing the sheet goes
  // straight to `onClose` and logs no tap.
  function closeManage(tap: string) {
    onClose();
    logTap('inboxDeleteAllMessages', { tap });
  }

  function closeConfirmation(tap: string) {
    hideConfirmation();
    logTap('inboxDeleteAllMessagesConfirm', { tap });
  }

  function askToDelete() {
    logAction(`Delete all for category "${category}"`);
    closeManage(TAPS.inboxDelete);
    showConfirmation();
  }

  // The sheet stays open until the answer is in, because its button shows the progress through
  // `isMarking`.
  async function markRead() {
    logAction(`Mark all as read for category "${category}"`);
    if (await markAllRead())
      showSnackbar({ message: t('inbox_list_mark_all_read_in_category_success', words) });
    else showFailure();
    onEnd();
    closeManage(markText);
  }

  function cancel() {
    logAction('Pressed "Cancel" on manage all options');
    closeManage(TAPS.inboxCancel);
  }

  // `onDeleted` makes the caller switch category, but `words` and `deletion` here still belong to
  // the render in which "Yes" was pressed, so the success text names the category that was
  // deleted. After a failure the category stays selected.
  async function confirmDeletion() {
    logAction('Pressed "Yes" on delete all confirmation');
    if (await deleteAll()) {
      if (deletion) showSnackbar({ message: t(deletion.success, words) });
      onDeleted();
    } else showFailure();
    onEnd();
    closeConfirmation(TAPS.inboxConfirm);
  }

  function declineDeletion() {
    logAction('Pressed "No" on delete all confirmation');
    closeConfirmation(TAPS.inboxCancel);
  }

  // Three buttons where deletion is possible, otherwise two.
  const buttons: SheetButton[] = [
    ...(deletion ? [{ children: t(deletion.button, words), isCompact: false, onPress: askToDelete }] : []),
    { children: markText, isCompact: false, isLoading: isMarking, onPress: markRead },
    { children: t('generic_cancel'), isCompact: false, variant: 'secondaryWhite', onPress: cancel },
  ];

  return (
    <>
      <CustomBottomSheetModal visible={visible} buttons={buttons} onDismiss={onClose} />
      <ConfirmDeletionSheet
        visible={isConfirming}
        title={deletion && t(deletion.confirmation, words)}
        isDeleting={isDeleting}
        onYes={confirmDeletion}
        onNo={declineDeletion}
        onDismiss={hideConfirmation}
      />
    </>
  );
}
