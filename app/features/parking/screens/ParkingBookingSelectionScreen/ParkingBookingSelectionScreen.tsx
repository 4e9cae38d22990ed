/*
 * Lets the user choose the entry and exit of a new parking stay and passes both on to the car park
 * selection. The stay is one state object with three writers: the two pickers and the sliding
 * window, which moves it as the clock runs. The entry is checked once more when the button is
 * pressed.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import {
  getParkingEntryInitialDate,
  getParkingEntryMaxDate,
  getParkingEntryMinDate,
  getParkingExitMinDate,
  PARKING_STEP_MINUTES,
  type Stay,
  withAllowedExit,
} from '@tarvo/core/domains/booking/bookingWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Notes } from '../../../booking/components/Notes';
import { useDatesAlert } from '../../../booking/hooks/useDatesAlert';
import { useSlidingWindow } from '../../../booking/hooks/useSlidingWindow';
import { StayPickers } from '../../components/StayPickers';
import { NEW_BOOKING, useBookingStepHeader, useLogBookingStep } from '../../hooks/useBookingStepHeader';

const IDS = TEST_IDS.parkingBookPage.bookParkingPage;

/**
 * Starts with the initial entry and the earliest exit allowed for it. With the clock at 10:10 on
 * 17 December, the pickers show 12:30 that day and 12:30 on 20 December.
 */
function initialStay(): Stay {
  const entryDate = getParkingEntryInitialDate();
  return { entryDate, exitDate: getParkingExitMinDate(entryDate) };
}

export function ParkingBookingSelectionScreen() {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const logTap = useLogTap();
  // The function itself is passed, not its result, so the clock is read for the first render
  // alone.
  const [stay, setStay] = useState(initialStay);
  // The bounds are given as functions because they depend on the time of asking. When the window
  // moves the stay, the new one arrives through setStay.
  const entryBounds = useSlidingWindow({
    stay,
    onMove: setStay,
    stepMinutes: PARKING_STEP_MINUTES,
    getMinDate: getParkingEntryMinDate,
    getMaxDate: getParkingEntryMaxDate,
  });
  const showTooCloseAlert = useDatesAlert('parking_booking_too_close_to_current_date_error');

  useLogBookingStep('carParkBooingDateScreen', 'new');
  useBookingStepHeader({
    title: t('parking_booking_date_selection_title'),
    infoButtonName: 'carParkBookingDateScreenInfo',
    backButtonName: 'carParkBookingDateScreenClose',
    backTestID: IDS.BACK_ICON,
  });

  // The minimum is asked for again here, because the clock may have run on since the stay was last
  // moved. An entry exactly at the minimum is still accepted.
  function checkAvailability() {
    logTap('carParkBookingCheckAvailability', NEW_BOOKING);
    if (stay.entryDate < getParkingEntryMinDate()) showTooCloseAlert();
    else navigation.navigate('ParkingBookingCarParkSelectionScreen', stay);
  }

  // Both pickers update the latest stay and pass the result through withAllowedExit, so a later
  // entry pushes an exit that has become too early. With the exit on 20 December at 12:30, moving
  // the entry to 20 December at 00:00 puts the exit at 00:00 on the 23rd.
  return (
    <ActionPage
      contentContainerStyle={styles.content}
      action={{
        children: t('parking_booking_editing_date_selection_continue_button_text'),
        onPress: checkAvailability,
        style: styles.button,
        testID: IDS.CHECK_AVAILABILITY_BUTTON,
      }}
    >
      <Typography role="heading" variant="header3">
        {t('valet_parking_edit_booking_details_title')}
      </Typography>
      <StayPickers
        stay={stay}
        entryBounds={entryBounds}
        onEntryChange={(entryDate) => setStay((current) => withAllowedExit({ ...current, entryDate }))}
        onExitChange={(exitDate) => setStay((current) => withAllowedExit({ ...current, exitDate }))}
        testIDs={IDS}
      />
      <Notes text={t('parking_booking_date_selection_terms_and_conditions')} />
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: SPACINGS.c20 },
  button: { marginHorizontal: SPACINGS.c20 },
});
