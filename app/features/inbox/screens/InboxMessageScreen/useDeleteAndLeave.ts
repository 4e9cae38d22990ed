/*
 * Deletes one inbox message, and goes back only when the backend has confirmed it; after a failure
 * the screen stays, so that the user can try again. The callbacks are handed to the `mutate` call
 * itself, which is what silences them once the screen has unmounted.
 */
import { useMetaInboxDeleteMessagesMutation } from '@tarvo/core/domains/content/queries/inbox';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';

/** Neither outcome is told to a user who has left. */
export function useDeleteAndLeave(messageId: string) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const navigation = useTypedNavigation();
  const [, { mutate, isPending }] = useMetaInboxDeleteMessagesMutation();

  function deleteAndLeave(onEnd?: (isDeleted: boolean) => void) {
    mutate(
      { query: { ids: messageId } },
      {
        // `onEnd` runs before `goBack`, while the caller's screen is still there to react to it.
        onSuccess() {
          showSnackbar({ message: t('inbox_banner_delete_message_title') });
          onEnd?.(true);
          navigation.goBack();
        },
        onError() {
          showSnackbar({ type: 'error', message: t('inbox_list_message_delete_all_messages_error') });
          onEnd?.(false);
        },
      },
    );
  }

  return { deleteAndLeave, isDeleting: isPending };
}
