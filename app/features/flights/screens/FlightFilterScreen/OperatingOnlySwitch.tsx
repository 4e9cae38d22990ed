/*
 * Draws a labelled switch in a row at least 44 high; it keeps no state, so the switch moves only
 * when the parent passes a new value.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { ToggleSwitch } from '@tarvo/ui/atoms/ToggleSwitch';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

export function OperatingOnlySwitch({ value, onChange }: { value: boolean; onChange(value: boolean): void }) {
  const { t } = useSprintfTranslation();
  // Used twice: as the visible text and as the switch's accessible name, since the text is a
  // separate element beside it.
  const label = t('flight_list_screen_operate_flight_only_button');

  return (
    <View style={styles.row}>
      <Typography variant="flightOperationText" style={styles.label}>
        {label}
      </Typography>
      <ToggleSwitch aria-label={label} value={value} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: SPACINGS.c16 },
  label: { flex: 1 },
});
