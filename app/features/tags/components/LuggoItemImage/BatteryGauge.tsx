/*
 * Shows a battery level as a partly filled battery with the number on top. Two copies of the same
 * drawing lie over each other, and the upper, coloured one is clipped to the level.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { SVGS } from '@tarvo/ui/assets/images';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { batteryColor } from './batteryColor';

const WIDTH = 34;

export function BatteryGauge({ level }: { level: number }) {
  const { t } = useSprintfTranslation();
  // At level 50 the coloured layer is 34 * 50 / 100 = 17 wide, and overflow hidden cuts off the
  // rest. A negative level gives width 0, as a negative width is not valid.
  return (
    <View accessible role="img" aria-label={t('luggo_battery_label', Math.round(level))} style={styles.gauge}>
      <View style={styles.layer}>
        <SVGS.battery color={COLORS.darkGray} />
      </View>
      <View style={[styles.layer, { width: (WIDTH * Math.max(level, 0)) / 100 }]}>
        <SVGS.battery color={batteryColor(level)} />
      </View>
      <Typography variant="tiny1" style={styles.level}>
        {Math.round(level)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { width: WIDTH, height: 16, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  level: { color: COLORS.white },
});
