/*
 * Shows text that blinks on request, and plain `Typography` when no blinking is asked for or the
 * device wants reduced motion. Both get the same props, with `color` placed after `style` so that
 * it wins.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useEndlessMotion } from '../hooks/useEndlessMotion';
import { TEXT_STYLES } from '../tokens/textStyles';
import { Typography, type TypographyProps } from './Typography';

const BLINK = { from: 1, to: 0.2, duration: 600, isSwinging: true };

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
  const opacity = useEndlessMotion(BLINK);
  // The shared value is read inside the animated style, so the opacity changes without a React
  // render. Placed last below, it also outranks an opacity from the caller.
  const blink = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  return (
    <Animated.Text
      allowFontScaling={false}
      {...props}
      style={[TEXT_STYLES[variant], StyleSheet.flatten(style), blink]}
    />
  );
}
