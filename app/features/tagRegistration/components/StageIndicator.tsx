/*
 * Shows progress through a series of steps as a row of marks, with the current one wider and in
 * another colour. When the step changes, the old mark shrinks while the new one grows.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { range } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withSpring, withTiming } from 'react-native-reanimated';

/**
 * Both the height of every mark and the width of an inactive one, which makes the inactive marks
 * as wide as they are high.
 */
const MARK_SIZE = 6;
const ACTIVE_WIDTH = 48;

interface StageIndicatorProps {
  /** Counts from 1. */
  currentStep: number;
  totalSteps: number;
}

/**
 * The end of `range` is exclusive, hence the + 1: three steps give 1, 2, 3. For a screen reader
 * the row is a single image with one label, so the marks are not read out one by one. A
 * `currentStep` outside the range leaves every mark inactive.
 */
export function StageIndicator({ currentStep, totalSteps }: StageIndicatorProps) {
  const { t } = useSprintfTranslation();
  return (
    <View
      accessible
      role="img"
      aria-label={t('luggo_step_indicator_label', currentStep, totalSteps)}
      style={styles.row}
    >
      {range(1, totalSteps + 1).map((step) => (
        <StageIndicatorItem key={step} isActive={step === currentStep} />
      ))}
    </View>
  );
}

/**
 * The animations start from the mark's present width and colour, so a change of step halfway
 * through one carries on from there without a jump.
 */
function StageIndicatorItem({ isActive }: { isActive: boolean }) {
  const look = useAnimatedStyle(() => ({
    width: withSpring(isActive ? ACTIVE_WIDTH : MARK_SIZE),
    backgroundColor: withTiming(isActive ? COLORS.luggoProBatteryYellow : COLORS.luggoProGray),
  }));
  return <Animated.View style={[styles.mark, look]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACINGS.c08, marginVertical: SPACINGS.c24 },
  mark: { height: MARK_SIZE, borderRadius: 4 },
});
