import { useMetaInboxDeleteMessagesMutation } from '@tarvo/core/domains/content/queries/inbox';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';

/** A failure changes nothing, and neither does an answer that comes after the user has left. */
export function useDeleteAndLeave(messageId: string) {
  const { t } = useSprintfTranslation();
  const { showSnackbar } = useSnackbar();
  const navigation = useTypedNavigation();
  const [, { mutate, isPending }] = useMetaInboxDeleteMessagesMutation();

  function deleteAndLeave(onDeleted?: () => void) {
    mutate(
      { query: { ids: messageId } },
      {
        onSuccess() {
          showSnackbar({ message: t('inbox_banner_delete_message_title') });
          onDeleted?.();
          navigation.goBack();
        },
      },
    );
  }

  return { deleteAndLeave, isDeleting: isPending };
}
