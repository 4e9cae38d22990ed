/*
 * Renders the user's parking bookings as tappable tickets, or an illustrated placeholder when
 * there are none. ParkingBookingLists owns the press handler and shares it with the rows, and each
 * row calls it with its own booking. A press is logged and then opens the details screen, which
 * receives just the reference number and email address, not the booking object.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import { useLogItemTap } from '@tarvo/core/analytics/useLogTap';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { ValueColumns } from '../../../booking/components/LabelledValue';
import { SelectedDateRangeView } from '../../../booking/components/SelectedDateRangeView';
import { BookingTicket } from '../../components/BookingTicket';

function ParkingBookingListEmptyView() {
  const { t } = useSprintfTranslation();
  return (
    <ImageContentView
      isCenterAligned
      image="icEmptyCarpark/icEmptyCarpark"
      title={t('parking_booking_list_empty_title')}
      description={t('parking_booking_list_empty_subtitle')}
      descriptionVariant="small1"
      style={styles.empty}
    />
  );
}

interface ListItemProps {
  parkingBooking: ParkingBooking;
  onPress(booking: ParkingBooking): void;
  testID: string;
}

/**
 * The stay shown comes from stayOf, the same helper the edit screen uses, so both derive the entry
 * and exit dates in the same way.
 */
function ParkingBookingListItem({ parkingBooking: booking, onPress, testID }: ListItemProps) {
  const { t } = useSprintfTranslation();
  return (
    <BookingTicket
      booking={booking}
      referenceLabel={t('parking_booking_list_reference_number')}
      onPress={() => onPress(booking)}
      testID={testID}
    >
      <SelectedDateRangeView {...stayOf(booking)} />
      <ValueColumns
        columns={[
          [t('parking_booking_label_carpark'), booking.parkingName],
          [t('parking_booking_label_licenseplate'), booking.carPlateNo],
        ]}
      />
    </BookingTicket>
  );
}

export function ParkingBookingLists({ parkingBookings }: { parkingBookings: ParkingBooking[] }) {
  const navigation = useTypedNavigation();
  const logItemTap = useLogItemTap();

  // Takes the identifiers from the pressed booking itself, so one handler works for the whole list
  // and needs no row index.
  function open({ bookRefNo, emailAddress }: ParkingBooking) {
    logUserAction(`Pressed parking booking item: "${bookRefNo}"`, 'ParkingBookingList');
    logItemTap('carParkBookingItemClick', { bookingReferenceNumber: bookRefNo });
    navigation.navigate('ParkingBookingDetailsScreen', { bookRefNo, emailAddress });
  }

  // Covers an empty array only; the prop is required, so loading and failure have to be dealt with
  // by the caller.
  if (parkingBookings.length === 0) return <ParkingBookingListEmptyView />;
  // Rows are keyed by reference number, which therefore has to be unique within the list; two
  // equal references would give React duplicate keys. The test ID depends on the position instead,
  // starting at 0, so it changes when the order does.
  return (
    <View style={styles.list}>
      {parkingBookings.map((booking, position) => (
        <ParkingBookingListItem
          key={booking.bookRefNo}
          parkingBooking={booking}
          onPress={open}
          testID={TEST_IDS.parkingBookPage.landingPage.getManageBookingCardItem(position)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { marginTop: SPACINGS.c40, marginHorizontal: SPACINGS.c20 },
  list: { padding: SPACINGS.c20, gap: SPACINGS.c20 },
});
