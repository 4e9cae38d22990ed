import type { LuggoTag } from '@tarvo/api/records';
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { isLuggoPro } from '@tarvo/core/domains/tags/tagModel';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCustomBottomSheetModalContext } from '@tarvo/ui/providers/bottomSheet/CustomBottomSheetModalProvider';
import { TEST_IDS } from '@tarvo/ui/testIds';

const CLOSE_TAP = 'luggoProLinkFlightCloseLinkFlightSuccessModalByOutSideTap';

/** On the app's own sheet, which stays up while this screen goes. */
export function useLinkSuccessSheet() {
  const { t } = useSprintfTranslation();
  const [open, dismiss] = useCustomBottomSheetModalContext();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.linkFlightSuccessModal });

  return (tags: LuggoTag[], flightNumber?: string) =>
    open({
      modalTrackingName: 'luggoProModalFlightLinkedModal',
      title: t(
        tags.some(isLuggoPro)
          ? 'luggo_link_flight_charge_device_message'
          : 'luggo_link_flight_basic_tag_linked_message',
        tags.map(({ name }) => name).join(', '),
        flightNumber || '-',
      ),
      buttons: [
        {
          children: t('generic_ok'),
          dismissOnPress: true,
          onPress: () => logTap(CLOSE_TAP, { button_name: COMMON_PERMISSION_STATUS_MAPPING.OK }),
          testID: TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen.SUCCESS_MODAL.OK_BUTTON,
        },
      ],
      onDismiss() {
        logTap(CLOSE_TAP);
        dismiss();
      },
    });
}
