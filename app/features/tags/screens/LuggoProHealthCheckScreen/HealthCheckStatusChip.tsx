/*
 * Sums up the states of all checks in one coloured chip and reports the same result to analytics.
 * overallState reduces the list to a single state, which picks both the colours and the text.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { type HealthCheckState, overallState } from './healthCheckState';
import { useHealthCheckStatusEvent } from './useHealthCheckPageEvents';

const NEUTRAL = { backgroundColor: COLORS.lightGray, color: COLORS.softBlack };

/**
 * Idle and checking look the same, so only the text tells them apart.
 */
const LOOKS = {
  IDLE: NEUTRAL,
  CHECKING: NEUTRAL,
  SUCCESS: { backgroundColor: COLORS.green50, color: COLORS.luggoProBatteryGreen },
  FAILURE: { backgroundColor: COLORS.red50, color: COLORS.red },
};

export function HealthCheckStatusChip({ states, tagId }: { states: HealthCheckState[]; tagId: string }) {
  const { t } = useSprintfTranslation();
  const state = overallState(states);
  const total = states.length;
  // Counts whatever is not a success, including checks that are idle or running, so the number is
  // used only when the overall state is FAILURE.
  const failed = states.filter((each) => each !== 'SUCCESS').length;
  const { backgroundColor, color } = LOOKS[state];

  // With 8 states of which 6 succeeded this sends 2/8; in any other overall state the value is
  // undefined.
  useHealthCheckStatusEvent(tagId, { failed_checks: state === 'FAILURE' ? `${failed}/${total}` : undefined });

  const texts = {
    IDLE: t('luggo_pro_health_check_badge_normal', total),
    CHECKING: t('luggo_pro_health_check_badge_checking'),
    SUCCESS: t('luggo_pro_health_check_badge_passed', total, total),
    FAILURE: t('luggo_pro_health_check_badge_failed', failed, total),
  };

  return (
    <View style={[styles.chip, { backgroundColor }]}>
      <Typography role="status" aria-live="polite" variant="header5" style={{ color }}>
        {texts[state]}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: SPACINGS.c12, paddingVertical: SPACINGS.c04, borderRadius: 999 },
});
