import type { ParkingBookingConfirmationInfo } from '@tarvo/core/parking/receipt';
import { DottedLine } from '@tarvo/ui/atoms/DottedLine';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import {
  ParkingBookingDateAndParkView,
  ParkingBookingPriceBreakdownRowView,
  ParkingBookingPriceSummaryView,
  ParkingBookingTitleValueView,
} from '../../components/receiptRows';
import { CARD_DOTS, YellowCard } from '../../components/YellowCard';

export function ParkingBookingConfirmationInfoView({ info }: { info: ParkingBookingConfirmationInfo }) {
  const { titleValues = [], dateAndPark, breakdownRows = [], priceSummary } = info;
  return (
    <YellowCard>
      {titleValues.length > 0 && (
        <>
          <View style={styles.rows}>
            {titleValues.map((item) => (
              <ParkingBookingTitleValueView key={item.title} item={item} />
            ))}
          </View>
          <DottedLine {...CARD_DOTS} />
        </>
      )}
      {dateAndPark && (
        <>
          <ParkingBookingDateAndParkView item={dateAndPark} />
          <DottedLine {...CARD_DOTS} />
        </>
      )}
      {breakdownRows.map((item, position) => (
        <ParkingBookingPriceBreakdownRowView key={position} item={item} />
      ))}
      {priceSummary && <ParkingBookingPriceSummaryView item={priceSummary} />}
    </YellowCard>
  );
}

const styles = StyleSheet.create({ rows: { margin: SPACINGS.c20, gap: SPACINGS.c12 } });
