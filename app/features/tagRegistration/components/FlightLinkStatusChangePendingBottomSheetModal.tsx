/*
 * A bottom sheet that tells the user of a pending flight link status and offers a single button to
 * dismiss it.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { CustomBottomSheetModalProps } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';

export function FlightLinkStatusChangePendingBottomSheetModal(sheet: CustomBottomSheetModalProps) {
  const { t } = useSprintfTranslation();
  // `sheet` is spread last, so a caller can replace the title, message or buttons.
  return (
    <CustomBottomSheetModal
      title={t('luggo_flight_link_pending_status_title')}
      message={t('luggo_flight_link_pending_status_message')}
      buttons={[{ children: t('generic_ok'), dismissOnPress: true }]}
      {...sheet}
    />
  );
}
