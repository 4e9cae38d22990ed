/*
 * Shows a message bar at the bottom that slides in, holds and leaves, with an optional action.
 * `Snackbar` decides whether a `Bar` exists and reports its end, while `Bar` runs the timed slide
 * and calls back once it is gone. The ref `isRunning` links the two, so that one run is reported
 * as dismissed at most once.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Touchable } from '../atoms/Touchable';
import { Typography } from '../atoms/Typography';
import { useCachedSafeAreaInsets } from '../hooks/useCachedSafeAreaInsets';
import { useTimedSlide } from '../hooks/useTimedSlide';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

const BACKGROUNDS = { info: COLORS.darkBlue, error: COLORS.red };

export interface SnackbarOptions {
  message: string;
  type?: keyof typeof BACKGROUNDS;
  action?: { label: string; onPress: () => void };
  /** How long the bar holds between entering and leaving. */
  duration?: number;
}

interface BarProps extends SnackbarOptions {
  onDismiss: () => void;
  /** The height of what the bar stands on, which then takes over from the paddings for the screen's edge. */
  floor?: number;
  style?: StyleProp<ViewStyle>;
}

interface SnackbarProps extends BarProps {
  visible: boolean;
  /** A new id starts the bar afresh, without reporting the old one as dismissed. */
  id?: number;
}

export function Snackbar({ visible, id, onDismiss, ...props }: SnackbarProps) {
  // A ref rather than state, since it must be readable during unmounting and its changes need no
  // render.
  const isRunning = useRef(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new id is a new run
  useEffect(() => {
    // Hiding the bar through `visible` clears the flag, so the caller gets no `onDismiss` for what
    // it did itself.
    isRunning.current = visible;
  }, [visible, id]);

  // Reached when the slide is over and when the component unmounts. The flag is cleared before the
  // callback, so whichever comes second does nothing.
  function finish() {
    if (!isRunning.current) return;
    isRunning.current = false;
    onDismiss();
  }

  // Lets the cleanup, set up once, call the latest `onDismiss`. With `finish` as a dependency, the
  // cleanup would run on every render and end the bar early.
  const onRemoved = useEffectEvent(finish);
  useEffect(() => () => onRemoved(), []);

  return visible ? <Bar key={id} onDismiss={finish} {...props} /> : null;
}

function Bar({ message, type = 'info', action, duration = 3000, onDismiss, floor, style }: BarProps) {
  const { bottom } = useCachedSafeAreaInsets();
  const slide = useTimedSlide({ fromOffset: 100, holdMs: duration, onGone: onDismiss });
  // A floor of 80 sets `bottom` to 80 and drops the safe area inset; 0 counts as no floor. It
  // follows `style` in the list, so it wins over the caller's bottom values.
  const raised = floor ? { bottom: floor, paddingBottom: SPACINGS.c16 } : undefined;

  return (
    <Animated.View style={[styles.bar, { backgroundColor: BACKGROUNDS[type] }, style, raised, slide]}>
      <View style={[styles.row, { paddingBottom: raised ? 0 : bottom }]}>
        <Typography role="alert" variant="body5" style={styles.message}>
          {message}
        </Typography>
        {action && (
          <Touchable hitSlop={SPACINGS.c12} onPress={() => action.onPress()}>
            <Typography variant="button3">{action.label.toUpperCase()}</Typography>
          </Touchable>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: SPACINGS.c16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  message: { flex: 1, marginRight: SPACINGS.c08 },
});
