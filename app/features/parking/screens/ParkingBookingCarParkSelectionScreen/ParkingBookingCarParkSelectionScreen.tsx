/*
 * Lets the user pick a car park for a new booking and holds a space there before personal details
 * are asked for. The stay arrives as the route's parameters and goes unchanged to the date card,
 * the car park list and the hold request. Pressing book sends the request; a reply with a held
 * space leads on to the personal details screen, while an error or an empty reply is shown as a
 * booking failure and leaves the user here.
 */
import type { ParkingHoldSpace, ParkingLocation } from '@tarvo/api/records';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { type Stay, wireTimesOf } from '@tarvo/core/domains/booking/bookingWindow';
import { useParkingParkingHoldSpaceMutation } from '@tarvo/core/domains/parking/carParkQueries';
import { useBackendLanguage } from '@tarvo/core/language/useBackendLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { SelectedDateRangeView } from '../../../booking/components/SelectedDateRangeView';
import { YellowCard } from '../../../booking/components/YellowCard';
import { useShowBookingFailure } from '../../../booking/hooks/useShowBookingFailure';
import { CarParkChoice } from '../../components/CarParkChoice/CarParkChoice';
import { NEW_BOOKING, useBookingStepHeader, useLogBookingStep } from '../../hooks/useBookingStepHeader';

const IDS = TEST_IDS.parkingBookPage.bookParkingPage.selectionView;

export function ParkingBookingCarParkSelectionScreen({
  route,
}: ScreenProps<'ParkingBookingCarParkSelectionScreen'>) {
  const navigation = useTypedNavigation();
  // The parameters are exactly the entry and exit dates, so the whole object serves as the stay. A
  // further route parameter would also be spread into the date view.
  const stay = route.params;
  const { t } = useSprintfTranslation();
  const lang = useBackendLanguage();
  const logTap = useLogTap();
  const showFailure = useShowBookingFailure();
  const [, hold] = useParkingParkingHoldSpaceMutation();

  useLogBookingStep('parkBookingCarParkSelection', 'new');
  useBookingStepHeader({
    title: t('parking_options_title'),
    infoButtonName: 'carParkBookingProductsInfo',
    backButtonName: 'carParkBookingProductsBack',
    backTestID: IDS.BACK_ICON,
  });

  // A request can succeed and still carry no data, which is why this checks the space itself.
  // Navigation and the tap event come after the check, so a failed attempt is not logged as a
  // booking step.
  function proceedWith(holdSpace?: ParkingHoldSpace) {
    if (!holdSpace) return showFailure(undefined);
    navigation.navigate('ParkingBookingPersonalDetailsScreen', { from: route.name, holdSpace });
    logTap('parkingBookNow', NEW_BOOKING);
  }

  // Takes just the location code from the chosen car park. The dates are turned into their wire
  // form at the moment of the press, and isPending tells the list that a hold is under way.
  const book = ({ parkingLocation }: ParkingLocation) =>
    hold.mutate(
      { body: { lang, ...wireTimesOf(stay), parkingLocation } },
      { onSuccess: ({ data }) => proceedWith(data), onError: showFailure },
    );

  return (
    <CarParkChoice
      stay={stay}
      type="new"
      isBooking={hold.isPending}
      onSelect={({ parkingName }) =>
        logTap('carParkBookingProduct', { ...NEW_BOOKING, selected: parkingName })
      }
      onBook={book}
      testIDs={IDS}
    >
      <ParkingBookingDateView {...stay} />
    </CarParkChoice>
  );
}

function ParkingBookingDateView(stay: Stay) {
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  // Goes back instead of opening a new screen, so the stay shown here is left behind and new dates
  // must come in through fresh route parameters.
  function editDates() {
    logTap('carParkBookingDateModify', NEW_BOOKING);
    navigation.goBack();
  }

  return (
    <YellowCard contentContainerStyle={{ padding: SPACINGS.c20 }}>
      <SelectedDateRangeView {...stay} onEditButtonPress={editDates} editButtonTestID={IDS.EDIT_BUTTON} />
    </YellowCard>
  );
}
