/*
 * Summarises a held parking space on a yellow card: its dates above a dotted line, the car park
 * and the price below. Everything shown is derived from the hold, with its result code choosing
 * how the price is labelled. The pin beside the name opens the map for that car park.
 */
import type { ParkingHoldSpace } from '@tarvo/api/records';
import { stayOf } from '@tarvo/core/domains/booking/bookingWindow';
import { priceText } from '@tarvo/core/domains/booking/receiptParts';
import { HoldSpaceResultCode } from '@tarvo/core/domains/booking/statuses';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { DottedLine } from '@tarvo/ui/atoms/DottedLine';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LabelledValue } from '../../booking/components/LabelledValue';
import { SelectedDateRangeView } from '../../booking/components/SelectedDateRangeView';
import { CARD_DOTS, YellowCard } from '../../booking/components/YellowCard';
import { useOpenCarParkMap } from '../hooks/useOpenCarParkMap';

/**
 * Partial, because only these two results have a title of their own; another code finds undefined
 * and falls back to the plain price label.
 */
const PRICE_TITLES: Partial<Record<number, TranslationKey>> = {
  [HoldSpaceResultCode.ExtraPayment]: 'parking_booking_label_pay_extra',
  [HoldSpaceResultCode.Refund]: 'parking_booking_label_refund',
};

/**
 * The remaining props go to the outer View, so a caller's style places the whole card and does not
 * touch its inside.
 */
export function ParkingBookingProductSummaryView({
  holdSpace,
  ...props
}: ViewProps & { holdSpace: ParkingHoldSpace }) {
  const { t } = useSprintfTranslation();
  const openMap = useOpenCarParkMap();

  // The same parkingFee is printed whatever the result. With the Refund code it stands under the
  // refund label, and with a code outside the table under the price label, so the label has to
  // tell the reader what the sum means.
  return (
    <View {...props}>
      <YellowCard>
        <SelectedDateRangeView {...stayOf(holdSpace)} style={styles.dates} />
        <DottedLine {...CARD_DOTS} />
        <View style={styles.halves}>
          <View style={styles.carPark}>
            <LabelledValue label={t('parking_booking_label_carpark')} style={styles.name}>
              {holdSpace.parkingName}
            </LabelledValue>
            <IconButton
              source="icLocation/icLocation"
              size={40}
              aria-label={t('generic_open_on_map')}
              onPress={() => openMap(holdSpace.parkingLocation)}
            />
          </View>
          <LabelledValue
            label={t(PRICE_TITLES[holdSpace.resultCode] ?? 'parking_booking_label_price')}
            variant="header5Blue"
            style={styles.price}
            testID={TEST_IDS.parkingBookPersonalDetailPage.landingPage.HEADER_PAYMENT_AMOUNT}
          >
            {`${holdSpace.currency} ${priceText(t, holdSpace.parkingFee)}`}
          </LabelledValue>
        </View>
      </YellowCard>
    </View>
  );
}

/**
 * Both halves take equal width. flexShrink lets a long car park name give way, so that the 40-wide
 * map button keeps its place.
 */
const styles = StyleSheet.create({
  dates: { margin: SPACINGS.c20 },
  halves: { flexDirection: 'row', margin: SPACINGS.c20 },
  carPark: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  price: { flex: 1, alignItems: 'flex-end' },
});
