/*
 * Shows a grey box with a band of light sweeping across it until the content is ready.
 * `SkeletonPlaceholder` chooses between the children and `SkeletonBox`, which measures itself to
 * learn how far the band must travel. An endless motion then drives the band's horizontal offset,
 * and the box clips whatever lies outside it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useEndlessMotion } from '../hooks/useEndlessMotion';
import { useLayout } from '../hooks/useLayout';
import { COLORS, type ColorKey } from '../tokens/colors';

interface SkeletonBoxProps {
  width?: DimensionValue;
  height?: number;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: ColorKey;
  foregroundColor?: ColorKey;
  testID?: string;
}

interface SkeletonPlaceholderProps extends SkeletonBoxProps {
  /** Only `false` reveals the children. */
  isLoading?: boolean;
  children?: ReactNode;
}

/**
 * Negative, so that each pass starts to the left of the box.
 */
const START_OFFSET = -100;
/**
 * Serves before the box has been measured and for narrow boxes: one 120 wide still sweeps to 300,
 * while one 360 wide sweeps to 360.
 */
const LEAST_END_OFFSET = 300;
const PASS_MS = 1500;

export function SkeletonPlaceholder({ isLoading, children, ...box }: SkeletonPlaceholderProps) {
  // Null and undefined count as no content and keep the skeleton even when loading is over; other
  // children, such as 0 or an empty string, are returned as they are.
  const hasContent = children !== undefined && children !== null;
  return hasContent && isLoading === false ? children : <SkeletonBox {...box} />;
}

function SkeletonBox(props: SkeletonBoxProps) {
  const { backgroundColor = 'skeletonBackgroundColor', foregroundColor = 'skeletonForegroundColor' } = props;
  const { width, height, style, testID } = props;
  const [layout, onLayout] = useLayout();
  const endOffset = Math.max(layout?.width ?? 0, LEAST_END_OFFSET);
  const offset = useEndlessMotion({ from: START_OFFSET, to: endOffset, duration: PASS_MS });
  const sweep = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  // Fills the box and both ends of the gradient, so the band's edges blend into the box.
  const ground = COLORS[backgroundColor];
  return (
    <View
      style={[styles.box, { width, height, backgroundColor: ground }, style]}
      onLayout={onLayout}
      testID={testID}
    >
      <Animated.View style={[styles.strip, sweep]}>
        <LinearGradient
          colors={[ground, COLORS[foregroundColor], ground]}
          locations={[0.2, 0.8, 1]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 4, overflow: 'hidden' },
  strip: { width: '30%', height: '100%' },
});
