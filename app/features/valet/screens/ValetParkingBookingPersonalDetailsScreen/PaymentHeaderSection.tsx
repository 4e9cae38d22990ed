/*
 * Shows the amount to pay or to get back in a bar that opens a breakdown of the price. The amounts
 * come from the hold passed in, so a coupon or a renewed hold shows here as soon as the parent
 * hands over the new one. The one thing kept here is whether the breakdown is open, and that
 * survives a change of price.
 */
import type { ValetParkingHoldSpace } from '@tarvo/api/records';
import { HoldSpaceResultCode } from '@tarvo/core/domains/booking/statuses';
import { discountOf, moneyText } from '@tarvo/core/domains/valet/charges';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { Divider } from '@tarvo/ui/atoms/Divider';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PriceLine } from '../../components/PriceLine';

export function PaymentHeaderSection({
  carWash,
  holdSpace,
}: {
  carWash: boolean;
  holdSpace: ValetParkingHoldSpace;
}) {
  const { t } = useSprintfTranslation();
  const [isPaymentExpanded, setIsPaymentExpanded] = useState(false);
  // Chosen once and used for both the bar and the last line of the breakdown, so the two can't
  // disagree on whether this is a refund or a payment.
  const totalTitle = t(
    holdSpace.resultCode === HoldSpaceResultCode.Refund
      ? 'valet_parking_refund_amount'
      : 'valet_parking_payment_amount',
  );
  // Also shared by the bar and the breakdown. It is the hold's own total and is not added up from
  // the lines shown above it.
  const total = moneyText(t, holdSpace.totalParkingFee);
  // Compared with zero to decide on the coupon line, and negated for display: a discount of 50 is
  // formatted from -50, while 0 leaves the line out.
  const discount = discountOf(holdSpace.breakdownList, t('valet_parking_coupon_discount'));

  function toggle() {
    // Reads the state before it is switched, so an open section logs 'Collapsed' and a closed one
    // 'Expanded'.
    logUserAction(
      `${isPaymentExpanded ? 'Collapsed' : 'Expanded'} payment header section`,
      'PaymentHeaderSection',
    );
    setIsPaymentExpanded(!isPaymentExpanded);
  }

  return (
    <View style={styles.header}>
      <Pressable role="button" aria-expanded={isPaymentExpanded} onPress={toggle} style={styles.bar}>
        <Typography variant="header5" style={styles.title}>
          {totalTitle}
        </Typography>
        <Typography
          variant="header5"
          testID={TEST_IDS.valetParkingBookPersonalDetailPage.landingPage.HEADER_PAYMENT_AMOUNT}
        >
          {total}
        </Typography>
        <Picture
          name="icArrowDown/icArrowDown"
          tint={COLORS.softBlack}
          style={isPaymentExpanded && styles.turned}
        />
      </Pressable>
      {isPaymentExpanded && (
        <View style={styles.breakdown}>
          <PriceLine
            title={t('transport_to_and_from_airport_valet_service_charge')}
            price={moneyText(t, holdSpace.valetParkingFee)}
          />
          {carWash && (
            <PriceLine
              title={t('valet_parking_car_wash_service_charge')}
              price={moneyText(t, holdSpace.carWashFee)}
            />
          )}
          {discount > 0 && (
            <PriceLine title={t('valet_parking_coupon_discount')} price={moneyText(t, -discount)} />
          )}
          <Divider color={COLORS.black} />
          <PriceLine
            title={totalTitle}
            titleVariant="header5"
            price={total}
            priceVariant="header5"
            note={t('valet_parking_not_include_parking_fee')}
            noteVariant="valetParkingTitle3"
          />
        </View>
      )}
    </View>
  );
}

/**
 * The breakdown is positioned absolutely at `top: '100%'`, so it hangs below the bar and covers
 * the page instead of pushing it down. The header needs its `zIndex` for this, since the page is a
 * later sibling and would otherwise be drawn over the breakdown.
 */
const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: COLORS.valetParkingGreen },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c08,
    paddingHorizontal: SPACINGS.c20,
    paddingVertical: SPACINGS.c16,
  },
  title: { flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  breakdown: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    gap: SPACINGS.c12,
    paddingHorizontal: SPACINGS.c20,
    paddingBottom: SPACINGS.c20,
    backgroundColor: COLORS.valetParkingGreen,
  },
});
