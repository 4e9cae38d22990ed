/*
 * Holds the state, texts and logging of the two confirmation sheets on the booking details page.
 * The caller draws the returned sheet props and wires the two ask functions to its buttons. Asking
 * opens a sheet, and an answer is logged and closes it; agreement also opens the e-mail
 * verification screen, with a flag that tells modification from cancellation. Nothing is changed
 * on the booking itself here.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import { MESSAGE_MAPPING } from '@tarvo/core/analytics/labels/parking';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import type { CustomBottomSheetModalProps } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';

const IDS = TEST_IDS.parkingBookDetailPage.landingPage;
/**
 * The analytics names for the two answers, kept apart from the translated button texts so that the
 * logged value does not vary with the user's language.
 */
const MODIFY_ANSWERS = MESSAGE_MAPPING.parkingBookingDetailEditConfirmToast;

const leaveBreadcrumb = (text: string) => logUserAction(text, 'ParkingBookingDetailsScreen');

/** The questions before a modification and before a cancellation. Both lead to the e-mail check. */
export function useChangeSheets(bookRefNo: string, parkingBooking?: ParkingBooking) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { logButtonClick } = useTrackingHelper();
  const logTap = useLogTap();
  const [isModifyShown, showModify, hideModify] = useCustomBottomSheetModal();
  const [isCancelShown, showCancel, hideCancel] = useCustomBottomSheetModal();

  // Attaches the booking reference to the answer, which works even while the booking is still
  // undefined because the reference is passed in separately.
  const logAnswer = (buttonName: ButtonName, selected: string) =>
    logButtonClick({
      buttonName,
      firebase: { eventType: 'message', eventParams: { selected, bookingReferenceNumber: bookRefNo } },
    });

  // The next screen requires a booking in its parameters, so without one the answer is logged and
  // the sheet closes, but no navigation takes place.
  function checkEmail(isModify: boolean) {
    if (parkingBooking)
      navigation.navigate('ParkingBookingEmailVerificationScreen', { isModify, parkingBooking });
  }

  // "Cancel" here means declining to modify; it has nothing to do with cancelling the booking,
  // which is the other sheet's matter.
  function answerModify(isAgreed: boolean) {
    leaveBreadcrumb(`Pressed "${isAgreed ? 'Proceed' : 'Cancel'}" button in modify booking bottom sheet`);
    logAnswer(
      'parkingBookingDetailEditConfirmToast',
      isAgreed ? MODIFY_ANSWERS.generic_proceed : MODIFY_ANSWERS.generic_cancel,
    );
    if (isAgreed) checkEmail(true);
    hideModify();
  }

  // The answer is a fixed English word used for the breadcrumb, the analytics event and the
  // decision, while the button shows its translation. Only Yes goes on to the e-mail check.
  function answerCancel(answer: 'Yes' | 'No') {
    leaveBreadcrumb(`Pressed "${answer}" button in cancel booking bottom sheet`);
    hideCancel();
    logAnswer('parkingBookingCancel', answer);
    if (answer === 'Yes') checkEmail(false);
  }

  const modifySheet: CustomBottomSheetModalProps = {
    visible: isModifyShown,
    onDismiss: hideModify,
    title: t('parking_booking_modify_popup_title'),
    message: t('parking_booking_modify_popup_subtitle'),
    buttons: [
      { children: t('generic_proceed'), onPress: () => answerModify(true), testID: IDS.EDIT_NEXT_BUTTON },
      {
        children: t('generic_cancel'),
        variant: 'secondaryWhite',
        onPress: () => answerModify(false),
        testID: IDS.EDIT_CANCEL_BUTTON,
      },
    ],
  };

  // Dismissing the sheet calls hideCancel directly, so it closes without logging an answer; the
  // modify sheet does the same with hideModify.
  const cancelSheet: CustomBottomSheetModalProps = {
    visible: isCancelShown,
    onDismiss: hideCancel,
    title: t('parking_booking_cancel_popup_title'),
    message: t('parking_booking_cancel_popup_subtitle'),
    buttons: [
      { children: t('generic_no'), onPress: () => answerCancel('No'), testID: IDS.CANCEL_NO_BUTTON },
      {
        children: t('generic_yes'),
        variant: 'secondaryWhite',
        onPress: () => answerCancel('Yes'),
        testID: IDS.CANCEL_YES_BUTTON,
      },
    ],
  };

  return {
    modifySheet,
    cancelSheet,
    // Leaves a breadcrumb and logs the tap before the sheet opens, so the opening is recorded even
    // if the user dismisses the sheet unanswered.
    askToModify() {
      leaveBreadcrumb('Pressed edit icon button');
      logTap('parkingBookingDetailEditIcon');
      showModify();
    },
    askToCancel() {
      leaveBreadcrumb('Pressed "Cancel Booking" button');
      logTap('parkingBookingCancelButton');
      showCancel();
    },
  };
}
