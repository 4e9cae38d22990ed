/*
 * Draws a label and a checkbox as one row that is pressed as a whole. It keeps no state: a press
 * only reports the opposite of the current value, and the tick moves once the parent passes the
 * new one.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { CheckBox } from '../atoms/CheckBox';
import { Touchable } from '../atoms/Touchable';
import { Typography } from '../atoms/Typography';
import { SPACINGS } from '../tokens/spacings';

interface CheckboxRowProps {
  /**
   * Serves both as the visible text and as the name that a screen reader gives the row.
   */
  label: string;
  /**
   * Left out, it counts as unticked, so a press asks for true.
   */
  value?: boolean;
  /** Drawn before the label. */
  leading?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Gets the value that the press asks for. */
  onPress(value: boolean): void;
}

export function CheckboxRow({ label, value = false, leading, style, onPress }: CheckboxRowProps) {
  return (
    <Touchable
      role="checkbox"
      aria-checked={value}
      aria-label={label}
      style={[styles.row, style]}
      onPress={() => onPress(!value)}
    >
      {leading}
      <Typography variant="body4" style={styles.label}>
        {label}
      </Typography>
      <CheckBox isChecked={value} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACINGS.c12,
    paddingVertical: SPACINGS.c12,
    paddingHorizontal: SPACINGS.c16,
  },
  label: { flex: 1 },
});
