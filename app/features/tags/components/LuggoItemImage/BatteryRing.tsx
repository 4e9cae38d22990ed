/*
 * Draws the tag inside a circle that fills with its battery level, and below it the level as icon
 * and number. Ring, icon and number take one colour from batteryColor, so they change together.
 */
import type { LuggoTag } from '@tarvo/api/records';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { CircleProgress } from '../CircleProgress';
import { batteryColor } from './batteryColor';
import { TagPicture } from './TagPicture';

/**
 * Space between the edge of the ring and the picture on each side. A size of 55 leaves 55 - 2 * 10
 * = 35 for the picture, and the same inset as top and left centres it.
 */
const PICTURE_INSET = 10;

export function BatteryRing({ luggo, size }: { luggo: LuggoTag; size: number }) {
  const { t } = useSprintfTranslation();
  // Without a battery record the ring is drawn as empty, while the row with the number is left out
  // rather than showing 0.
  const level = luggo.battery?.level ?? 0;
  const color = batteryColor(level);

  return (
    <>
      <View>
        <CircleProgress size={size} color={COLORS.mediumGray} progressColor={color} percentage={level} />
        <TagPicture luggo={luggo} size={size - 2 * PICTURE_INSET} style={styles.picture} />
      </View>
      {luggo.battery && (
        <View
          accessible
          role="img"
          aria-label={t('luggo_battery_label', Math.round(level))}
          style={styles.level}
        >
          <Picture name="batteryIcon/batteryIcon" size={12} tint={color} />
          <Typography variant="luggoProBatteryLevel" style={{ color }}>
            {Math.round(level)}
          </Typography>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute', top: PICTURE_INSET, left: PICTURE_INSET },
  level: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c02 },
});
