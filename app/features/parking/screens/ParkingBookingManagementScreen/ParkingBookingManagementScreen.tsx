import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useAuth } from '@tarvo/core/auth/authContext';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { validateEmail } from '@tarvo/core/text/validators';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { usePageContainerFloatingButtonLayout } from '@tarvo/ui/hooks/usePageContainerFloatingButtonLayout';
import { TextInputField } from '@tarvo/ui/molecules/TextInputField';
import { CustomBottomSheetModal } from '@tarvo/ui/organisms/CustomBottomSheetModal';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { EMAIL_INPUT } from '../../components/inputKinds';
import { ResultMessage } from '../../components/ResultMessage';
import { useCheckedField } from '../../hooks/useCheckedField';
import { useLogTap } from '../../hooks/useLogTap';
import { useBookingSearch } from './useBookingSearch';

const IDS = TEST_IDS.parkingBookPage.manageBookingPage;
const FIELDS_OFFSET = 100;

export function ParkingBookingManagementScreen() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const page = useRef<ScrollView>(null);
  const initialValue = useAuth().userProfile?.decryptedProfileEmail;
  const bookingReferenceNo = useCheckedField(
    (value) => value.length > 0,
    t('parking_add_existing_booking_error_reference_no_invalid'),
  );
  const email = useCheckedField(validateEmail, t('parking_email_error_invalid'), { initialValue });
  const { search, isSearching, refusal, clearRefusal } = useBookingSearch(
    bookingReferenceNo.value,
    email.value,
  );
  const [roomForButton, buttonStyle, , onButtonLayout] = usePageContainerFloatingButtonLayout({
    isAdjustButtonPositionByKeyboard: true,
  });

  useLogPageEvent({ pageName: 'parkingBookingManagement', firebase: { eventType: 'screen' } });
  useHeaderNavigationV2({
    headerTitle: t('parking_add_existing_booking_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
  });

  const showFields = () => page.current?.scrollTo({ y: FIELDS_OFFSET, animated: true });

  function acknowledgeNoResult() {
    logTap('parkingBookingManagementScreenNoResultFound');
    clearRefusal();
  }

  return (
    <>
      <PageContainer
        ref={page}
        contentContainerStyle={[styles.content, roomForButton]}
        testID={IDS.PAGE_VIEW}
      >
        <ResultMessage
          image="icSearchExisitingCarpark/icSearchExisitingCarpark"
          title={t('parking_add_existing_booking_header')}
        />
        <TextInputField
          {...bookingReferenceNo.inputProps}
          title={t('parking_add_existing_booking_reference_no_title')}
          autoCapitalize="characters"
          onFocus={showFields}
          testID={IDS.REFERENCE_NUMBER_INPUT}
        />
        <TextInputField
          {...email.inputProps}
          {...EMAIL_INPUT}
          title={t('parking_booking_email_title')}
          onFocus={showFields}
          testID={IDS.EMAIL_INPUT}
        />
      </PageContainer>
      <PillButton
        variant="primaryBlue"
        isCompact={false}
        disabled={!bookingReferenceNo.isValid || !email.isValid}
        isLoading={isSearching}
        onPress={search}
        onLayout={onButtonLayout}
        style={[buttonStyle, { bottom: buttonStyle.bottom - SPACINGS.c10 }]}
        testID={IDS.SEARCH_BUTTON}
      >
        {t('parking_add_existing_booking_search_button')}
      </PillButton>
      <CustomBottomSheetModal
        visible={refusal === 'notFound'}
        title={t('parking_add_existing_booking_no_results_pop_up_title')}
        message={t('parking_add_existing_booking_no_results_pop_up_subtitle')}
        buttons={[
          { children: t('generic_ok'), onPress: acknowledgeNoResult, testID: IDS.NO_RESULT_FOUND_BUTTON },
        ]}
        onDismiss={clearRefusal}
      />
      <CustomBottomSheetModal
        visible={refusal === 'tooOld'}
        title={t('generic_error_title')}
        message={t('parking_add_existing_booking_error_too_old')}
        buttons={[{ children: t('generic_ok'), onPress: clearRefusal }]}
        onDismiss={clearRefusal}
      />
    </>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c30 } });
