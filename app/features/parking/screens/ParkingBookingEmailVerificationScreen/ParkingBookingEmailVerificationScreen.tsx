/*
 * Asks for the booking's email address before a parking booking is modified or cancelled; the
 * route's isModify flag selects which. A matching address leads to a fresh read of the booking,
 * and only when that read yields a booking does the flow go on. Modifying then opens the date
 * selection screen, while cancelling sends the cancellation and ends on the refund or landing
 * screen. A mismatch and a failed request both end in the same generic error snackbar.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import {
  readFreshParkingBooking,
  useParkingParkingCancelBookingMutation,
} from '@tarvo/core/domains/parking/carParkQueries';
import { allowedParkingChangesOf } from '@tarvo/core/domains/parking/management';
import { useWrite } from '@tarvo/core/http/useWrite';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { validateEmail } from '@tarvo/core/text/validators';
import { keyboard } from '@tarvo/platform/keyboard';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { EMAIL_INPUT } from '../../../booking/components/inputKinds';
import { ResultMessage } from '../../../booking/components/ResultMessage';
import { useBookingToChange } from '../../../booking/hooks/useBookingToChange';
import { useCheckedField } from '../../../booking/hooks/useCheckedField';

const IDS = TEST_IDS.parkingBookDetailPage.verificationPage;

/**
 * Page name, tap names and button label for each flow. Keeping them in one table means the rest of
 * the screen reads from mode and branches on isModify only where the behaviour itself differs.
 */
const MODES = {
  modify: {
    page: 'parkingBookingModifyEmailVerification',
    confirm: 'parkingBookingModifyConfirm',
    close: 'parkingBookingModifyEmailVerificationScreenClose',
    button: 'parking_booking_email_verification_submit_button',
  },
  cancel: {
    page: 'parkingBookingCancelEmailVerification',
    confirm: 'parkingBookingCancelConfirm',
    close: 'parkingBookingCancelEmailVerificationScreenClose',
    button: 'parking_booking_confirm_cancel_button',
  },
} as const;

export function ParkingBookingEmailVerificationScreen({
  route,
}: ScreenProps<'ParkingBookingEmailVerificationScreen'>) {
  const navigation = useTypedNavigation();
  const { isModify, parkingBooking } = route.params;
  const { bookRefNo, emailAddress } = parkingBooking;
  const mode = isModify ? MODES.modify : MODES.cancel;
  const eventParams = { bookingReferenceNumber: bookRefNo };
  const { t } = useSprintfTranslation();
  const lang = useBackendLanguage();
  const logTap = useLogTap();
  const { showSnackbar } = useSnackbar();
  const [, cancellation] = useParkingParkingCancelBookingMutation();
  // The hook is told which change is wanted and how to derive the allowed changes from a booking.
  // Its readBooking may resolve without a booking, so callers have to check the result.
  const { readBooking, isReading } = useBookingToChange({
    change: isModify ? 'modify' : 'cancel',
    reading: useWrite({ mutationFn: readFreshParkingBooking }),
    allowedChangesOf: allowedParkingChangesOf,
    // Going back returns to the screen that opened this one.
    showBooking: () => navigation.goBack(),
  });
  // Typing hides the validation message, but the confirm button stays disabled until the value is
  // valid.
  const email = useCheckedField(validateEmail, t('verify_email_invalid_email_error_message'), {
    isErrorHiddenByTyping: true,
  });

  useLogPageEvent({ pageName: mode.page, firebase: { eventType: 'screen', eventParams } });
  useHeaderNavigationV2({
    headerTitle: t('parking_booking_email_verification_title'),
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
    // Replaces the header's back action so that the close tap is logged, which means it has to
    // call goBack itself.
    onHeaderLeftButtonPress() {
      logTap(mode.close, eventParams);
      navigation.goBack();
    },
  });

  // Shared by the address mismatch and by rejected requests, so the user sees one message for
  // both.
  const showError = () =>
    showSnackbar({ message: t('parking_booking_generic_error_message'), type: 'error' });

  // Runs only from change, after the fresh read has succeeded. It has no catch of its own: a
  // rejected mutation travels through change to the handler in confirm.
  async function cancel() {
    const { data } = await cancellation.mutateAsync({ body: { lang, bookRefNo, emailAddress: email.value } });
    // A missing or zero refund amount skips the refund screen, as there is no sum to show. With
    // refundAmt 0 the user lands on the landing screen; with 120 the refund screen opens showing
    // 120.
    if (!data?.refundAmt) return navigation.navigate('ParkingBookingLandingScreen');
    navigation.navigate('ParkingBookingRefundScreen', {
      bookRefNo,
      emailAddress,
      refundCurrency: data.refundCurrency || t('generic_currency_vmc'),
      refundAmount: data.refundAmt,
      // Uses the global navigation ref because this callback is run later from the refund screen,
      // not from this one.
      onConfirmPress: () => navigationRef.navigate('ParkingBookingLandingScreen'),
    });
  }

  // The edit flow receives the freshly read booking, not the copy in the route params, so it
  // starts from current data. An empty read stops here without navigating or showing the snackbar.
  async function change() {
    const fresh = await readBooking({ bookRefNo, emailAddress: email.value });
    if (!fresh) return;
    if (isModify) navigation.navigate('ParkingBookingEditDateSelectionScreen', { parkingBooking: fresh });
    else await cancel();
  }

  // The typed address is compared with the route's booking before any request goes out, ignoring
  // letter case, so an all-lowercase entry matches an address stored with capitals. Surrounding
  // spaces aren't trimmed here.
  function confirm() {
    keyboard.dismiss();
    logTap(mode.confirm, eventParams);
    if (email.value.toLowerCase() === emailAddress.toLowerCase()) change().catch(showError);
    else showError();
  }

  return (
    <PageContainer contentContainerStyle={styles.content} testID={IDS.PAGE_VIEW}>
      <ResultMessage
        image="icEmail100/icEmail100"
        title={t('parking_booking_email_verification_header', bookRefNo)}
      />
      <TextInputField
        {...email.inputProps}
        {...EMAIL_INPUT}
        aria-label={t('parking_booking_email_title')}
        testID={IDS.EMAIL_INPUT}
      />
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        disabled={!email.isValid}
        isLoading={isReading || cancellation.isPending}
        onPress={confirm}
        testID={IDS.NEXT_BUTTON}
      >
        {t(mode.button)}
      </PillButton>
    </PageContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c30 } });
