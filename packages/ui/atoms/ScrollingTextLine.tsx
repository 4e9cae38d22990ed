import { type ComponentType, type PropsWithChildren, type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { useEndlessMotion } from '../hooks/useEndlessMotion';
import { Typography, type TypographyProps } from './Typography';

const POINTS_PER_SECOND = 30;
const PAUSE_MS = 1500;

/** What the kit's texts take: `Typography`, and `BlinkingText` with its two more. */
type LineTextProps = TypographyProps & { color?: string; shouldBlink?: boolean };

interface ScrollingTextLineProps {
  children: ReactNode;
  TextComponent?: ComponentType<LineTextProps>;
  textComponentProps?: LineTextProps;
  /** Cuts a long text with an ellipsis instead. */
  isScrollDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One line of text, which moves to and fro when it is wider than its place. */
export function ScrollingTextLine({
  children,
  TextComponent = Typography,
  textComponentProps,
  isScrollDisabled,
  style,
}: ScrollingTextLineProps) {
  const isMotionReduced = useReducedMotion();
  const text = (
    <TextComponent numberOfLines={1} {...textComponentProps}>
      {children}
    </TextComponent>
  );
  return (
    <View style={[styles.line, style]}>
      {isScrollDisabled || isMotionReduced ? text : <Marquee>{text}</Marquee>}
    </View>
  );
}

function Marquee({ children }: PropsWithChildren) {
  const [lineWidth, setLineWidth] = useState(0);
  const [textWidth, setTextWidth] = useState(0);
  const overflow = lineWidth > 0 ? Math.max(Math.floor(textWidth - lineWidth), 0) : 0;
  const offset = useEndlessMotion({
    from: 0,
    to: -overflow,
    duration: (overflow / POINTS_PER_SECOND) * 1000,
    easing: Easing.linear,
    isSwinging: true,
    pauseMs: PAUSE_MS,
  });
  const movement = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // Only inside a scroll view does a text take its full width.
  return (
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.window}
      onLayout={({ nativeEvent }) => setLineWidth(nativeEvent.layout.width)}
      onContentSizeChange={(width) => setTextWidth(width)}
    >
      <Animated.View style={movement}>{children}</Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, justifyContent: 'center' },
  window: { flexGrow: 0, pointerEvents: 'none' },
});
