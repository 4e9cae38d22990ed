/*
 * Turns a three-quarter arc over a full ring once a second while its screen has focus. An effect
 * drives a shared angle and the animated style reads it, so the frames need no React render. It
 * has to stand inside a navigator's screen, because `useIsFocused` depends on one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '../theme/theme';

interface CustomSpinnerProps {
  color?: string;
  size?: number;
  strokeWidth?: number;
}

export function CustomSpinner({ color, size = 64, strokeWidth = 4 }: CustomSpinnerProps) {
  const { colors } = useTheme().theme;
  const angle = useSharedValue(0);
  const isInFront = useIsFocused();
  const turning = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  useEffect(() => {
    if (!isInFront) return;
    // -1 repeats without end. A repeat goes back to the value the animation started from, so
    // starting at 90 would give turns of 270 degrees.
    angle.set(withRepeat(withTiming(360, { duration: 1000, easing: Easing.linear }), -1));
    return () => {
      cancelAnimation(angle);
      // Every turn begins where the first one did.
      angle.set(0);
    };
  }, [angle, isInFront]);

  // A stroke is centred on its radius. With the defaults, (64 - 4) / 2 = 30 puts its outer edge at
  // 32, just inside the box.
  const ring = { cx: size / 2, cy: size / 2, r: (size - strokeWidth) / 2, strokeWidth, fill: 'none' };
  const circumference = 2 * Math.PI * ring.r;

  return (
    <Animated.View aria-hidden style={[{ width: size, height: size, alignSelf: 'center' }, turning]}>
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={colors.backgroundNeutralSecondary} />
        <Circle
          {...ring}
          stroke={color || colors.iconBrandDefault}
          strokeDasharray={`${0.75 * circumference} ${0.25 * circumference}`}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
}
