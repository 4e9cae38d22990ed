import Check from 'lucide-react-native/icons/check';
import Square from 'lucide-react-native/icons/square';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '../atoms/Touchable';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

interface CheckboxRowProps {
  label: string;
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
      <View>
        <Square
          size={20}
          color={value ? COLORS.darkBlue : COLORS.darkGray}
          fill={value ? COLORS.darkBlue : 'none'}
        />
        {value && (
          <View style={[StyleSheet.absoluteFill, styles.tick]}>
            <Check size={12} strokeWidth={4} color={COLORS.white} />
          </View>
        )}
      </View>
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
  tick: { alignItems: 'center', justifyContent: 'center' },
});
