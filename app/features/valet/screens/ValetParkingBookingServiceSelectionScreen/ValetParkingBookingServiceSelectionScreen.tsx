/*
 * Shows the chosen stay with the optional car wash and the resulting charges, then holds a space
 * and moves on to the details step. The prices come from a query, and the page has three states: a
 * spinner while they are awaited, the add-on and summary sections once they are there, and a
 * message with a retry button if they are missing. The car wash choice lives here, because the
 * checkbox, the summary and the hold all depend on it. The same screen serves new bookings and
 * amendments.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { chargesOf, discountOf, isCarWashAllowed } from '@tarvo/core/domains/valet/charges';
import { useParkingValetParkingParkingInfoQuery } from '@tarvo/core/domains/valet/valetQueries';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PARKING_BUTTON_STYLE } from '../../../booking/components/parkingButtonStyle';
import { ResultMessage } from '../../../booking/components/ResultMessage';
import { ValetParkingDateAndLocationView } from '../../components/ValetParkingDateAndLocationView';
import { useHoldSpace } from './useHoldSpace';
import { ValetParkingBookingAddOnServiceSectionView } from './ValetParkingBookingAddOnServiceSectionView';
import { ValetParkingBookingSummaryView } from './ValetParkingBookingSummaryView';

const IDS = TEST_IDS.valetParkingBookPage.bookValetParkingPage.selectionView;

export function ValetParkingBookingServiceSelectionScreen({
  route,
}: ScreenProps<'ValetParkingBookingServiceSelectionScreen'>) {
  const navigation = useTypedNavigation();
  const { dropOffDate, pickUpDate, parkingLocation, isEditBooking, bookingDetails } = route.params;
  const { t } = useSprintfTranslation();
  const isWashAllowed = isCarWashAllowed(dropOffDate, pickUpDate);
  // A new booking starts with the wash ticked wherever it is allowed, and an amendment only if the
  // booking already had it. When the stay rules it out this starts false and stays so, since the
  // checkbox that could change it is not drawn.
  const [carWash, setCarWash] = useState(isWashAllowed && (!isEditBooking || !!bookingDetails?.carWash));
  const [info, { isFetching, refetch }] = useParkingValetParkingParkingInfoQuery();
  // Derived from isFetching, but may differ from it, which is why the loading check below looks at
  // both.
  const isAwaited = useIsWorthWaiting(isFetching);
  const { proceed, isHolding } = useHoldSpace(route.params);
  // Only an amendment brings a discount, taken from the breakdown of the existing booking; a new
  // booking counts with 0.
  const discount = isEditBooking ? discountOf(bookingDetails?.breakdownList) : 0;

  // An amendment has its own title and no info button.
  useHeaderNavigationV2({
    headerTitle: t(isEditBooking ? 'valet_parking_edit_booking_page_title' : 'valet_parking_page_title'),
    headerLeftButtonTestID: IDS.BACK_ICON,
    infoButtonContentfulPageId: isEditBooking ? undefined : PAGE_IDS.VALET_PARKING_BOOKING_GENERAL_INFO,
  });

  // The second condition keeps the spinner up while a first load or a retry is running without
  // prices, so the failure message does not appear before the query has settled.
  if (isAwaited || (isFetching && !info))
    return (
      <View style={styles.loading}>
        <LoadingSpinner />
      </View>
    );

  // Without the prices there is no going on: it would book a car wash that the driver cannot see.
  const action = info
    ? {
        children: t('valet_parking_add_on_services_book_now_button'),
        isLoading: isHolding,
        // The choice is passed at the moment of the press, so the hold gets the same car wash
        // value that the summary was priced with.
        onPress: () => proceed(carWash),
        testID: IDS.NEXT_BUTTON,
      }
    : { children: t('generic_try_again'), onPress: () => void refetch() };

  // The page style is merged over whichever action was chosen, so the booking and retry buttons
  // look the same. The stay is shown in both cases, which lets the driver go back and edit it even
  // without prices.
  return (
    <ActionPage contentContainerStyle={styles.content} action={{ ...action, style: PARKING_BUTTON_STYLE }}>
      <ValetParkingDateAndLocationView
        dropOffDate={dropOffDate}
        pickUpDate={pickUpDate}
        parkingLocation={parkingLocation}
        onEditButtonPress={() => navigation.goBack()}
        editButtonTestID={IDS.EDIT_BUTTON}
        dropOffMapTestID={IDS.DROP_OFF_MAP_BUTTON}
        pickUpMapTestID={IDS.PICK_UP_MAP_BUTTON}
      />
      {info ? (
        <>
          <ValetParkingBookingAddOnServiceSectionView
            info={info}
            isSelected={carWash}
            isAddOnServiceAllowed={isWashAllowed}
            onSelectionChange={setCarWash}
          />
          <ValetParkingBookingSummaryView
            {...chargesOf(info, carWash, discount)}
            parkingLocation={parkingLocation}
          />
        </>
      ) : (
        <ResultMessage
          image="Valet_Parking/icEmptyValetParking/ValetA__180"
          title={t('parking_options_list_empty_body')}
        />
      )}
    </ActionPage>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
  content: { gap: SPACINGS.c24 },
});
