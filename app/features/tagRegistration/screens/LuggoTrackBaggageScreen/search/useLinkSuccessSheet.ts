/*
 * Tells the user that tags were linked to a flight, in a form that depends on where they are at
 * that moment. The hook gives back a function to call once linking has succeeded; it builds one
 * message and shows it either as the title of a sheet or in a snackbar.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { COMMON_PERMISSION_STATUS_MAPPING } from '@tarvo/core/analytics/labels/dialogs';
import { FIREBASE_SCREEN_NAME_MAPPING } from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useFrontCheck } from '@tarvo/core/navigation/front';
import { useCustomBottomSheetModalContext } from '@tarvo/ui/providers/bottomSheet/CustomBottomSheetModalProvider';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { linkedMessage } from '../linkedMessage';

/**
 * Shared by the OK button and by closing the sheet otherwise. Only the button's event carries a
 * button_name, which tells the two apart.
 */
const CLOSE_TAP = 'luggoProLinkFlightCloseLinkFlightSuccessModalByOutSideTap';

/** On the app's own sheet, which stays up while this screen goes. Whoever has left already gets a bar instead. */
export function useLinkSuccessSheet() {
  const { t } = useSprintfTranslation();
  const [open, dismiss] = useCustomBottomSheetModalContext();
  const logTap = useLogTap({ screen_name: FIREBASE_SCREEN_NAME_MAPPING.linkFlightSuccessModal });
  const { showSnackbar } = useSnackbar();
  const isInFront = useFrontCheck();

  return (tags: LuggoTag[], flightNumber?: string) => {
    const title = linkedMessage(t, tags, flightNumber);
    // Asked when the result arrives and not when the hook renders, because the user may have left
    // while the request was running.
    if (!isInFront()) return showSnackbar({ type: 'info', message: title });
    open({
      modalTrackingName: 'luggoProModalFlightLinkedModal',
      title,
      buttons: [
        {
          children: t('generic_ok'),
          dismissOnPress: true,
          onPress: () => logTap(CLOSE_TAP, { button_name: COMMON_PERMISSION_STATUS_MAPPING.OK }),
          testID: TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen.SUCCESS_MODAL.OK_BUTTON,
        },
      ],
      onDismiss() {
        // This handler has to close the sheet itself through dismiss, besides logging.
        logTap(CLOSE_TAP);
        dismiss();
      },
    });
  };
}
