/*
 * Holds a menu in an absolutely placed frame and animates it in and out. A change of `isVisible`
 * starts three timed values together, and the style reads one of the two offsets according to the
 * direction. The children stay mounted until the fade-out has had its time, but touches and screen
 * readers are shut out at once.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLingeringFlag } from '../../hooks/useLingeringFlag';
import { COLORS } from '../../tokens/colors';
import { shadow } from '../../tokens/shadow';

const SLIDE = { duration: 200 };

interface SortMenuFrameProps extends PropsWithChildren {
  isVisible: boolean;
  style: StyleProp<ViewStyle>;
}

/** Slides down into place as it fades in, and eases up from just below as it fades out. */
export function SortMenuFrame({ isVisible, style, children }: SortMenuFrameProps) {
  // Two offsets let each direction have its own start. Mounted open, the menu slides from -100 to
  // 0; after being hidden it starts from -50. Closing switches to the other offset, which runs
  // from 10 to 0.
  const openOffset = useSharedValue(-100);
  const closedOffset = useSharedValue(0);
  const opacity = useSharedValue(0);
  // A menu that was merely transparent could still be reached by keyboard and screen reader.
  const hasContent = useLingeringFlag(isVisible, SLIDE.duration);

  // All three run for the same time as the lingering flag; a longer fade would lose its content
  // before it ended.
  useEffect(() => {
    openOffset.set(withTiming(isVisible ? 0 : -50, SLIDE));
    closedOffset.set(withTiming(isVisible ? 10 : 0, SLIDE));
    opacity.set(withTiming(isVisible ? 1 : 0, SLIDE));
  }, [isVisible, openOffset, closedOffset, opacity]);

  const animated = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: isVisible ? openOffset.get() : closedOffset.get() }],
  }));

  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[styles.frame, !isVisible && styles.untouchable, animated, style]}
    >
      {hasContent && children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.white,
    boxShadow: shadow({ offset: [2, 0], radius: 3.84 }),
  },
  untouchable: { pointerEvents: 'none' },
});
