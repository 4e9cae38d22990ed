/*
 * Bottom sheet that explains where to find a tag's id, with a title and message chosen by isPro
 * and one button to proceed. It keeps no visibility state of its own: the parent passes visible in
 * and learns of the dismissal through onDismiss.
 */
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import type { SheetProps } from '../../hooks/useSheets';

export function TagIdHelpSheet({ isPro, visible, onDismiss }: SheetProps & { isPro: boolean }) {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProHowToFindLuggoIdModal });
  return (
    <CustomBottomSheetModal
      visible={visible}
      modalTrackingName="luggoProModalHowToFindLuggoModal"
      title={t(isPro ? 'luggo_detail_find_pro_id_title' : 'luggo_detail_find_id_title')}
      message={t(isPro ? 'luggo_detail_find_pro_id_subtitle' : 'luggo_detail_find_id_subtitle')}
      buttons={[
        {
          children: t('luggo_detail_find_id_continue_button'),
          variant: 'tertiaryWhite',
          isActiveOpacityDisabled: true,
          dismissOnPress: true,
          // Logs the tap and nothing more; closing the sheet is left to dismissOnPress.
          onPress: () =>
            logTap('luggoProDetailOkProceedTap', { button_name: COMMON_PERMISSION_STATUS_MAPPING.OK }),
        },
      ]}
      onDismiss={() => {
        // The close is logged first, then passed on, since the parent holds the state behind
        // visible.
        logTap('luggoProDetailCloseFindLuggoIDModalTap');
        onDismiss();
      }}
    />
  );
}
