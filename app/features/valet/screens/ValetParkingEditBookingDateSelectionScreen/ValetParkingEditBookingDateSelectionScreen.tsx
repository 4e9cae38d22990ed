/*
 * Lets the driver pick new times for an existing valet booking. A card at the top recalls the
 * booking as it stands, and the pickers below work on a separate stay that starts from the booked
 * one. The availability page receives both that stay and the original booking, so it can treat the
 * check as an amendment. The booking in the route params is not altered here.
 */
import type { ValetParkingBooking } from '@tarvo/api/records';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { addOnText, moneyText } from '@tarvo/core/domains/valet/charges';
import {
  getChangeBounds,
  initialAmendedStay,
  withAmendedDropOff,
  withPickUp,
} from '@tarvo/core/domains/valet/stayWindow';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { TitleShadowView } from '@tarvo/ui/molecules/TitleShadowView';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AvailabilityPage } from '../../components/AvailabilityPage/AvailabilityPage';
import { PriceLine } from '../../components/PriceLine';
import { ValetStayPickers } from '../../components/ValetStayPickers';

const IDS = TEST_IDS.valetParkingBookDetailPage.amendBooking.editView;

/**
 * Shows the booking's current values, not the stay being edited, so it does not change as the
 * pickers move.
 */
function BookingCard({ booking }: { booking: ValetParkingBooking }) {
  const { t } = useSprintfTranslation();
  // The const assertion keeps each label a literal translation key, which t() needs for its type.
  // The labels double as React keys and so have to be distinct.
  const rows = [
    ['valet_parking_booking_reference_number', booking.bookRefNo],
    ['valet_parking_payment_reference_number', booking.paymentRefNo],
    ['valet_parking_add_on_service', addOnText(t, booking.carWash)],
    ['valet_parking_amount', moneyText(t, booking.amt)],
  ] as const;

  return (
    <TitleShadowView
      title={`${t('valet_parking_booking_reference_number')}  ${booking.bookRefNo}`}
      contentContainerStyle={styles.rows}
    >
      {rows.map(([label, value]) => (
        <PriceLine
          key={label}
          title={t(label)}
          titleVariant="button4"
          price={value}
          priceVariant="largeSubtitle"
        />
      ))}
    </TitleShadowView>
  );
}

export function ValetParkingEditBookingDateSelectionScreen({
  route,
}: ScreenProps<'ValetParkingEditBookingDateSelectionScreen'>) {
  const { bookingDetails } = route.params;
  const { t } = useSprintfTranslation();
  // Passed as an initialiser, so the bounds are worked out once and stay fixed while the screen is
  // mounted, and the starting stay below is based on the same minimum as the pickers.
  const [bounds] = useState(getChangeBounds);
  // The booked stay is fitted to the earliest allowed change before it is shown, as the booked
  // times may lie before that minimum.
  const [stay, setStay] = useState(() => initialAmendedStay(stayOf(bookingDetails), bounds.minDate));

  useHeaderNavigationV2({ headerTitle: t('valet_parking_edit_booking_page_title') });

  // Drop-off changes use the amendment rule, while pick-up changes share the helper used for new
  // bookings.
  return (
    <AvailabilityPage stay={stay} amended={bookingDetails} buttonTestID={IDS.CHECK_AVAILABILITY_BUTTON}>
      <BookingCard booking={bookingDetails} />
      <Typography role="heading" variant="header3">
        {t('valet_parking_edit_booking_details_title')}
      </Typography>
      <ValetStayPickers
        stay={stay}
        dropOffBounds={bounds}
        onDropOffChange={(date) => setStay((current) => withAmendedDropOff(current, date))}
        onPickUpChange={(date) => setStay((current) => withPickUp(current, date))}
        testIDs={IDS}
      />
    </AvailabilityPage>
  );
}

/**
 * The padding belongs to the rows because the card's title is drawn by TitleShadowView itself.
 */
const styles = StyleSheet.create({ rows: { padding: SPACINGS.c20, gap: SPACINGS.c12 } });
