/*
 * Asks for a yes or no before a deletion, in a bottom sheet whose visibility and callbacks belong
 * to the caller. While isDeleting is true the yes button shows its loading state; closing the
 * sheet afterwards is the caller's task.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';

interface ConfirmDeletionSheetProps {
  visible: boolean;
  title?: string;
  isDeleting: boolean;
  onYes(): void;
  onNo(): void;
  onDismiss(): void;
}

export function ConfirmDeletionSheet({ isDeleting, onYes, onNo, ...sheet }: ConfirmDeletionSheetProps) {
  const { t } = useSprintfTranslation();
  return (
    <CustomBottomSheetModal
      {...sheet}
      buttons={[
        { children: t('generic_yes'), isCompact: false, isLoading: isDeleting, onPress: onYes },
        { children: t('generic_no'), isCompact: false, variant: 'secondaryWhite', onPress: onNo },
      ]}
    />
  );
}
