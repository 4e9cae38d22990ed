import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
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

const START_OFFSET = -100;
const LEAST_END_OFFSET = 300;
const PASS = { duration: 1500, easing: Easing.inOut(Easing.quad) };

export function SkeletonPlaceholder({ isLoading, children, ...box }: SkeletonPlaceholderProps) {
  const hasContent = children !== undefined && children !== null;
  return hasContent && isLoading === false ? children : <SkeletonBox {...box} />;
}

function SkeletonBox(props: SkeletonBoxProps) {
  const { backgroundColor = 'skeletonBackgroundColor', foregroundColor = 'skeletonForegroundColor' } = props;
  const { width, height, style, testID } = props;
  const [layout, onLayout] = useLayout();
  const offset = useSharedValue(START_OFFSET);
  const endOffset = Math.max(layout?.width ?? 0, LEAST_END_OFFSET);
  const sweep = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  useEffect(() => {
    // Every pass repeats from where the first began, which must not be the middle of the box.
    offset.set(START_OFFSET);
    offset.set(withRepeat(withTiming(endOffset, PASS), -1));
    return () => cancelAnimation(offset);
  }, [offset, endOffset]);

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
