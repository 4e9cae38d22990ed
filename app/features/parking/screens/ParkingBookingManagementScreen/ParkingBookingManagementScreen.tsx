/*
 * Lets the user find an existing parking booking by reference number and email address and add it
 * to the app's records. BookingSearchPage drives the search: it takes the field state from
 * useSearchFields, runs the given read function and calls back with the booking it found. This
 * screen supplies the parking wording, the analytics taps and the step that stores the booking and
 * opens its details.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { addParkingBookingRecord } from '@tarvo/core/domains/booking/bookingRecords';
import { readFreshParkingBooking } from '@tarvo/core/domains/parking/carParkQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { validateEmail } from '@tarvo/core/text/validators';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { BookingSearchPage } from '../../../booking/components/BookingSearchPage';
import { ResultMessage } from '../../../booking/components/ResultMessage';
import { useSearchFields } from '../../../booking/hooks/useSearchFields';

const IDS = TEST_IDS.parkingBookPage.manageBookingPage;

export function ParkingBookingManagementScreen() {
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  const fields = useSearchFields(validateEmail);

  useLogPageEvent({ pageName: 'parkingBookingManagement', firebase: { eventType: 'screen' } });
  // The header hook also returns the navigation object, so the screen needs no separate navigation
  // hook.
  const navigation = useHeaderNavigationV2({
    headerTitle: t('parking_add_existing_booking_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
  });

  // Uses the identifiers of the booking that was found, not the text typed into the form. The
  // record is added before navigating, and both steps share the same params object, so the stored
  // entry and the opened details refer to the same booking.
  function open({ bookRefNo, emailAddress }: ParkingBooking) {
    const params = { bookRefNo, emailAddress };
    addParkingBookingRecord(params);
    navigation.navigate('GeneralStack', { screen: 'ParkingBookingDetailsScreen', params });
  }

  return (
    <BookingSearchPage
      fields={fields}
      texts={{
        reference: t('parking_add_existing_booking_reference_no_title'),
        email: t('parking_booking_email_title'),
        search: t('parking_add_existing_booking_search_button'),
      }}
      onSearch={() => logTap('parkingBookingSearch')}
      find={readFreshParkingBooking}
      onFound={open}
      onNoResultPress={() => logTap('parkingBookingManagementScreenNoResultFound')}
      testIDs={IDS}
      noResultTestID={IDS.NO_RESULT_FOUND_BUTTON}
    >
      <ResultMessage
        image="icSearchExisitingCarpark/icSearchExisitingCarpark"
        title={t('parking_add_existing_booking_header')}
      />
    </BookingSearchPage>
  );
}
