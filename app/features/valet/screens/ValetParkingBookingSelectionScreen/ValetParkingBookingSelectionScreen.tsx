/*
 * Lets the driver choose drop-off and pick-up times for a new valet stay. One stay object is the
 * single source for the pickers and the availability page, and every change to it goes through the
 * stay window helpers. A sliding window supplies the drop-off bounds and can itself move the stay
 * through onMove.
 */
import { isAndroid } from '@tarvo/core/device/platform';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import {
  getEarliestDropOff,
  getLatestDropOff,
  shortestStayFrom,
  VALET_STEP_MINUTES,
  withDropOff,
  withPickUp,
} from '@tarvo/core/domains/valet/stayWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { useState } from 'react';
import { Notes } from '../../../booking/components/Notes';
import { useSlidingWindow } from '../../../booking/hooks/useSlidingWindow';
import { AvailabilityPage } from '../../components/AvailabilityPage/AvailabilityPage';
import { ValetStayPickers } from '../../components/ValetStayPickers';

const IDS = TEST_IDS.valetParkingBookPage.bookValetParkingPage;

export function ValetParkingBookingSelectionScreen() {
  const { t } = useSprintfTranslation();
  // Starts from the shortest stay at the earliest drop-off, worked out once when the screen
  // mounts.
  const [stay, setStay] = useState(() => shortestStayFrom(getEarliestDropOff()));
  // The limits are passed as functions rather than dates, so the hook can ask for them afresh.
  // What adjust returns keeps the moved drop-off and replaces only the exit date.
  const bounds = useSlidingWindow({
    stay,
    onMove: setStay,
    // The pick-up is held to the window of the drop-off as it was, so one at the limit stays where it is.
    adjust: (moved, before) => ({ ...moved, exitDate: withPickUp(before, moved.exitDate).exitDate }),
    stepMinutes: VALET_STEP_MINUTES,
    getMinDate: getEarliestDropOff,
    getMaxDate: getLatestDropOff,
    isStepwise: true,
  });
  // Android's time dialog does not keep to the bounds.
  const latest = isAndroid() ? bounds.maxDate : undefined;

  useHeaderNavigationV2({
    headerTitle: t('valet_parking_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: PAGE_IDS.VALET_PARKING_BOOKING_GENERAL_INFO,
  });

  // Both pickers update from the current stay instead of the rendered one, so a change made in
  // between by the sliding window is not lost.
  return (
    <AvailabilityPage stay={stay} buttonTestID={IDS.CHECK_AVAILABILITY_BUTTON}>
      <Typography role="heading" variant="header3">
        {t('valet_parking_date_selection_when_to_park_at_airport')}
      </Typography>
      <ValetStayPickers
        stay={stay}
        dropOffBounds={bounds}
        onDropOffChange={(date) => setStay((current) => withDropOff(current, date, bounds.minDate, latest))}
        onPickUpChange={(date) => setStay((current) => withPickUp(current, date))}
        testIDs={IDS}
      />
      <Notes text={t('transport_to_and_from_airport_notes_content')} />
    </AvailabilityPage>
  );
}
