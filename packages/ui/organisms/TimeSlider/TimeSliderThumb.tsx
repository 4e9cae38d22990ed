/*
 * Draws one thumb of the slider and turns drags and accessibility steps into proposed minutes. It
 * keeps no value of its own: onMove hands the proposal up, and the snapped, limited result comes
 * back as minutes. onRelease follows the moves and makes the parent report. The sun or moon icon
 * and the tooltip's text follow the minutes.
 */
import { toTimeLabel } from '@tarvo/core/domains/schedules/timeOfDay';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useRef, useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Picture } from '../../atoms/Picture';
import { Tooltip } from '../../molecules/Tooltip/Tooltip';
import { COLORS } from '../../tokens/colors';
import { shadow } from '../../tokens/shadow';
import {
  distanceToMinutes,
  isDaytime,
  MAX_MINUTES,
  minutesToThumbLeft,
  SNAP_MINUTES_STEP,
  THUMB_SIZE,
  type Thumb,
} from './sliderRules';

interface TimeSliderThumbProps {
  thumb: Thumb;
  minutes: number;
  trackWidth: number;
  isOnTop: boolean;
  /**
   * May be given values off the half-hour step or outside the day, as the receiver snaps and
   * limits them.
   */
  onMove(minutes: number): void;
  onRelease(): void;
}

/**
 * Widens the touch area on all four sides of the circle, from 28 to 48 points across. The same
 * amount is taken off left and top, so the circle itself stays in place.
 */
const REACH = 10;
const LABELS = { start: 'time_slider_start_label', end: 'time_slider_end_label' } as const;
const STEP_ACTIONS = [{ name: 'increment' }, { name: 'decrement' }];

export function TimeSliderThumb({
  thumb,
  minutes,
  trackWidth,
  isOnTop,
  onMove,
  onRelease,
}: TimeSliderThumbProps) {
  const { t } = useSprintfTranslation();
  const [isDragged, setIsDragged] = useState(false);
  // A ref, because the moves of a drag render the thumb again and the starting value has to
  // outlast them.
  const origin = useRef(minutes);
  const left = minutesToThumbLeft(minutes, trackWidth) - REACH;
  const icon = isDaytime(minutes)
    ? 'Home/Weather/sun/icWeatherSun'
    : 'Home/Weather/icWeatherMoon/icWeatherMoon';

  // The pan becomes active only after 2 points of sideways movement, but onBegin runs at first
  // touch, so the tooltip shows at once. onFinalize hides it even if the pan never became active.
  const drag = Gesture.Pan()
    .withTestId(`timeSlider_${thumb}`)
    .runOnJS(true)
    .activeOffsetX([-2, 2])
    .onBegin(() => {
      // translationX is counted from the start of the drag. Adding it to the current minutes would
      // count the same distance again on each update. On a track of 288, a start at 600 and 12
      // points give 660.
      origin.current = minutes;
      setIsDragged(true);
    })
    .onUpdate(({ translationX }) => onMove(origin.current + distanceToMinutes(translationX, trackWidth)))
    .onEnd(() => onRelease())
    .onFinalize(() => setIsDragged(false));

  // A step is a whole drag in one call: it moves by one snap step, then releases, so the host is
  // told after each step.
  function step({ nativeEvent }: AccessibilityActionEvent) {
    onMove(minutes + (nativeEvent.actionName === 'increment' ? SNAP_MINUTES_STEP : -SNAP_MINUTES_STEP));
    onRelease();
  }

  return (
    <GestureDetector gesture={drag}>
      <View
        accessible
        accessibilityRole="adjustable"
        aria-label={t(LABELS[thumb])}
        aria-valuemin={0}
        aria-valuemax={MAX_MINUTES}
        aria-valuenow={minutes}
        aria-valuetext={toTimeLabel(minutes)}
        accessibilityActions={STEP_ACTIONS}
        onAccessibilityAction={step}
        style={[styles.touchArea, { left, zIndex: isOnTop ? 2 : 1 }]}
      >
        <View style={styles.circle}>
          <Tooltip
            width={54}
            offset={6}
            tipShadowBoxVisible={isDragged}
            tipShadowBoxStyle={styles.tip}
            trigger={<Picture name={icon} size={20} />}
          >
            {toTimeLabel(minutes)}
          </Tooltip>
        </View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  touchArea: { position: 'absolute', top: -REACH, padding: REACH },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    borderRadius: THUMB_SIZE / 2,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [1, 0], opacity: 0.35, radius: 2 }),
  },
  tip: { alignItems: 'center', paddingHorizontal: 0, paddingVertical: 2 },
});
