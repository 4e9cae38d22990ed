/*
 * Lets a driver find an existing valet booking by reference number and email address. The shared
 * search page runs the lookup with the fields kept here, and a booking that is found is handed to
 * open, which records it and then shows the management screen. The route params are passed to the
 * fields hook, and the email field is checked by the valet rule.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import { addValetParkingBookingRecord } from '@tarvo/core/domains/booking/bookingRecords';
import { isValetEmail } from '@tarvo/core/domains/valet/detailsForm';
import { readFreshValetBooking } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { BookingSearchPage } from '../../../booking/components/BookingSearchPage';
import { useSearchFields } from '../../../booking/hooks/useSearchFields';

const IDS = TEST_IDS.valetParkingBookPage.manageBookingPage;

export function ValetParkingBookingSearchScreen({ route }: ScreenProps<'ValetParkingBookingSearchScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  // The valet email check is passed in because the hook and the search page are shared booking
  // code with no valet rule of their own here.
  const fields = useSearchFields(isValetEmail, route.params);

  useHeaderNavigationV2({
    headerTitle: t('valet_parking_manage_booking_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
  });

  // Runs with the booking that find returned, so the management screen gets the full details in
  // its params and the record is added before the screen changes.
  function open(bookingDetails: ValetParkingBooking) {
    addValetParkingBookingRecord(bookingDetails);
    navigation.navigate('GeneralStack', {
      screen: 'ValetParkingBookingManagementScreen',
      params: { bookingDetails },
    });
  }

  // onSearch does nothing but log the press; the lookup itself is find, and its result goes to
  // onFound.
  return (
    <BookingSearchPage
      fields={fields}
      texts={{
        reference: t('valet_parking_booking_reference_number'),
        email: t('valet_parking_email_address'),
        search: t('valet_parking_manage_booking_button_search'),
      }}
      gap={SPACINGS.c40}
      onSearch={() => logUserAction('Pressed "Search" button', route.name)}
      find={readFreshValetBooking}
      onFound={open}
      testIDs={IDS}
      noResultTestID={IDS.NO_RESULTS_OK_BUTTON}
    >
      <Picture name="Valet_Parking/icValetParkingSearch/ValetD_180" size={120} style={styles.image} />
    </BookingSearchPage>
  );
}

const styles = StyleSheet.create({ image: { alignSelf: 'center' } });
