/*
 * Confirms that an enquiry about an almost expired valet booking went through. It holds no state
 * and makes no request; its one button leads back to the previous screen.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { StepPage } from '../../components/StepPage';

const IDS = TEST_IDS.valetParkingBookDetailPage.bookingAlmostExpired.result;

export function ValetParkingEnquiryResultScreen() {
  const { t } = useSprintfTranslation();
  // The header hook also returns the navigation object, so no separate navigation hook is needed.
  const navigation = useHeaderNavigationV2({ headerTitle: t('valet_parking_manage_booking_title') });
  return (
    <StepPage
      image="Valet_Parking/icValetParking180/ValetF_180"
      imageSize={140}
      title={t('valet_parking_edit_almost_expired_booking_success_msg')}
      button={{
        children: t('valet_parking_payment_confirmed_button_done'),
        onPress: () => navigation.goBack(),
        testID: IDS.RESULT_DONE_BUTTON,
      }}
      testID={IDS.RESULT_SCROLL_VIEW}
    />
  );
}
