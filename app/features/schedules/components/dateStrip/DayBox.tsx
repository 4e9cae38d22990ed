/*
 * Draws one day of the strip as a tab, with its number, its weekday and a marker for today. The
 * first day of a month also carries the divider with the month's name, and moves its own box aside
 * to make room. These offsets have to match the strip's geometry helpers, which work out scroll
 * positions from the same widths.
 */
import type { DayEntry } from '@tarvo/core/domains/schedules/calendarDays';
import { Touchable } from '@tarvo/ui/atoms/Touchable';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { StyleSheet, View } from 'react-native';
import { MonthLabel } from './MonthLabel';
import { DAY_BOX_WIDTH, MONTH_LABEL_WIDTH, STRIP_HEIGHT } from './stripGeometry';

interface DayBoxProps {
  entry: DayEntry;
  isToday: boolean;
  isSelected: boolean;
  /** The space between two boxes. */
  gap: number;
  onPress(): void;
  testID: string;
}

export function DayBox({ entry, isToday, isSelected, gap, onPress, testID }: DayBoxProps) {
  // Today's marker takes this colour too, so it stays visible on the yellow of a selected box.
  const color = isSelected ? COLORS.darkBlue : COLORS.white;
  // With a gap of 20 the divider spans -10 to 15 and the box starts at 25, which leaves 10 free on
  // either side of the divider.
  return (
    <View>
      {entry.isFirstDayOfMonth && (
        <MonthLabel displayedMonth={entry.month} style={[styles.divider, { left: -gap / 2 }]} />
      )}
      <Touchable
        role="tab"
        aria-selected={isSelected}
        onPress={onPress}
        style={[styles.box, isSelected && styles.selected, entry.isFirstDayOfMonth && styles.afterDivider]}
        testID={testID}
      >
        <View style={[styles.marker, { borderTopColor: isToday ? color : COLORS.transparent }]} />
        <Typography variant="header7" style={{ color, lineHeight: 21 }}>
          {entry.day}
        </Typography>
        <Typography variant="small1Bold" style={{ color, lineHeight: 16 }}>
          {entry.weekday}
        </Typography>
      </Touchable>
    </View>
  );
}

/**
 * The divider names its right corners one by one because the label's own corner radii would win
 * over a plain `borderRadius`. The marker is an empty view whose borders form a triangle; on other
 * days it is transparent but keeps its height, so the numbers stay level.
 */
const styles = StyleSheet.create({
  box: { width: DAY_BOX_WIDTH, height: STRIP_HEIGHT, alignItems: 'center', borderRadius: 12 },
  selected: { backgroundColor: COLORS.yellow },
  afterDivider: { marginLeft: MONTH_LABEL_WIDTH },
  divider: { borderRadius: 5, borderTopRightRadius: 5, borderBottomRightRadius: 5 },
  marker: { borderTopWidth: 6, borderLeftWidth: 4, borderRightWidth: 4, borderColor: COLORS.transparent },
});
