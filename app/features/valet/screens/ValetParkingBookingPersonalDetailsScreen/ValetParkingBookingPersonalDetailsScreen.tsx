/*
 * Lays out the personal details step of a valet booking: the price header, the scrolling form, the
 * footer with countdown and Proceed button, and the bottom sheets. The rules of the step come from
 * `useDetailsStep`, which supplies the form, hold, coupon and sheet state. What is kept here
 * concerns the view: the scroll position, the countdown's handle and whether the iOS date spinner
 * is open. Proceed and the end of the countdown both go back to the hook, which in turn restarts
 * the countdown through the callback given to it.
 */
import { isIOS } from '@tarvo/core/device/platform';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { keyboard } from '@tarvo/platform/keyboard';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type CountdownHandle,
  CountdownProceedBar,
  HOLD_SECONDS,
} from '../../../booking/components/CountdownProceedBar';
import type { FieldFocusHandler } from '../../../booking/components/FormInput';
import { FormPage, type FormPageHandle } from '../../../booking/components/FormPage';
import { ValetParkingDateAndLocationView } from '../../components/ValetParkingDateAndLocationView';
import { ArrivalDateSpinner } from './arrivalDate';
import { CouponBox } from './CouponBox';
import { DetailsFields } from './DetailsFields';
import { DetailsSheets } from './DetailsSheets';
import { PaymentHeaderSection } from './PaymentHeaderSection';
import { TermsAndConditionSection } from './TermsAndConditionSection';
import { useDetailsStep } from './useDetailsStep';

const IDS = TEST_IDS.valetParkingBookPersonalDetailPage.landingPage;
/**
 * Extra room for the arrival date when it is scrolled into view. Other fields pass undefined and
 * leave the offset to the page.
 */
const ROOM_ABOVE_ARRIVAL_DATE = 120;

export function ValetParkingBookingPersonalDetailsScreen({
  route,
}: ScreenProps<'ValetParkingBookingPersonalDetailsScreen'>) {
  // The `holdSpace` of these params is just the first hold. The price header uses `hold` from
  // `useDetailsStep`, which is replaced after a coupon change or a renewal.
  const { dropOffDate, pickUpDate, parkingLocation, carWash, isEditBooking = false } = route.params;
  const { t } = useSprintfTranslation();
  const page = useRef<FormPageHandle>(null);
  const countdown = useRef<CountdownHandle>(null);
  // Kept in the screen because the date field sits in the form and the spinner in the footer, and
  // both need it.
  const [isSpinnerOpen, setIsSpinnerOpen] = useState(false);
  // The countdown is reached through a function because its ref is still null during the first
  // render. It has to be read when the restart happens.
  const { form, hold, coupon, sheets, isRepricing, onExpire, proceed } = useDetailsStep(route.params, () =>
    countdown.current?.start(),
  );

  useHeaderNavigationV2({
    headerTitle: t(isEditBooking ? 'valet_parking_manage_booking_title' : 'valet_parking_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: PAGE_IDS.VALET_PARKING_BOOKING_GENERAL_INFO,
  });

  const closeSpinner = () => setIsSpinnerOpen(false);
  // Focus on a field other than the arrival date also closes an open spinner. Outside iOS the flag
  // stays false, as the date field opens a dialog there.
  const onFieldFocus: FieldFocusHandler = (name, container) => {
    const isArrivalDate = name === 'arrivalDate';
    setIsSpinnerOpen(isArrivalDate && isIOS());
    page.current?.scrollToField(container.current, isArrivalDate ? ROOM_ABOVE_ARRIVAL_DATE : undefined);
  };

  // Proceed is disabled while the form is invalid or the price is changing, so the user can't go
  // on to pay an amount that is about to be replaced. The countdown keeps running in the
  // background through `enableBackgroundTimer`.
  const footer = (
    <>
      <CountdownProceedBar
        ref={countdown}
        title={t('parking_reservation_remaining_time_message')}
        initialSeconds={HOLD_SECONDS}
        enableBackgroundTimer
        onFinish={onExpire}
        proceedButtonText={t('car_park_booking_personal_details_proceed_to_payment')}
        isProceedButtonDisabled={!form.isValid || isRepricing}
        onProceedButtonPress={() => {
          // Closes the spinner first, so that it isn't left open in the footer when a sheet
          // appears.
          closeSpinner();
          proceed();
        }}
        testID={IDS.PROCEED_BUTTON}
      />
      {isIOS() && <ArrivalDateSpinner form={form} isSpinnerOpen={isSpinnerOpen} />}
    </>
  );

  return (
    <>
      <PaymentHeaderSection carWash={carWash} holdSpace={hold} />
      <FormPage
        ref={page}
        footer={footer}
        onScrollBeginDrag={() => {
          // Dragging the page puts away both the spinner and the keyboard, while a plain touch
          // closes just the spinner.
          closeSpinner();
          keyboard.dismiss();
        }}
        onTouchEnd={closeSpinner}
        testID={IDS.SCROLL_VIEW}
      >
        <View style={styles.blocks}>
          <ValetParkingDateAndLocationView
            dropOffDate={dropOffDate}
            pickUpDate={pickUpDate}
            parkingLocation={parkingLocation}
            dropOffMapTestID={IDS.DROP_OFF_MAP_ICON}
            pickUpMapTestID={IDS.PICK_UP_MAP_ICON}
          />
          <DetailsFields
            form={form}
            isEditBooking={isEditBooking}
            isSpinnerOpen={isSpinnerOpen}
            onFieldFocus={onFieldFocus}
          />
          <CouponBox coupon={coupon} isBusy={isRepricing} onFieldFocus={onFieldFocus} />
          <TermsAndConditionSection form={form} />
        </View>
      </FormPage>
      <DetailsSheets {...sheets} />
    </>
  );
}

const styles = StyleSheet.create({ blocks: { gap: SPACINGS.c30 } });
