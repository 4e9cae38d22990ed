/*
 * Draws a progress bar with a round marker and a row of labels for a step counted from zero. The
 * step picks one percentage, which sets the width of the fill, the place of the marker and the
 * value given to assistive technology. The labels look the same at each step.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

const HEIGHT = 15;
/**
 * Percentages for steps 0 and 1. An index without an entry becomes 100, so step 2 fills the whole
 * track.
 */
const FILLS = [25, 50];
const LABELS = [
  'luggo_pro_progress_bar_label_verification',
  'luggo_pro_progress_bar_label_pairing',
  'luggo_pro_progress_bar_label_rename',
] as const;

export function LuggoProgressBar({
  currentStep,
  style,
}: {
  currentStep: number;
  style?: StyleProp<ViewStyle>;
}) {
  const { t } = useSprintfTranslation();
  const fill = FILLS[currentStep] ?? 100;
  // Step 0 gives a fill of 25%, a marker starting at 21% and a spoken label built from 1 and 3.
  // The 4% makes the marker overlap the end of the fill.
  return (
    <View style={style}>
      <View
        role="progressbar"
        aria-label={t('luggo_step_indicator_label', currentStep + 1, LABELS.length)}
        aria-valuenow={fill}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${fill}%` }]} />
        <View style={[styles.dot, { left: `${fill - 4}%` }]} />
      </View>
      <View style={styles.labels}>
        {LABELS.map((label) => (
          <Typography key={label} variant="luggoProProgressStates">
            {t(label)}
          </Typography>
        ))}
      </View>
    </View>
  );
}

/**
 * A radius of half the height rounds the ends fully, and makes a circle of the dot, whose width is
 * HEIGHT too.
 */
const rounded = { height: HEIGHT, borderRadius: HEIGHT / 2 };

const styles = StyleSheet.create({
  track: { ...rounded, backgroundColor: COLORS.lightGray },
  fill: { ...rounded, backgroundColor: COLORS.yellow },
  dot: {
    ...rounded,
    position: 'absolute',
    width: HEIGHT,
    borderWidth: 4,
    borderColor: COLORS.darkBlue,
    backgroundColor: COLORS.white,
  },
  labels: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: SPACINGS.c08 },
});
