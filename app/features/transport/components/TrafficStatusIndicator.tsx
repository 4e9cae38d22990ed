/*
 * Shows a traffic condition as a coloured dot with a text in the same colour. The condition
 * arrives as a plain string and is looked up in two tables, one for the text and one for the
 * colour, each with its own fallback.
 */
import type { TrafficCondition } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { TRAFFIC_CONDITION_COLORS } from '@tarvo/ui/tokens/statusColors';
import { StyleSheet, View } from 'react-native';

/**
 * The Record type makes the compiler demand a text for each condition, so a new one cannot be
 * forgotten here.
 */
const TEXTS: Record<TrafficCondition, TranslationKey> = {
  DELAY_FROM_AND_TO_AIRPORT: 'traffic_conditions_status_delay_from_and_to_airport',
  DELAY_TO_AIRPORT: 'traffic_conditions_status_delay_to_airport',
  DELAY_FROM_AIRPORT: 'traffic_conditions_status_delay_from_airport',
  NO_DELAY: 'traffic_conditions_status_no_delay',
};

/** An unknown condition shows as a missing one. */
export function TrafficStatusIndicator({ condition = '' }: { condition?: string }) {
  const { t } = useSprintfTranslation();
  const text = lookUp(TEXTS, condition);
  // NO_DELAY takes its colour from the table, whereas an empty string finds nothing and gives a
  // dark grey dot and a dash.
  const color = lookUp(TRAFFIC_CONDITION_COLORS, condition) ?? COLORS.darkGray;
  return (
    <View style={styles.line}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Typography variant="button2" style={[styles.text, { color }]}>
        {text ? t(text).trim() : '-'}
      </Typography>
    </View>
  );
}

/**
 * Items align to the top, so the dot needs its margin to sit beside the first line when the text
 * wraps.
 */
const styles = StyleSheet.create({
  line: { flexGrow: 6, flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start', gap: SPACINGS.c10 },
  dot: { width: 10, height: 10, borderRadius: 5, marginTop: SPACINGS.c05 },
  text: { flexShrink: 1, marginRight: SPACINGS.c30 },
});
