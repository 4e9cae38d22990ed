/*
 * Small pieces from which a booking's card is built: its title bar, the amount and a coloured
 * status. They take plain values and translate their own texts, except for the title's label,
 * which comes ready to show.
 */
import { priceText } from '@tarvo/core/domains/booking/receiptParts';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { SolidSquare } from '@tarvo/ui/atoms/SolidSquare';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { LabelledValue } from './LabelledValue';

/** The title bar of a booking's card. */
export function ReferenceTitle({ label, bookRefNo }: { label: string; bookRefNo: string }) {
  return (
    <View style={styles.reference}>
      <Typography variant="small3">{label}</Typography>
      <Typography variant="chips1" selectable>
        {bookRefNo}
      </Typography>
    </View>
  );
}

/**
 * The currency is put straight before the price, with no space added here. The amount may be
 * missing, and priceText receives that undefined and decides what is shown.
 */
export function PaidAmount({ booking }: { booking: { currency: string; amt?: number } }) {
  const { t } = useSprintfTranslation();
  return (
    <LabelledValue label={t('parking_booking_label_price')}>
      {booking.currency + priceText(t, booking.amt)}
    </LabelledValue>
  );
}

/**
 * Takes a translation key, not a finished text. Without a key the square is left out and the text
 * is empty, but the padded row is still drawn.
 */
export function StatusLine({ text, color }: { text?: TranslationKey; color?: string }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.status}>
      {text && <SolidSquare color={color} />}
      <Typography variant="header9" style={{ color }}>
        {text && t(text)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  reference: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: SPACINGS.c10 },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c08,
    paddingHorizontal: SPACINGS.c20,
    paddingTop: SPACINGS.c10,
    paddingBottom: SPACINGS.c16,
  },
});
