/*
 * Draws the rows of a parking receipt: titled values, the stay with its car park and plate, the
 * price lines and the total. The rows take items that are prepared elsewhere and print their texts
 * as given. Breakdown and total share the same price columns, so that their amounts stand under
 * each other.
 */
import type {
  ParkingBookingDateAndPark,
  ParkingBookingPriceBreakdownRow,
  ParkingBookingPriceSummary,
  ParkingBookingTitleValue,
} from '@tarvo/core/domains/booking/receiptParts';
import { DottedLine } from '@tarvo/ui/atoms/DottedLine';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ValueColumns } from './LabelledValue';
import { SelectedDateRangeView } from './SelectedDateRangeView';
import { CARD_DOTS } from './YellowCard';

/** A part of a receipt, and the dotted line under it. */
export function ReceiptBlock({ children }: PropsWithChildren) {
  return (
    <>
      {children}
      <DottedLine {...CARD_DOTS} />
    </>
  );
}

/**
 * An absent or empty list draws nothing at all, so no lone dotted line is left behind. The title
 * is the React key, so titles must differ within one list.
 */
export function TitleValueBlock({ items = [] }: { items?: ParkingBookingTitleValue[] }) {
  if (items.length === 0) return null;
  return (
    <ReceiptBlock>
      <View style={styles.titleValues}>
        {items.map((item) => (
          <ParkingBookingTitleValueView key={item.title} item={item} />
        ))}
      </View>
    </ReceiptBlock>
  );
}

/**
 * The title stays on one line and does not shrink. The value takes the width that remains, wraps
 * there and is aligned to the right.
 */
function ParkingBookingTitleValueView({ item }: { item: ParkingBookingTitleValue }) {
  return (
    <View style={styles.titleValue}>
      <Typography variant="button4" numberOfLines={1} style={styles.label}>
        {item.title}
      </Typography>
      <Typography variant="button2" style={styles.value}>
        {item.value}
      </Typography>
    </View>
  );
}

/**
 * The two titles end up as React keys in ValueColumns, so they must not be the same text.
 */
export function ParkingBookingDateAndParkView({ item }: { item: ParkingBookingDateAndPark }) {
  return (
    <View style={styles.dateAndPark}>
      <SelectedDateRangeView entryDate={item.entryDate} exitDate={item.exitDate} />
      <ValueColumns
        columns={[
          [item.carParkTitle, item.carPark],
          [item.licencePlateTitle, item.licencePlateNumber],
        ]}
      />
    </View>
  );
}

/**
 * Returns a fragment, so both texts become direct children of the caller's row. Their percentage
 * widths are then measured against that row; a wrapping view would change what they refer to.
 */
function PriceColumns({ currency, price }: { currency: string; price: string }) {
  return (
    <>
      <Typography variant="small1" style={styles.narrow}>
        {currency}
      </Typography>
      <Typography variant="header5" style={styles.price}>
        {price}
      </Typography>
    </>
  );
}

/**
 * For a content width of 300, the price takes 75, the quantity and the currency at least 30 each,
 * and the name gets at most the remaining 165.
 */
export function ParkingBookingPriceBreakdownRowView({ item }: { item: ParkingBookingPriceBreakdownRow }) {
  return (
    <View style={[styles.priceRow, styles.breakdown]}>
      <Typography variant="button5" style={styles.narrow}>
        {item.quantity}
      </Typography>
      <Typography variant="button5" style={styles.name}>
        {item.productName}
      </Typography>
      <PriceColumns {...item} />
    </View>
  );
}

/**
 * Has no quantity column, so the name starts at the left edge and takes that room too.
 */
export function ParkingBookingPriceSummaryView({ item }: { item: ParkingBookingPriceSummary }) {
  return (
    <View style={styles.priceRow}>
      <Typography variant="header5" style={styles.name}>
        {item.title}
      </Typography>
      <PriceColumns {...item} />
    </View>
  );
}

const styles = StyleSheet.create({
  titleValues: { margin: SPACINGS.c20, gap: SPACINGS.c12 },
  titleValue: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: SPACINGS.c20,
    backgroundColor: COLORS.white,
  },
  label: { flexShrink: 0 },
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
  dateAndPark: { margin: SPACINGS.c20, gap: SPACINGS.c20 },
  priceRow: { flexDirection: 'row', alignItems: 'center', padding: SPACINGS.c20 },
  breakdown: { paddingVertical: SPACINGS.c10, borderBottomWidth: 1, borderColor: COLORS.darkGray },
  narrow: { minWidth: '10%' },
  name: { flex: 1, paddingRight: SPACINGS.c08 },
  price: { width: '25%', textAlign: 'right' },
});
