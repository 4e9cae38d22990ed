import type { ParkingBooking } from '@tarvo/api/records';
import type { Stay } from '@tarvo/core/parking/bookingWindow';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import { PaidAmount, ReferenceTitle } from './bookingCardParts';
import { SelectedDateRangeView } from './SelectedDateRangeView';
import { YellowCard } from './YellowCard';

interface EditProductViewProps extends Stay {
  parkingBooking: ParkingBooking;
  referenceLabel: string;
  onEditButtonPress?(): void;
}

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
