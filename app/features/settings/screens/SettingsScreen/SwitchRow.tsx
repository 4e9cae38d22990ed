/*
 * Provides a labelled switch in two forms. SwitchRow lets the user turn the toggle itself, and
 * SystemSwitchRow reuses it as a mere picture inside a pressable row.
 */
import { Toggle } from '@tarvo/ui/atoms/Toggle';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, type SwitchProps, View } from 'react-native';

interface SwitchRowProps extends SwitchProps {
  label: string;
}

/**
 * The spread comes after aria-label, so a caller can replace the label that screen readers
 * announce.
 */
export function SwitchRow({ label, ...toggle }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <Typography variant="body4" style={styles.label}>
        {label}
      </Typography>
      <Toggle aria-label={label} {...toggle} />
    </View>
  );
}

/** Mirrors a system setting, which the app cannot change: the row takes the press, not the switch. */
export function SystemSwitchRow({ onPress, testID, ...row }: SwitchRowProps & { onPress?: () => void }) {
  // Role, state and testID sit on the outer element and the inner row is hidden, so assistive
  // technology meets one switch instead of two. Without onPress the row is inert.
  return (
    <Touchable
      role="switch"
      aria-label={row.label}
      aria-checked={row.value}
      disabled={!onPress}
      testID={testID}
      onPress={onPress}
    >
      <View aria-hidden style={styles.mirror}>
        <SwitchRow {...row} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c20, paddingVertical: SPACINGS.c16 },
  label: { flex: 1, lineHeight: 20 },
  mirror: { pointerEvents: 'none' },
});
