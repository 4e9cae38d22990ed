/*
 * Shows the valet charges as a heading, a service charge row, a car wash row and a closing text.
 * ValetFees receives the two amounts from its parent and lays out the rows, while Fee draws one
 * currency and price line. Both amounts are optional, so the block can be rendered before they are
 * known.
 */
import { useLanguage } from '@tarvo/core/language/useLanguage';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { PriceText } from '../../../components/PriceText';

/**
 * Draws an optional label, the currency and the amount on one line. The label is tested against
 * undefined because the car wash fee has none; a missing amount is passed on to PriceText as
 * undefined.
 */
function Fee({ label, amount }: { label?: string; amount?: number }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.fee}>
      {label !== undefined && <Typography variant="small3Bold">{label}</Typography>}
      <Typography variant="small1DarkBlue">{t('generic_currency_vmc')}</Typography>
      <PriceText amount={amount} variant="header4Heavy" />
    </View>
  );
}

/**
 * The one serviceFee fills both the booked and the walk-in line, so a change to that value shows
 * in both.
 */
export function ValetFees({ serviceFee, carWashFee }: { serviceFee?: number; carWashFee?: number }) {
  const { t } = useSprintfTranslation();
  // For Japanese, evenRow comes after row in the style array and so overrides its justifyContent.
  // In other languages the array holds false, which React Native ignores.
  const isJapanese = useLanguage() === 'ja';

  return (
    <>
      <View style={styles.row}>
        <Typography role="heading" variant="header3Heavy">
          {t('transport_to_and_from_airport_valet_charges_title')}
        </Typography>
      </View>
      <View style={[styles.row, isJapanese && styles.evenRow]}>
        <Typography variant="small3Bold" numberOfLines={1} style={styles.label}>
          {t('transport_to_and_from_airport_valet_service_charge')}
        </Typography>
        <View>
          <Fee label={t('transport_to_and_from_airport_valet_booked')} amount={serviceFee} />
          <Fee label={t('transport_to_and_from_airport_valet_walk_in')} amount={serviceFee} />
        </View>
      </View>
      <View style={styles.row}>
        <Typography variant="small3Bold" style={styles.label}>
          {t('transport_to_and_from_airport_valet_car_wash_service')}
        </Typography>
        <Fee amount={carWashFee} />
      </View>
      <Typography variant="small3Bold">{t('transport_to_and_from_airport_valet_charges_content')}</Typography>
    </>
  );
}

/**
 * The label's flex of 1 takes the width left over in its row and so pushes the fees to the far
 * edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: SPACINGS.c16,
    borderBottomWidth: SAFE_HAIRLINE_WIDTH,
    borderBottomColor: COLORS.couponGrey,
  },
  evenRow: { justifyContent: 'space-around' },
  label: { flex: 1 },
  fee: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: SPACINGS.c04 },
});
