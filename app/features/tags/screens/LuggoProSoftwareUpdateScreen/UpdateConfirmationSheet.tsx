/*
 * Asks the user to confirm a software update and logs how they answered. The parent owns the
 * visibility, so every way out ends in onClose, and only proceeding calls onProceed as well. Each
 * way out logs a tap of its own first.
 */
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';

interface UpdateConfirmationSheetProps {
  visible: boolean;
  tagName?: string;
  onProceed(): void;
  onClose(): void;
}

/**
 * The name falls back to an empty string because no tag is chosen until the first press on an
 * update button, while the sheet is rendered from the start.
 */
export function UpdateConfirmationSheet({
  visible,
  tagName = '',
  onProceed,
  onClose,
}: UpdateConfirmationSheetProps) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProFirmwareUpdateModal });

  function proceed() {
    logTap('luggoProSoftwareUpdateFirmwareUpdateModalProceedTap', {
      button_name: COMMON_PERMISSION_STATUS_MAPPING.PROCEED,
    });
    // Starts the update before asking to close, so the overlay is already requested when the sheet
    // goes away.
    onProceed();
    onClose();
  }

  function cancel() {
    logTap('luggoProSoftwareUpdateFirmwareUpdateModalCancelTap', {
      button_name: COMMON_PERMISSION_STATUS_MAPPING.CANCEL,
    });
    onClose();
  }

  // Handles the modal's own onDismiss, apart from the two buttons, and keeps the parent's state in
  // step with it.
  function dismissed() {
    logTap('luggoProSoftwareUpdateCloseFirmwareUpdateModalTap');
    onClose();
  }

  return (
    <CustomBottomSheetModal
      visible={visible}
      onDismiss={dismissed}
      modalTrackingName="luggoProModalFirmwareUpdateModal"
      title={t('luggo_pro_software_update_confirmation_title')}
      message={t('luggo_pro_software_update_confirmation_body', tagName)}
      buttons={[
        { children: t('luggo_pro_software_update_confirmation_proceed'), onPress: proceed },
        { children: t('generic_cancel'), variant: 'secondaryWhite', onPress: cancel },
      ]}
    />
  );
}
