/*
 * Tells the user that a booking change costs nothing extra, then leads on to the booking details
 * with a success flag.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { ResultMessage } from '../../../booking/components/ResultMessage';

const IDS = TEST_IDS.parkingBookDetailPage.editBookingPage.noExtraPaymentView;

export function ParkingBookingNoExtraPaymentScreen({
  route,
}: ScreenProps<'ParkingBookingNoExtraPaymentScreen'>) {
  const { t } = useSprintfTranslation();
  const navigation = useHeaderNavigationV2();

  return (
    <ActionPage
      testID={IDS.PAGE_VIEW}
      action={{
        children: t('parking_booking_no_extra_charge_continue_button'),
        // The route params are forwarded as they are, so they have to carry what the details
        // screen needs to find the booking. The flag comes after the spread and so overrides an
        // isUpdateSuccess already in the params.
        onPress: () =>
          navigation.navigate('ParkingBookingDetailsScreen', { ...route.params, isUpdateSuccess: true }),
        testID: IDS.SUCCESS_BUTTON,
      }}
    >
      <ResultMessage
        image="icNoExtraCharge/icNoExtraCharge"
        title={t('parking_booking_no_extra_charge_title')}
        message={t('parking_booking_no_extra_charge_message')}
      />
    </ActionPage>
  );
}
