/*
 * Shows a time range as a label, a coloured stretch of track and two thumbs. useSliderRange owns
 * the range: each thumb proposes minutes through moveThumb, which snaps and limits them, and the
 * new range flows back down as props. The host hears of it only on release. Positions depend on
 * the measured width, so both thumbs sit at the left until the first layout.
 */
import { toTimeLabel } from '@tarvo/core/domains/schedules/timeOfDay';
import { StyleSheet, View } from 'react-native';
import { Typography } from '../../atoms/Typography';
import { useLayout } from '../../hooks/useLayout';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { MAX_MINUTES, minutesToThumbLeft, THUMB_SIZE } from './sliderRules';
import { TimeSliderThumb } from './TimeSliderThumb';
import { useSliderRange } from './useSliderRange';

interface TimeSliderProps {
  /**
   * The initial values may come unsnapped and in either order: 900 and 300 show as 05:00-15:00.
   */
  initialStartMinutes?: number;
  initialEndMinutes?: number;
  headerText?: string;
  /** Called once, when a drag ends. */
  onRangeChange?(start: number, end: number): void;
}

/**
 * These names are also the keys of the range, so each thumb reads its minutes with range[thumb].
 */
const THUMBS = ['start', 'end'] as const;
const TICKS = ['00:00', '06:00', '12:00', '18:00', '24:00'];

export function TimeSlider({
  initialStartMinutes = 0,
  initialEndMinutes = MAX_MINUTES,
  headerText,
  onRangeChange,
}: TimeSliderProps) {
  const { range, getLatest, moveThumb } = useSliderRange(initialStartMinutes, initialEndMinutes);
  const [area, onAreaLayout] = useLayout();
  // A thumb's left edge can travel the area's width less one thumb. An area of 316 leaves 288.
  const trackWidth = Math.max((area?.width ?? 0) - THUMB_SIZE, 0);
  const startLeft = minutesToThumbLeft(range.start, trackWidth);
  // For 23:30 to the end of the day on a track of 288, startLeft is 282 and the width is 6. The
  // start thumb is then on top, because the end thumb has no room to move right.
  const selectedWidth = minutesToThumbLeft(range.end, trackWidth) - startLeft;
  // Of two thumbs that overlap, the one with room to move must be the one that is caught.
  const topThumb = startLeft > trackWidth / 2 ? 'start' : 'end';

  // Reads the latest range and not the rendered one, since the last move may not have been
  // rendered when the release arrives.
  function report() {
    const { start, end } = getLatest();
    onRangeChange?.(start, end);
  }

  return (
    <View style={styles.slider}>
      <View style={styles.header}>
        <Typography variant="timeSliderHeader">{headerText}</Typography>
        <Typography variant="timeSliderHeaderValue">{`${toTimeLabel(range.start)}-${toTimeLabel(range.end)}`}</Typography>
      </View>
      <View style={styles.area} onLayout={onAreaLayout}>
        <View style={styles.track}>
          <View style={[styles.selected, { marginLeft: startLeft, width: selectedWidth }]} />
        </View>
        {THUMBS.map((thumb) => (
          <TimeSliderThumb
            key={thumb}
            thumb={thumb}
            minutes={range[thumb]}
            trackWidth={trackWidth}
            isOnTop={thumb === topThumb}
            onMove={(minutes) => moveThumb(thumb, minutes)}
            onRelease={report}
          />
        ))}
      </View>
      <View aria-hidden style={styles.ticks}>
        {TICKS.map((tick) => (
          <Typography key={tick} variant="small3Gray">
            {tick}
          </Typography>
        ))}
      </View>
    </View>
  );
}

/**
 * The track's two side margins add up to one thumb, which keeps its length equal to trackWidth and
 * its ends under the thumbs' centres.
 */
const styles = StyleSheet.create({
  slider: { padding: SPACINGS.c16 },
  // Leaves room for a thumb's tooltip.
  header: { flexDirection: 'row', alignItems: 'baseline', marginBottom: SPACINGS.c40 },
  area: { justifyContent: 'center', height: THUMB_SIZE },
  track: { height: 4, marginHorizontal: THUMB_SIZE / 2, borderRadius: 2, backgroundColor: COLORS.lightGray },
  selected: { height: '100%', backgroundColor: COLORS.timerSliderRangeBlue },
  ticks: { flexDirection: 'row', justifyContent: 'space-between', marginTop: SPACINGS.c10 },
});
