import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { TEXT_STYLES } from '../tokens/textStyles';
import { Typography, type TypographyProps } from './Typography';

const HALF_BLINK_MS = 600;
const DIMMEST = 0.2;

interface BlinkingTextProps extends Omit<TypographyProps, 'isCharacterItalicTextEnabled'> {
  color?: string;
  shouldBlink?: boolean;
}

export function BlinkingText({ color, shouldBlink = false, style, ...props }: BlinkingTextProps) {
  const isMotionReduced = useReducedMotion();
  const Text = shouldBlink && !isMotionReduced ? Blinking : Typography;
  return <Text {...props} style={[style, color !== undefined && { color }]} />;
}

/** Apart, so that the many rows of a list that do not blink carry no animation. */
function Blinking({ variant = 'body1', style, ...props }: TypographyProps) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.set(withRepeat(withTiming(DIMMEST, { duration: HALF_BLINK_MS }), -1, true));
    return () => cancelAnimation(opacity);
  }, [opacity]);
  const blink = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.Text
      allowFontScaling={false}
      {...props}
      style={[TEXT_STYLES[variant], StyleSheet.flatten(style), blink]}
    />
  );
}
