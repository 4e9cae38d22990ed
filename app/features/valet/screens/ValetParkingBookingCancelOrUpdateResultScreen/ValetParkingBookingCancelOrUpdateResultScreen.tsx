/*
 * Tells the driver that a booking was amended or cancelled and shows its card. One flag from the
 * route picks both the wording and the status, and either way out leads to the landing screen.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { StepPage } from '../../components/StepPage';
import { ValetParkingBookingRecordCard } from '../../components/ValetParkingBookingRecordCard';

const IDS = TEST_IDS.valetParkingBookDetailPage.resultView;

export function ValetParkingBookingCancelOrUpdateResultScreen({
  route,
}: ScreenProps<'ValetParkingBookingCancelOrUpdateResultScreen'>) {
  const navigation = useTypedNavigation();
  const { bookingDetails, isEditBooking } = route.params;
  const { t } = useSprintfTranslation();

  // Pops to the top first, so that the finished steps do not remain on the stack behind the
  // landing screen.
  function goToLanding() {
    navigation.popToTop();
    navigation.navigate('GeneralStack', { screen: 'ValetParkingBookingLandingScreen', params: {} });
  }

  // Only the button is logged; the header's left button goes to the landing screen directly.
  function finish() {
    logUserAction('Pressed "Done" button', route.name);
    goToLanding();
  }

  useHeaderNavigationV2({
    headerTitle: t('valet_parking_manage_booking_title'),
    onHeaderLeftButtonPress: goToLanding,
  });

  // For a cancellation the status is replaced on a copy, leaving the route's booking untouched,
  // while an amended booking is shown as passed in. The card gets no press handler, so it opens
  // nothing.
  return (
    <StepPage
      image="Valet_Parking/icPaymentTick/ValetE_180"
      imageSize={140}
      title={t(
        isEditBooking
          ? 'valet_parking_edit_booking_updated'
          : 'valet_parking_edit_booking_successfully_cancelled',
      )}
      button={{
        children: t('valet_parking_payment_confirmed_button_done'),
        onPress: finish,
        testID: IDS.CANCEL_OR_UPDATE_DONE_BUTTON,
      }}
      testID={IDS.CANCEL_OR_UPDATE_SCROLL_VIEW}
    >
      {/* The booking is as it was read before the cancellation. */}
      <ValetParkingBookingRecordCard
        bookingDetails={isEditBooking ? bookingDetails : { ...bookingDetails, status: 'CANCELLED' }}
        isResultScreen
      />
    </StepPage>
  );
}
