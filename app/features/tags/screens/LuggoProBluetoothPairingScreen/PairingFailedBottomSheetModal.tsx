/*
 * Tells the user that a pairing attempt failed. It keeps no state: the caller owns visible and
 * clears it in onDismiss, and the single button has no handler beyond asking for the dismissal.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';

export function PairingFailedBottomSheetModal({
  visible,
  onDismiss,
}: {
  visible: boolean;
  onDismiss(): void;
}) {
  const { t } = useSprintfTranslation();
  return (
    <CustomBottomSheetModal
      visible={visible}
      onDismiss={onDismiss}
      enableContentPanningGesture={false}
      enableHandlePanningGesture={false}
      title={t('luggo_pro_failed_to_connect')}
      message={t('luggo_pro_failed_to_connect_message')}
      buttons={[{ children: t('luggo_pro_failed_to_connect_ok_button'), dismissOnPress: true }]}
    />
  );
}
