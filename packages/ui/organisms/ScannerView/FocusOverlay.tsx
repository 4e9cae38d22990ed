/*
 * Lays a shade with a hole over the camera picture and a border around the hole. The caller
 * supplies both the measured area and the focus window, in the same coordinates. The shade waits
 * for the area, while the frame is drawn from the window alone.
 */
import { useId } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Mask, Rect, Stop } from 'react-native-svg';
import { COLORS } from '../../tokens/colors';
import { FOCUS_RADIUS } from './focusWindow';

const FRAME_WIDTH = 4;

interface FocusOverlayProps {
  /**
   * Null until the layout has been measured.
   */
  area: LayoutRectangle | null;
  focus: LayoutRectangle;
  gradientColors?: readonly [start: string, end: string];
}

/** Darkens the picture around the window in which to hold a code, and frames that window. */
export function FocusOverlay({
  area,
  focus,
  gradientColors = [COLORS.black, COLORS.transparent],
}: FocusOverlayProps) {
  // Keeps the gradient and mask names apart when several overlays are mounted, since they are
  // referenced by id.
  const id = useId();
  // Centers the border on the window's edge: for x 40 and width 310, the frame starts at 38 and is
  // 314 wide.
  const frame = {
    left: focus.x - FRAME_WIDTH / 2,
    top: focus.y - FRAME_WIDTH / 2,
    width: focus.width + FRAME_WIDTH,
    height: focus.height + FRAME_WIDTH,
  };

  // In the mask, white keeps the shade and black cuts the window out of it.
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay]}>
      {area && (
        <Svg width={area.width} height={area.height}>
          <Defs>
            <LinearGradient id={`${id}shade`} y2="100%">
              <Stop offset="0%" stopColor={gradientColors[0]} stopOpacity={1} />
              <Stop offset="100%" stopColor={gradientColors[1]} stopOpacity={0} />
            </LinearGradient>
            <Mask id={`${id}window`}>
              <Rect width="100%" height="100%" fill="white" />
              <Rect {...focus} rx={FOCUS_RADIUS} fill="black" />
            </Mask>
          </Defs>
          <Rect width="100%" height="100%" fill={`url(#${id}shade)`} mask={`url(#${id}window)`} />
        </Svg>
      )}
      <View style={[styles.frame, frame]} />
    </View>
  );
}

/**
 * Touches must pass through to whatever lies below.
 */
const styles = StyleSheet.create({
  overlay: { pointerEvents: 'none' },
  frame: {
    position: 'absolute',
    borderWidth: FRAME_WIDTH,
    borderRadius: FOCUS_RADIUS,
    borderColor: COLORS.mediumGray,
  },
});
