/*
 * Supplies the parts of the booking details page: the ticket with price and dates, the car park,
 * the entry method and the flights. Each takes the booking and reads its own fields, and the last
 * three turn them into rows for ParkingBookingBaseSection. Empty names, card details, plates and
 * flight numbers give way to a translated placeholder, so a section keeps its shape when data is
 * missing.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { convertTimestampToLocaleDate } from '@tarvo/core/dates/displayTexts';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { formatCardNumber } from '@tarvo/core/domains/parking/entryMethods';
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ImageKey } from '@tarvo/ui/assets/images';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { PaidAmount } from '../../../booking/components/bookingCardParts';
import { LabelledValue, ValueColumns } from '../../../booking/components/LabelledValue';
import { SelectedDateRangeView } from '../../../booking/components/SelectedDateRangeView';
import { BookingTicket } from '../../components/BookingTicket';
import { useOpenCarParkMap } from '../../hooks/useOpenCarParkMap';
import { ParkingBookingBaseSection, type SectionRow } from './ParkingBookingBaseSection';

interface SectionProps {
  parkingBooking: ParkingBooking;
}

/** The car parks that can be reached on foot, to the ending of their texts' keys. */
const ACCESS_INFORMATION = {
  P4I: 'carpark_4_indoor',
  P4O: 'carpark_4_outdoor',
  CP1: 'carpark_1',
  CP3: 'carpark_3',
} as const;

/**
 * Swaps ordinary spaces for no-break spaces, so that a card number written in groups is not split
 * over two lines. A text such as "12 34" keeps its look but wraps as one word.
 */
const unbroken = (text: string) => text.replaceAll(' ', '\u00a0');

export function ParkingBookingProductCard({ parkingBooking }: SectionProps) {
  const { t } = useSprintfTranslation();
  return (
    <BookingTicket booking={parkingBooking} referenceLabel={t('parking_booking_label_confirmation_number')}>
      <PaidAmount booking={parkingBooking} />
      <SelectedDateRangeView {...stayOf(parkingBooking)} />
    </BookingTicket>
  );
}

/**
 * The name row is there for any booking, while the access row depends on the car park having an
 * entry in ACCESS_INFORMATION.
 */
export function ParkingBookingCarParkSection({
  parkingBooking: { parkingName, parkingLocation },
}: SectionProps) {
  const { t } = useSprintfTranslation();
  const openMap = useOpenCarParkMap();
  // Gives the ending used in the translation keys below. Location CP1 yields carpark_1, so the
  // title key becomes parking_detail_access_information_title_carpark_1. A new entry in the table
  // therefore needs both a title and a subtitle text.
  const access = lookUp(ACCESS_INFORMATION, parkingLocation);
  const nameRow: SectionRow = {
    leftImage: 'icCarpark40/icCarpark40',
    leftImageTintColor: COLORS.black,
    children: parkingName || t('generic_empty_value_placeholder'),
  };
  // Stays undefined when the location has no ending, and the section then gets the name row alone.
  // In the title, replace turns the two characters backslash and n into a real line break; with a
  // string pattern it changes the first occurrence only.
  const accessRow: SectionRow | undefined = access && {
    leftImage: 'icAddress/icAddress',
    rightImage: 'icLocationSquare/icLocationSquare',
    // The handler is what makes this row pressable, unlike the name row above it.
    onPress: () => openMap(parkingLocation),
    children: (
      <>
        <Typography variant="button5">
          {t(`parking_detail_access_information_title_${access}`).replace('\\n', '\n')}
        </Typography>
        <View style={styles.walk}>
          <Picture name="icWalk/icWalk" size={20} />
          <Typography variant="small1">
            {t(`parking_detail_access_information_subtitle_${access}`)}
          </Typography>
        </View>
      </>
    ),
  };

  return (
    <ParkingBookingBaseSection
      title={t('parking_booking_detail_car_park_option_title')}
      buttons={accessRow ? [nameRow, accessRow] : [nameRow]}
    />
  );
}

export function ParkingBookingEntryMethodSection({
  parkingBooking: { entryMethod, cardNo, carPlateNo },
}: SectionProps) {
  const { t } = useSprintfTranslation();
  const missing = t('generic_empty_value_placeholder');
  // The texts are functions so that only the one for the booking's own entry method is built;
  // formatCardNumber is not run for an Octopus card.
  const cardTexts = {
    CREDIT_CARD: () =>
      t('payment_select_visit_entry_method_credit_card_value', unbroken(formatCardNumber(cardNo))),
    OCTOPUS: () => t('payment_select_visit_entry_method_octopus_card_value', cardNo),
  };
  // An entry method outside the table finds no function, the optional call gives undefined, and
  // the placeholder is shown.
  const card = lookUp(cardTexts, entryMethod)?.() ?? missing;
  // Uses || where the card text uses ??, so an empty plate number also turns into the placeholder.
  const plate = (
    <LabelledValue label={t('parking_booking_detail_vehicle_license_number_title')} variant="button5">
      {carPlateNo || missing}
    </LabelledValue>
  );

  return (
    <ParkingBookingBaseSection
      title={t('parking_booking_detail_entry_method_title')}
      buttons={[
        { leftImage: 'icPaymentEntryMethod/icPaymentEntryMethod', children: card },
        { leftImage: 'icPrivateCar/icPrivateCar', children: plate },
      ]}
    />
  );
}

export function ParkingBookingFlightInformationSection({ parkingBooking }: SectionProps) {
  const { t } = useSprintfTranslation();
  const language = useLanguage();
  // The side builds the field names as well as the label key: departure reads departureFlightNo
  // and departureDate, arrival reads arrivalFlightNo and arrivalDate. The union type lets the
  // compiler check these names against ParkingBooking. The two calls need different images,
  // because the section uses the image as the row's key.
  const flightRow = (side: 'departure' | 'arrival', leftImage: ImageKey) => ({
    leftImage,
    leftImageTintColor: COLORS.black,
    children: (
      <ValueColumns
        variant="button5"
        columns={[
          [
            t(`parking_personal_details_${side}_flight`),
            parkingBooking[`${side}FlightNo`] || t('generic_empty_value_placeholder'),
          ],
          [
            t('parking_personal_details_date_of_flight'),
            convertTimestampToLocaleDate(parkingBooking[`${side}Date`], language),
          ],
        ]}
      />
    ),
  });

  return (
    <ParkingBookingBaseSection
      title={t('parking_booking_detail_flight_information_title')}
      buttons={[
        flightRow('departure', 'icDeparture/ic_departure'),
        flightRow('arrival', 'icArrival/ic_arrival'),
      ]}
    />
  );
}

const styles = StyleSheet.create({
  walk: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c05, marginTop: SPACINGS.c05 },
});
