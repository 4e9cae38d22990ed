/*
 * Asks for the booking's email address before a valet booking is changed or cancelled. The typed
 * address and the reference number are used to read the booking again, and only if that yields one
 * does the flow go on. An amendment continues to the date selection, whereas a cancellation is
 * sent right away and then leads to the result screen. The later screens receive the freshly read
 * booking, not the one from the route params.
 */
import { isValetEmail } from '@tarvo/core/domains/valet/detailsForm';
import { allowedValetChangesOf } from '@tarvo/core/domains/valet/management';
import {
  useParkingValetParkingCancelBookingMutation,
  useParkingValetParkingGetBookingMutation,
} from '@tarvo/core/domains/valet/valetQueries';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { keyboard } from '@tarvo/platform/keyboard';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { useSnackbar } from '@tarvo/ui/providers/snackbar/snackbarContext';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { EMAIL_INPUT } from '../../../booking/components/inputKinds';
import { useBookingToChange } from '../../../booking/hooks/useBookingToChange';
import { useCheckedField } from '../../../booking/hooks/useCheckedField';
import { StepPage } from '../../components/StepPage';

const IDS = TEST_IDS.valetParkingBookDetailPage.emailVerification;

/** The server alone knows whether the address is the booking's. */
export function ValetParkingEmailVerificationScreen({
  route,
}: ScreenProps<'ValetParkingEmailVerificationScreen'>) {
  const navigation = useTypedNavigation();
  const { isEditBooking, bookingDetails } = route.params;
  const { t } = useSprintfTranslation();
  const lang = useBackendLanguage();
  const { showSnackbar } = useSnackbar();
  const [, cancellation] = useParkingValetParkingCancelBookingMutation();
  const email = useCheckedField(isValetEmail, t('parking_email_error_invalid'));
  // Rebuilt on each render from the typed address, and used for both the reading and the
  // cancellation so that they name the same booking.
  const pair = { bookRefNo: bookingDetails.bookRefNo, emailAddress: email.value };
  // The change decides which permission is looked up among the allowed valet changes. showBooking
  // opens the management screen with the fresh details.
  const { readBooking, isReading } = useBookingToChange({
    change: isEditBooking ? 'modify' : 'cancel',
    reading: useParkingValetParkingGetBookingMutation(),
    allowedChangesOf: allowedValetChangesOf,
    showBooking: (fresh) =>
      navigation.navigate('ValetParkingBookingManagementScreen', { bookingDetails: fresh }),
  });

  useHeaderNavigationV2({ headerTitle: t('valet_parking_manage_booking_title') });

  // Takes no notice of the error it is given, so any failure of the reading or the cancellation
  // shows the same message.
  const showError = () =>
    showSnackbar({ message: t('valet_parking_generic_error_dialog_details_ios'), type: 'error' });

  async function change() {
    const fresh = await readBooking(pair);
    // Without a booking there is nothing to change, so neither the date selection nor the
    // cancellation is reached.
    if (!fresh) return;
    if (isEditBooking)
      return navigation.navigate('ValetParkingEditBookingDateSelectionScreen', { bookingDetails: fresh });
    // This must succeed before the result screen opens; a rejection skips the navigation and ends
    // in showError.
    await cancellation.mutateAsync({ body: { lang, ...pair } });
    navigation.navigate('GeneralStack', {
      screen: 'ValetParkingBookingCancelOrUpdateResultScreen',
      params: { bookingDetails: fresh, isEditBooking: false },
    });
  }

  // Handles the press: the keyboard goes away first so that it does not cover the snackbar or the
  // next screen. The catch is needed because the button does not wait for the promise.
  function next() {
    keyboard.dismiss();
    change().catch(showError);
  }

  // The button stays disabled until the address passes the local format check, and shows loading
  // through the reading as well as the cancellation.
  return (
    <StepPage
      image="icEmail100/icEmail100"
      title={t('valet_parking_manage_booking_please_register_email')}
      button={{
        children: t('valet_parking_manage_booking_button_next'),
        disabled: !email.isValid,
        isLoading: isReading || cancellation.isPending,
        onPress: next,
        testID: IDS.EMAIL_NEXT_BUTTON,
      }}
    >
      <TextInputField
        {...email.inputProps}
        {...EMAIL_INPUT}
        title={t('valet_parking_email_address')}
        testID={IDS.EMAIL_INPUT}
      />
    </StepPage>
  );
}
