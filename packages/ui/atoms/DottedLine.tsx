/*
 * Draws a row or column of round dots as one dashed SVG line whose dashes are almost without
 * length, so the round caps make the dots. The frame is measured first, and nothing is drawn until
 * both its sides are above zero.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useLayout } from '../hooks/useLayout';
import { COLORS } from '../tokens/colors';

interface DottedLineProps {
  axis?: 'x' | 'y';
  dotSize?: number;
  dotColor?: string;
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

/** A dash of no length is a dot, but not every platform draws it. */
const DOT_LENGTH = 0.01;

export function DottedLine({
  axis = 'x',
  dotSize = 3,
  dotColor = COLORS.darkBlue,
  gap = 6,
  style,
}: DottedLineProps) {
  const [layout, onLayout] = useLayout();
  const [width, height] = [layout?.width ?? 0, layout?.height ?? 0];
  const radius = dotSize / 2;
  // The distance between the centres of the first and last dot. At a width of 100 with the
  // defaults it is 97; 97 / 9 rounds to 11 steps of about 8.82, which makes 12 dots. The line runs
  // `DOT_LENGTH` further, so that the last dash has its length too.
  const span = (axis === 'x' ? width : height) - dotSize;
  // Stretched or squeezed a little, so that the last dot ends the line.
  const step = span / Math.max(1, Math.round(span / (dotSize + gap)));
  const thickness = axis === 'x' ? { height: dotSize } : { width: dotSize };

  return (
    <View aria-hidden onLayout={onLayout} style={[styles.frame, thickness, style]}>
      {width > 0 && height > 0 && (
        <Svg width={width} height={height} style={styles.dots}>
          <Line
            {...(axis === 'x'
              ? { x1: radius, x2: width - radius + DOT_LENGTH, y1: height / 2, y2: height / 2 }
              : { y1: radius, y2: height - radius + DOT_LENGTH, x1: width / 2, x2: width / 2 })}
            stroke={dotColor}
            strokeWidth={dotSize}
            strokeLinecap="round"
            strokeDasharray={[DOT_LENGTH, step - DOT_LENGTH]}
          />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'stretch' }, dots: { position: 'absolute' } });
