/*
 * Draws a ring of progress from two circles of the same shape, a track below and an arc above it.
 */
import { COLORS } from '@tarvo/ui/tokens/colors';
import { PixelRatio, StyleSheet } from 'react-native';
import Svg, { Circle, type SvgProps } from 'react-native-svg';

interface CircleProgressProps extends Omit<SvgProps, 'width' | 'height' | 'color'> {
  size?: number;
  /** Of the stroke. */
  width?: number;
  /** Of the track. */
  color?: string;
  progressColor: string;
  /**
   * From 0 to 100. At 0 or less no arc is drawn, and anything above 100 is drawn as a full ring.
   */
  percentage: number;
}

/** An arc that starts at the top and runs clockwise. */
export function CircleProgress({
  size = 50,
  width = 2,
  color = COLORS.transparent,
  progressColor,
  percentage,
  style,
  ...props
}: CircleProgressProps) {
  // A stroke lies half on each side of its path, so half the width is taken off to keep it within
  // the box. With size 50 and width 2 this gives 25 - 1 = 24.
  const radius = PixelRatio.roundToNearestPixel(size / 2) - width / 2;
  // One dash spans the whole ring, and the offset hides the rest. At radius 24 it is about 150.8,
  // so 25 percent leaves an offset of about 113.1.
  const circumference = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: width, fill: 'none' };

  return (
    <Svg width={size} height={size} style={StyleSheet.flatten([styles.fromTop, style])} {...props}>
      <Circle {...circle} stroke={color} />
      {percentage > 0 && (
        <Circle
          {...circle}
          stroke={progressColor}
          strokeLinecap="round"
          strokeDasharray={circumference}
          strokeDashoffset={circumference - (circumference * Math.min(percentage, 100)) / 100}
        />
      )}
    </Svg>
  );
}

/**
 * SVG starts a circle's stroke at three o'clock, so a quarter turn back brings it to the top. A
 * transform in the caller's style would replace this one.
 */
const styles = StyleSheet.create({ fromTop: { transform: [{ rotate: '-90deg' }] } });
