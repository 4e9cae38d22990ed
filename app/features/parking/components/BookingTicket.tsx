/*
 * Draws a parking booking as a two-part card, using the title, status line and divider dots that
 * the booking feature provides.
 */
import type { ParkingBooking } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { PARKING_STATUS_TRANSLATIONS } from '@tarvo/core/domains/booking/statuses';
import { CuttingLineSeparatedCardView } from '@tarvo/ui/molecules/CuttingLineSeparatedCardView/CuttingLineSeparatedCardView';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { PARKING_STATUS_COLORS } from '@tarvo/ui/tokens/statusColors';
import { StyleSheet, type ViewProps } from 'react-native';
import { ReferenceTitle, StatusLine } from '../../booking/components/bookingCardParts';
import { CARD_DOTS } from '../../booking/components/YellowCard';

/**
 * Being ViewProps, these also carry children, which become the body between header and stub.
 */
interface BookingTicketProps extends ViewProps {
  booking: ParkingBooking;
  referenceLabel: string;
  /**
   * Not handled here: it travels with the remaining props to the card view.
   */
  onPress?(): void;
}

/** A booking as a ticket: its reference on top, its status on the stub. */
export function BookingTicket({
  booking: { bookRefNo, status },
  referenceLabel,
  ...props
}: BookingTicketProps) {
  // The remaining props are spread first, so a caller cannot replace the header, the stub or the
  // content padding. Text and colour are looked up separately by the same status, so a new status
  // needs an entry in both tables.
  return (
    <CuttingLineSeparatedCardView
      {...props}
      headerTitle={<ReferenceTitle label={referenceLabel} bookRefNo={bookRefNo} />}
      headerBackgroundColor={COLORS.yellow}
      cuttingLineDividerProps={CARD_DOTS}
      contentContainerStyle={styles.content}
      footer={
        <StatusLine
          text={lookUp(PARKING_STATUS_TRANSLATIONS, status)}
          color={lookUp(PARKING_STATUS_COLORS, status)}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ content: { padding: SPACINGS.c20, gap: SPACINGS.c20 } });
