/*
 * Lists valet bookings as cards, or shows an illustrated message when the array is empty. Pressing
 * a card or its map button opens the management screen for that booking.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { ImageContentView } from '@tarvo/ui/molecules/ImageContentView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { ValetParkingBookingRecordCard } from '../../components/ValetParkingBookingRecordCard';

/**
 * Expects bookings that are already loaded: an empty array is taken to mean that there are none,
 * not that they are still on their way.
 */
export function ValetBookingList({ bookings }: { bookings: ValetParkingBooking[] }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  // The whole record travels as a route param, so the management screen has something to show from
  // the start.
  const open = (bookingDetails: ValetParkingBooking) =>
    navigation.navigate('ValetParkingBookingManagementScreen', { bookingDetails });

  if (bookings.length === 0)
    return (
      <ImageContentView
        isCenterAligned
        image="Valet_Parking/icEmptyValetParking/ValetA__180"
        title={t('valet_parking_booking_list_empty_title')}
        description={t('valet_parking_booking_list_empty_details')}
        descriptionVariant="small1"
        style={styles.empty}
      />
    );

  // The reference number is the React key and so has to be unique within the list. The position
  // only numbers the test ID, which therefore changes when the order does.
  return (
    <View style={styles.list}>
      {bookings.map((booking, position) => (
        <ValetParkingBookingRecordCard
          key={booking.bookRefNo}
          bookingDetails={booking}
          isResultScreen
          onPress={() => open(booking)}
          onMapButtonPress={() => open(booking)}
          testID={TEST_IDS.valetParkingBookPage.landingPage.getManageBookingCardItem(position)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { margin: SPACINGS.c40 },
  list: { padding: SPACINGS.c20, gap: SPACINGS.c20 },
});
