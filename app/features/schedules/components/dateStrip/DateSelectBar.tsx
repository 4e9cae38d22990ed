/*
 * Draws a scrolling row of day boxes with a month label pinned at its left edge. The days and the
 * scroll requests come from the selection hook, while the chosen date belongs to the host and
 * comes back as a prop. Scroll offsets live in a shared value, so the labels move without a React
 * render. The geometry helpers serve both the scrolling and the labels, and must agree with the
 * real layout of the boxes.
 */
import { useTrackingHelper } from '@tarvo/core/analytics/useTrackingHelper';
import { TODAY_INDEX } from '@tarvo/core/domains/schedules/calendarDays';
import type { TransportType } from '@tarvo/core/domains/timetables/scheduleStore';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { GRADIENTS } from '@tarvo/ui/tokens/gradients';
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { DayBox } from './DayBox';
import { MonthLabel } from './MonthLabel';
import {
  cellStart,
  MONTH_LABEL_PADDING_LEFT,
  MONTH_LABEL_WIDTH,
  PADDING_RIGHT,
  STRIP_HEIGHT,
  separatorWidth,
} from './stripGeometry';
import { useDaySelection } from './useDaySelection';

interface DateSelectBarProps {
  selectedDate: string;
  setSelectedDate(date: string): void;
  transportType: TransportType;
}

const IDS = TEST_IDS.global.calendarBar;
/**
 * Joined into one list of colours, which needs as many entries as the gradient's `locations`.
 */
const GROUND = [...GRADIENTS.datePickerLeftGradient, ...GRADIENTS.datePickerRightGradient] as const;

/** The next month's divider pushes the first month's label out of the strip, and then takes its place. */
function useMonthLabels(dividerLeft: number) {
  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => scrollX.set(event.contentOffset.x));
  const firstMonthStyle = useAnimatedStyle(() => {
    const x = scrollX.get();
    // With a divider at 248.75 and a label 25 wide, the label rests until x is 223.75, stands at
    // -10 when x is 233.75 and is fully out at 248.75. A negative x, from a bounce at the start,
    // moves the label along with the days.
    return { transform: [{ translateX: x < 0 ? -x : Math.min(dividerLeft - x - MONTH_LABEL_WIDTH, 0) }] };
  });
  // It appears at the very offset where the divider reaches the left edge, so the two coincide and
  // no jump shows.
  const nextMonthStyle = useAnimatedStyle(() => ({ opacity: scrollX.get() >= dividerLeft ? 1 : 0 }));
  return { onScroll, firstMonthStyle, nextMonthStyle };
}

/** Sixteen days, from yesterday on. */
export function DateSelectBar({ selectedDate, setSelectedDate, transportType }: DateSelectBarProps) {
  const { logItemClick } = useTrackingHelper();
  // A window 390 wide gives (390 - 30 - 15 - 235) / 4 = 27.5; narrow windows stop at 10.
  const gap = separatorWidth(useWindowDimensions().width);
  const strip = useRef<Animated.ScrollView>(null);
  // The scroll target stops one label width short of the cell, or the pinned label would cover the
  // start of the day.
  const { days, monthLabelIndex } = useDaySelection(
    transportType,
    selectedDate,
    setSelectedDate,
    (index, dividerIndex) =>
      strip.current?.scrollTo({
        x: cellStart(index, gap, dividerIndex) - MONTH_LABEL_WIDTH,
        animated: false,
      }),
  );
  // Without a new month in the strip the divider is infinitely far: the first label is not pushed
  // and the second stays invisible. Otherwise the divider starts half a gap before its cell, as
  // the day box draws it.
  const { onScroll, firstMonthStyle, nextMonthStyle } = useMonthLabels(
    monthLabelIndex < 0
      ? Number.POSITIVE_INFINITY
      : cellStart(monthLabelIndex, gap, monthLabelIndex) - gap / 2,
  );

  function select(date: string, index: number) {
    setSelectedDate(date);
    // Logged relative to today: yesterday is "-1", today "0" and tomorrow "1".
    const eventParams = { day: String(index - TODAY_INDEX) };
    logItemClick({
      firebase: { clickEventName: `${transportType}ListDatePicker`, eventType: 'selected', eventParams },
    });
  }

  return (
    <LinearGradient
      colors={GROUND}
      locations={[0, 0.05, 0.95, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.strip}
    >
      <Animated.ScrollView
        ref={strip}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        onScroll={onScroll}
        contentContainerStyle={[styles.days, { gap }]}
        testID={IDS.SCROLL_VIEW}
      >
        {days.map((entry, index) => (
          <DayBox
            key={entry.fullDate}
            entry={entry}
            isToday={index === TODAY_INDEX}
            isSelected={entry.fullDate === selectedDate}
            gap={gap}
            onPress={() => select(entry.fullDate, index)}
            testID={IDS.getCalendarBarDateItem(index)}
          />
        ))}
      </Animated.ScrollView>
      <MonthLabel displayedMonth={days[monthLabelIndex]?.month} style={nextMonthStyle} />
      <MonthLabel displayedMonth={days[0]?.month} style={firstMonthStyle} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  strip: { height: STRIP_HEIGHT },
  days: { paddingLeft: MONTH_LABEL_PADDING_LEFT, paddingRight: PADDING_RIGHT },
});
