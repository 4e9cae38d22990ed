/*
 * Lets the user choose a car park, for the dates passed in, while modifying an existing booking.
 * If the car park and the stay are the same as before, it moves straight to the personal details
 * with editing turned off. Otherwise it releases the space held for the booking, requests a new
 * one and goes on with that. Failures in either request end up in the shared failure display.
 */
import type { ParkingLocation } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { stayOf, wireTimesOf } from '@tarvo/core/domains/booking/bookingWindow';
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import {
  useParkingParkingCancelHoldSpaceMutation,
  useParkingParkingHoldSpaceMutation,
} from '@tarvo/core/domains/parking/carParkQueries';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { isEqual } from 'es-toolkit';
import { useShowBookingFailure } from '../../../booking/hooks/useShowBookingFailure';
import { CarParkChoice } from '../../components/CarParkChoice/CarParkChoice';
import { ParkingBookingEditProductView } from '../../components/ParkingBookingEditProductView';
import { useLogBookingStep } from '../../hooks/useBookingStepHeader';

export function ParkingBookingEditCarParkSelectionScreen({
  route,
}: ScreenProps<'ParkingBookingEditCarParkSelectionScreen'>) {
  const navigation = useTypedNavigation();
  // What remains after the two named parameters is the stay, just entryDate and exitDate. A
  // parameter added to this route must be taken out by name here as well, or it would enter the
  // comparison in book and make an unchanged stay look changed.
  const { parkingBooking, canEdit = true, ...stay } = route.params;
  const { t } = useSprintfTranslation();
  const lang = useBackendLanguage();
  const logTap = useLogTap();
  const showFailure = useShowBookingFailure();
  const [, release] = useParkingParkingCancelHoldSpaceMutation();
  const [, hold] = useParkingParkingHoldSpaceMutation();
  // Common to both ways forward; the original booking goes along so that the next screen can tell
  // a modification from a new booking.
  const modification = { from: route.name, originalParkingBooking: parkingBooking };

  useLogBookingStep('parkBookingCarParkSelection', 'modify');
  useHeaderNavigationV2({
    headerTitle: t('parking_options_title'),
    infoButtonContentfulPageId: PAGE_IDS.CAR_PARK_BOOKING_GENERAL_INFO,
  });

  // The awaits keep the order: the hold request starts once the release has succeeded, and a
  // rejected release skips it. Either rejection reaches the catch in book.
  async function holdAnew(parkingLocation: string) {
    const lookup = { lang, bookRefNo: parkingBooking.bookRefNo, emailAddress: parkingBooking.emailAddress };
    await release.mutateAsync({ body: lookup });
    const { data: holdSpace } = await hold.mutateAsync({
      body: { ...lookup, ...wireTimesOf(stay), parkingLocation },
    });
    // A successful reply without data counts as a failure too, and the tap is then not logged.
    if (!holdSpace) return showFailure(undefined);
    navigation.navigate('ParkingBookingPersonalDetailsScreen', { ...modification, holdSpace, canEdit });
    logTap('parkingBookNow', { type: 'modify' });
  }

  function book({ parkingLocation }: ParkingLocation) {
    // The dates are compared by value, since two Date objects for the same moment are never === to
    // each other. With the same car park, moving the exit from 10:00 to 11:00 makes this false and
    // leads to a new hold.
    const isUnchanged =
      parkingLocation === parkingBooking.parkingLocation && isEqual(stay, stayOf(parkingBooking));
    // No request is sent on this path, so there is no holdSpace to pass, and canEdit is false
    // whatever the route said.
    if (isUnchanged)
      navigation.navigate('ParkingBookingPersonalDetailsScreen', { ...modification, canEdit: false });
    else holdAnew(parkingLocation).catch(showFailure);
  }

  return (
    <CarParkChoice
      stay={stay}
      type="modify"
      isBooking={release.isPending || hold.isPending}
      onBook={book}
      testIDs={TEST_IDS.parkingBookDetailPage.editBookingPage.selectionView}
    >
      <ParkingBookingEditProductView
        {...stay}
        parkingBooking={parkingBooking}
        referenceLabel={t('parking_booking_label_confirmation_number')}
        onEditButtonPress={() => navigation.goBack()}
      />
    </CarParkChoice>
  );
}
