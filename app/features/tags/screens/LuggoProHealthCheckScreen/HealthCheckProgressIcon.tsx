/*
 * Draws a badge ringed by one segment per system check, each tinted by the state of its check.
 * When the states together amount to success, two circles pulse behind the badge. States are
 * matched to steps by position, so the array must follow the order of
 * LUGGO_PRO_SYSTEM_CHECK_STEPS.
 */
import { LUGGO_PRO_SYSTEM_CHECK_STEPS } from '@tarvo/core/domains/tags/pro/systemCheck';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { type HealthCheckState, overallState } from './healthCheckState';

const TINTS: Record<HealthCheckState, string> = {
  IDLE: COLORS.lightGray,
  CHECKING: COLORS.yellow,
  SUCCESS: COLORS.green,
  FAILURE: COLORS.red,
};

/**
 * In milliseconds, for the rise and again for the fall: a pulse lasts 1000, and one delayed by 50
 * ends at 1050.
 */
const HALF_PULSE = { duration: 500 };

/** Pulses once, when it is first drawn. */
function Pulse({ size, delayMs = 0 }: { size: number; delayMs?: number }) {
  // Starts and ends at 0, so the circle is invisible outside its pulse.
  const opacity = useSharedValue(0);
  useEffect(
    () =>
      opacity.set(withDelay(delayMs, withSequence(withTiming(0.5, HALF_PULSE), withTiming(0, HALF_PULSE)))),
    [opacity, delayMs],
  );
  const pulsing = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.pulse, { width: size, height: size }, pulsing]} />;
}

/**
 * The pulses are mounted only on success, so a later success after another state pulses again.
 * Segments turn by 45 degrees each, the third by 90, and a step without a state yet is drawn as
 * idle.
 */
export function HealthCheckProgressIcon({ states }: { states: HealthCheckState[] }) {
  return (
    <View style={styles.box}>
      {overallState(states) === 'SUCCESS' && (
        <>
          <Pulse size={150} />
          <Pulse size={125} delayMs={50} />
        </>
      )}
      <Picture name="LuggoPro/luggopro_health_check_badge/lgp_health_check_badge" size={100} />
      {LUGGO_PRO_SYSTEM_CHECK_STEPS.map((step, index) => (
        <Picture
          key={step}
          name="LuggoPro/luggopro_health_check_step_segment/lgp_health_check_step_segment"
          size={125}
          tint={TINTS[states[index] ?? 'IDLE']}
          style={{ position: 'absolute', transform: [{ rotate: `${index * 45}deg` }] }}
        />
      ))}
    </View>
  );
}

/**
 * The absolute children have no offsets and rely on this centring to share one middle point.
 */
const styles = StyleSheet.create({
  box: { width: 150, height: 150, alignItems: 'center', justifyContent: 'center' },
  pulse: { position: 'absolute', borderRadius: 999, backgroundColor: COLORS.luggoProGreen },
});
