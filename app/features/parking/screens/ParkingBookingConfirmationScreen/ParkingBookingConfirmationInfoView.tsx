/*
 * Lays out the receipt of a parking booking on a yellow card, from title values through date and
 * car park to price rows and summary, leaving out the optional parts that the info lacks.
 */
import type { ParkingBookingConfirmationInfo } from '@tarvo/core/domains/parking/receipt';
import {
  ParkingBookingDateAndParkView,
  ParkingBookingPriceBreakdownRowView,
  ParkingBookingPriceSummaryView,
  ReceiptBlock,
  TitleValueBlock,
} from '../../../booking/components/receiptRows';
import { YellowCard } from '../../../booking/components/YellowCard';

export function ParkingBookingConfirmationInfoView({ info }: { info: ParkingBookingConfirmationInfo }) {
  // Missing breakdown rows become an empty list, so the map below draws nothing. The rows are
  // keyed by position, which suits a list that is shown in a fixed order.
  const { titleValues, dateAndPark, breakdownRows = [], priceSummary } = info;
  return (
    <YellowCard>
      <TitleValueBlock items={titleValues} />
      {dateAndPark && (
        <ReceiptBlock>
          <ParkingBookingDateAndParkView item={dateAndPark} />
        </ReceiptBlock>
      )}
      {breakdownRows.map((item, position) => (
        <ParkingBookingPriceBreakdownRowView key={position} item={item} />
      ))}
      {priceSummary && <ParkingBookingPriceSummaryView item={priceSummary} />}
    </YellowCard>
  );
}
