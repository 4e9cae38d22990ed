/*
 * Draws the way of a bag as a row of equally wide steps, whose marks are joined by lines. Which
 * steps there are and how each looks comes from baggageSteps; the code here only places them.
 */
import type { LuggoBaggageHistory, LuggoTag } from '@tarvo/api/records';
import { baggageSteps } from '@tarvo/core/domains/tags/baggageProgress';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * Also centres the line, which is 3 high, on the marks: (14 - 3) / 2 puts it 5.5 from the top.
 */
const MARK_SIZE = 14;

interface StepProps {
  itemText: string;
  hasLine: boolean;
  /**
   * Set after a gap, where the line has two columns to cross.
   */
  isDoubleLine: boolean;
  isHighlight: boolean;
  isWarning: boolean;
}

function LuggoBaggageTimelineItem({ itemText, hasLine, isDoubleLine, isHighlight, isWarning }: StepProps) {
  // One colour serves the line, dot and text, so a highlighted step also colours the line that
  // leads to it.
  const color = isHighlight ? COLORS.darkBlue : COLORS.mediumGray;
  return (
    <>
      {hasLine && (
        <View style={[styles.line, { width: isDoubleLine ? '200%' : '100%', backgroundColor: color }]} />
      )}
      <View style={styles.mark}>
        {isWarning ? (
          <Picture name="ic_important_notice_yellow/ic_important_notice_yellow" size={MARK_SIZE} />
        ) : (
          <View style={[styles.dot, { backgroundColor: color }]} />
        )}
      </View>
      <Typography variant="small1Bold" numberOfLines={1} style={{ color }}>
        {itemText}
      </Typography>
    </>
  );
}

interface LuggoBaggageTimelineProps {
  flight: { arrival: boolean };
  luggo?: LuggoTag | null;
  history?: LuggoBaggageHistory;
}

export function LuggoBaggageTimeline({ flight, luggo, history }: LuggoBaggageTimelineProps) {
  const { t } = useSprintfTranslation();
  if (!luggo || !history) return null;

  // A gap has no label: it takes up its column but draws nothing. Its fixed key allows for one gap
  // in a row. With four steps the zIndex runs 4, 3, 2, 1.
  return (
    <View style={styles.row}>
      {baggageSteps(luggo, flight.arrival, history).map(({ label, followsGap, ...step }, index, steps) => (
        // Each line reaches back under the mark of an earlier step.
        <View key={label ?? 'gap'} style={[styles.step, { zIndex: steps.length - index }]}>
          {label && (
            <LuggoBaggageTimelineItem
              {...step}
              itemText={t(label)}
              hasLine={index > 0}
              isDoubleLine={followsGap}
            />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * The line ends at the centre of its own step. In steps 80 wide, 100% takes it back 80 to the
 * centre of the step before, and 200% to the one before that. This holds only while the steps
 * share the width equally.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center', gap: SPACINGS.c04 },
  line: { position: 'absolute', top: (MARK_SIZE - 3) / 2, right: '50%', height: 3 },
  mark: { height: MARK_SIZE, justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
