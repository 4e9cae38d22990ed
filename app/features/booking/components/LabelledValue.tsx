/*
 * Stacks a small label over its value, alone or several side by side. The row reuses the single
 * form for each pair and gives every column the same flex, so the widths stay equal however long
 * the values are.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { TextVariant } from '@tarvo/ui/tokens/textStyles';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface LabelledValueProps {
  label: string;
  children: string;
  variant?: TextVariant;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LabelledValue({ label, children, variant = 'header5', style, testID }: LabelledValueProps) {
  return (
    <View style={[styles.column, style]}>
      <Typography variant="small1">{label}</Typography>
      <Typography variant={variant} testID={testID}>
        {children}
      </Typography>
    </View>
  );
}

/** Two labelled values in equal columns. */
export function ValueColumns({
  columns,
  variant,
  gap = SPACINGS.c30,
}: {
  /**
   * The label is also the React key, so two columns of one row must not share a label.
   */
  columns: [label: string, value: string][];
  variant?: TextVariant;
  /**
   * A gap of 0 is kept, since the default stands in only for undefined.
   */
  gap?: number;
}) {
  return (
    <View style={[styles.row, { gap }]}>
      {columns.map(([label, value]) => (
        <LabelledValue key={label} label={label} variant={variant} style={styles.half}>
          {value}
        </LabelledValue>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: SPACINGS.c04 },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
});
