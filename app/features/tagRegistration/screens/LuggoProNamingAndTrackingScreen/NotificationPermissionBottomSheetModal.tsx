/*
 * Asks the user to turn on push notifications, with one button for the settings and one for
 * carrying on without them.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import type { SheetProps } from '../../hooks/useSheets';

interface NotificationPermissionBottomSheetModalProps extends SheetProps {
  onOpenSettings(): void;
  onProceedWithoutNotifications(): void;
}

/**
 * Visibility and dismissal pass straight through to the sheet, and neither button closes it here:
 * the owner has to change its state. Both panning gestures are off, so the sheet cannot be dragged
 * away.
 */
export function NotificationPermissionBottomSheetModal({
  onOpenSettings,
  onProceedWithoutNotifications,
  ...sheet
}: NotificationPermissionBottomSheetModalProps) {
  const { t } = useSprintfTranslation();
  return (
    <CustomBottomSheetModal
      {...sheet}
      enableHandlePanningGesture={false}
      enableContentPanningGesture={false}
      title={t('turn_on_push_notifications')}
      buttons={[
        { children: t('settings_language_settings_button'), onPress: onOpenSettings },
        { children: t('maybe_later'), variant: 'secondaryWhite', onPress: onProceedWithoutNotifications },
      ]}
    />
  );
}
