/*
 * Takes the contact details for a held parking space or an existing booking and has them stored.
 * The form reports each change to useFormReports, whose validity enables the proceed button. That
 * button opens a notice, and confirming it sends the latest report through useStoreDetails.
 * Meanwhile a countdown runs in the footer: when it ends, useRenewedHold is told, and the
 * resulting stage decides what the expiry sheets show and whether storing may start.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useCustomBottomSheetModal } from '@tarvo/ui/hooks/useCustomBottomSheetModal';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useRef } from 'react';
import {
  type CountdownHandle,
  CountdownProceedBar,
  HOLD_SECONDS,
} from '../../../booking/components/CountdownProceedBar';
import { FormPage, type FormPageHandle } from '../../../booking/components/FormPage';
import { ParkingBookingProductSummaryView } from '../../components/ParkingBookingProductSummaryView';
import { NEW_BOOKING, useBookingStepHeader, useLogBookingStep } from '../../hooks/useBookingStepHeader';
import { ExpirySheets } from './ExpirySheets';
import { NoticeSheet } from './NoticeSheet';
import { ParkingBookingPersonalDetailsForm } from './ParkingBookingPersonalDetailsForm/ParkingBookingPersonalDetailsForm';
import { useFormReports } from './useFormReports';
import { useRenewedHold } from './useRenewedHold';
import { useStoreDetails } from './useStoreDetails';

const IDS = TEST_IDS.parkingBookPersonalDetailPage.landingPage;

export function ParkingBookingPersonalDetailsScreen({
  route,
}: ScreenProps<'ParkingBookingPersonalDetailsScreen'>) {
  const navigation = useTypedNavigation();
  // A route without canEdit gives a fully editable form.
  const { holdSpace, originalParkingBooking, canEdit = true } = route.params;
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const page = useRef<FormPageHandle>(null);
  const countdown = useRef<CountdownHandle>(null);
  const [isNoticeOpen, openNotice, closeNotice] = useCustomBottomSheetModal();
  const { isValid, latestReport, onChange } = useFormReports();
  // The ref is read when the details have been stored, not now, because it is still empty during
  // the first render.
  const { store, isStoring } = useStoreDetails(originalParkingBooking, () => countdown.current?.stop());
  const { hold, stage, report, send } = useRenewedHold(holdSpace, originalParkingBooking);
  // The hold comes first, since it carries the dates being asked for. Without one, the booking
  // itself is what gets updated.
  const subject = hold ?? originalParkingBooking;

  useLogBookingStep('carParkBooingContactScreen', originalParkingBooking ? 'modify' : 'new');
  useBookingStepHeader({
    title: t('parking_personal_details_title'),
    infoButtonName: 'parkingBookingPersonalDetailsScreenInfo',
    backButtonName: 'parkingBookingPersonalDetailsScreenBack',
    backTestID: IDS.BACK_ICON,
  });

  // With a lapsed hold the notice stays closed and 'resumed' is reported instead.
  function proceed() {
    logTap('parkingBookingPersonalDetailsScreenProceed', NEW_BOOKING);
    if (stage === 'lapsed') report('resumed');
    else openNotice();
  }

  // The report is read at the moment of confirming, so what is sent is the form as it stands then.
  // The notice stays open while send is awaited, which lets it show isStoring.
  async function confirm() {
    const form = latestReport();
    // The hold that is on its way would displace the one stored now. Its own sheet comes next.
    if (stage === 'lapsed') report('resumed');
    else if (form && subject && stage !== 'renewing') await send(() => store(form, subject));
    closeNotice();
  }

  // The countdown was mounted with HOLD_SECONDS and has run out by now, so it has to be started
  // again for the continued hold.
  function resume() {
    report('resumed');
    countdown.current?.start();
  }

  // Serves both the notice's cancel and the exit of the expiry sheets, so it closes the notice
  // whether or not it is open.
  function abandon() {
    closeNotice();
    report('left');
    navigation.navigate('BottomTab', { screen: 'Home' });
  }

  // Without a hold and a booking no form is drawn, so nothing is reported and the proceed button
  // stays disabled. A renewed hold changes the stay passed to the form, but the form stays mounted
  // and keeps what was typed. The top margin separates the form from the summary, and is left out
  // when there is no summary above it.
  return (
    <FormPage
      ref={page}
      testID={IDS.SCROLL_VIEW}
      footer={
        <CountdownProceedBar
          ref={countdown}
          title={t('parking_reservation_remaining_time_message')}
          initialSeconds={HOLD_SECONDS}
          enableBackgroundTimer
          onFinish={() => report('timeUp')}
          proceedButtonText={t('car_park_booking_personal_details_proceed_to_payment')}
          isProceedButtonDisabled={!isValid}
          onProceedButtonPress={proceed}
          testID={IDS.PROCEED_BUTTON}
        />
      }
    >
      {hold && <ParkingBookingProductSummaryView holdSpace={hold} />}
      {subject && (
        <ParkingBookingPersonalDetailsForm
          {...stayOf(subject)}
          originalParkingBooking={originalParkingBooking}
          canEdit={canEdit}
          onChange={onChange}
          onTextInputFieldFocus={(_name, container) => page.current?.scrollToField(container.current)}
          style={hold && { marginTop: SPACINGS.c40 }}
        />
      )}
      <NoticeSheet
        isOpen={isNoticeOpen}
        isStoring={isStoring}
        onConfirm={confirm}
        onCancel={abandon}
        onDismiss={closeNotice}
      />
      <ExpirySheets stage={stage} onContinue={resume} onExit={abandon} />
    </FormPage>
  );
}
