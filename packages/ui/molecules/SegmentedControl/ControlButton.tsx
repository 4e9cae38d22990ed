/*
 * Draws one tab of a segmented control and fades its fill and border when it becomes active or
 * idle. A change of `isActive` starts a timed run of `progress` between 0 and 1, from which the
 * animated style mixes the two colour pairs. The other active styles are not faded: they apply at
 * once.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Touchable, type TouchableProps } from '../../atoms/Touchable';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';

const FADE = { duration: 300 };

/**
 * Both colours are narrowed to strings because `interpolateColor` mixes them; the wider React
 * Native colour type also admits platform colour objects.
 */
export type SegmentStyle = Omit<ViewStyle, 'backgroundColor' | 'borderColor'> & {
  backgroundColor?: string;
  borderColor?: string;
};

interface ControlButtonProps extends PropsWithChildren<Omit<TouchableProps, 'children'>> {
  isActive: boolean;
  buttonStyle?: SegmentStyle;
  activeButtonStyle?: SegmentStyle;
}

export function ControlButton({
  isActive,
  buttonStyle = {},
  activeButtonStyle = {},
  children,
  ...props
}: ControlButtonProps) {
  // The colours are taken out of each style so that they reach the fade, with defaults for those
  // left out, while the rest is applied as it is.
  const {
    backgroundColor: idleFill = COLORS.transparentWhite,
    borderColor: idleBorder = COLORS.transparentWhite,
    ...look
  } = buttonStyle;
  const {
    backgroundColor: activeFill = COLORS.white,
    borderColor: activeBorder = COLORS.darkBlue,
    ...activeLook
  } = activeButtonStyle;

  // Starts at its resting value, so a tab that is active when first shown appears so without
  // fading in.
  const progress = useSharedValue(isActive ? 1 : 0);
  useEffect(() => progress.set(withTiming(isActive ? 1 : 0, FADE)), [isActive, progress]);
  const faded = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [idleFill, activeFill]),
    borderColor: interpolateColor(progress.get(), [0, 1], [idleBorder, activeBorder]),
  }));

  return (
    <Touchable role="tab" aria-selected={isActive} isActiveOpacityDisabled {...props}>
      <Animated.View style={[styles.segment, look, isActive && activeLook, faded]}>{children}</Animated.View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  segment: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: SPACINGS.c10,
    borderRadius: 30,
    borderWidth: 1,
  },
});
