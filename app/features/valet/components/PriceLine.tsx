/*
 * Shows a title and its price on one row, with an optional right-aligned note beneath. The price
 * arrives as finished text, so formatting and currency are left to the caller, and an empty note
 * renders nothing.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface PriceLineProps {
  title: string;
  titleVariant?: TextVariant;
  price: string;
  priceVariant?: TextVariant;
  /** Small print under the price. */
  note?: string;
  noteVariant?: TextVariant;
  style?: StyleProp<ViewStyle>;
}

export function PriceLine({
  title,
  titleVariant = 'body4',
  price,
  priceVariant = 'body4',
  note,
  noteVariant = 'small1',
  style,
}: PriceLineProps) {
  return (
    <View style={style}>
      <View style={styles.row}>
        <Typography variant={titleVariant} style={styles.title}>
          {title}
        </Typography>
        <Typography variant={priceVariant} style={styles.price}>
          {price}
        </Typography>
      </View>
      {!!note && (
        <Typography variant={noteVariant} style={styles.note}>
          {note}
        </Typography>
      )}
    </View>
  );
}

/**
 * The title takes the spare width and the price refuses to shrink, so a long title wraps instead
 * of squeezing the amount.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c12 },
  title: { flex: 1 },
  price: { flexShrink: 0 },
  note: { textAlign: 'right' },
});
