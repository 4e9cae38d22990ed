/*
 * Shows a booking that is being edited: its reference, what was paid, and the chosen dates on a
 * yellow card.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import type { Stay } from '@tarvo/core/domains/booking/bookingWindow';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { PaidAmount, ReferenceTitle } from '../../booking/components/bookingCardParts';
import { SelectedDateRangeView } from '../../booking/components/SelectedDateRangeView';
import { YellowCard } from '../../booking/components/YellowCard';

/**
 * The dates are passed apart from the booking, so the card can show a new stay beside the amount
 * already paid.
 */
interface EditProductViewProps extends Stay {
  parkingBooking: ParkingBooking;
  referenceLabel: string;
  onEditButtonPress?(): void;
}

/**
 * Whatever is not named here lands in range and reaches SelectedDateRangeView, including
 * onEditButtonPress. A prop added for another purpose has to be picked out first.
 */
export function ParkingBookingEditProductView({
  parkingBooking,
  referenceLabel,
  ...range
}: EditProductViewProps) {
  return (
    <YellowCard
      title={<ReferenceTitle label={referenceLabel} bookRefNo={parkingBooking.bookRefNo} />}
      contentContainerStyle={styles.content}
    >
      <PaidAmount booking={parkingBooking} />
      <Divider />
      <SelectedDateRangeView {...range} />
    </YellowCard>
  );
}

const styles = StyleSheet.create({ content: { padding: SPACINGS.c20, gap: SPACINGS.c16 } });
