/*
 * Lets the user choose a new stay for an existing parking booking before picking a car park. The
 * booking from the route gives the booked stay, which seeds the editable state and is also shown
 * unchanged in the summary at the top. Picker changes go through the booking window helpers, so
 * the entry and exit are adjusted together instead of being stored raw. Pressing the button checks
 * the entry against the clock and then hands the booking and the edited stay to the car park
 * selection screen.
 */
import {
  getParkingEntryMaxDate,
  getParkingEntryMinDate,
  stayOf,
  withAllowedExit,
  withModifiedEntry,
} from '@tarvo/core/domains/booking/bookingWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useGenericErrorAlert } from '@tarvo/ui/hooks/useGenericErrorAlert';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ParkingBookingEditProductView } from '../../components/ParkingBookingEditProductView';
import { StayPickers } from '../../components/StayPickers';
import { useLogBookingStep } from '../../hooks/useBookingStepHeader';

const IDS = TEST_IDS.parkingBookDetailPage.editBookingPage;

export function ParkingBookingEditDateSelectionScreen({
  route,
}: ScreenProps<'ParkingBookingEditDateSelectionScreen'>) {
  const navigation = useTypedNavigation();
  const { parkingBooking } = route.params;
  const booked = stayOf(parkingBooking);
  const { t } = useSprintfTranslation();
  // Only the first render's value seeds the state, so later edits leave the booked stay intact for
  // the summary and for withModifiedEntry.
  const [stay, setStay] = useState(booked);
  // The lazy initialiser works the bounds out once, so the picker limits don't shift between
  // renders while the screen stays open.
  const [entryBounds] = useState(() => ({
    minDate: getParkingEntryMinDate(),
    maxDate: getParkingEntryMaxDate(),
  }));
  const [showPastEntryAlert] = useGenericErrorAlert({ message: 'Please select an entry in the future' });

  useLogBookingStep('carParkBooingDateScreen', 'modify');
  useHeaderNavigationV2({ headerTitle: t('parking_booking_editing_date_selection_title') });

  function checkAvailability() {
    // The bounds date from the first render, so an entry that was still ahead then may have passed
    // by the time of the press. An entry of 10:00 checked at 10:05 shows the alert and doesn't
    // navigate.
    if (stay.entryDate < new Date()) showPastEntryAlert();
    else
      navigation.navigate('ParkingBookingEditCarParkSelectionScreen', {
        parkingBooking,
        ...stay,
        canEdit: true,
      });
  }

  return (
    <ActionPage
      contentContainerStyle={styles.content}
      testID={IDS.EDIT_BOOKING_PAGE_VIEW}
      action={{
        children: t('parking_booking_editing_date_selection_continue_button_text'),
        onPress: checkAvailability,
        testID: IDS.CHECK_AVAILABILITY_BUTTON,
      }}
    >
      <ParkingBookingEditProductView
        {...booked}
        parkingBooking={parkingBooking}
        referenceLabel={t('parking_booking_list_reference_number')}
      />
      <Typography role="heading" variant="header3">
        {t('parking_booking_editing_date_selection_message')}
      </Typography>
      <StayPickers
        stay={stay}
        entryBounds={entryBounds}
        onEntryChange={(entryDate) => setStay((current) => withModifiedEntry(entryDate, current, booked))}
        onExitChange={(exitDate) => setStay((current) => withAllowedExit({ ...current, exitDate }))}
        testIDs={IDS}
      />
    </ActionPage>
  );
}

const styles = StyleSheet.create({ content: { gap: SPACINGS.c20 } });
