/*
 * Computes where a tooltip's bubble and arrow go relative to the container of the trigger, and how
 * far the bubble has to move to stay on the screen. The shift found by shiftIntoMargins is meant
 * for both style functions: the bubble moves by it, and above or below the trigger the arrow moves
 * back by the same amount.
 */
import type { ViewStyle } from 'react-native';
import { COLORS } from '../../tokens/colors';

export interface TooltipGeometry {
  placement?: 'top' | 'bottom' | 'left' | 'right';
  /** Added to the gap of 8 between trigger and bubble. */
  offset?: number;
  width?: number;
  backgroundColor?: string;
  /**
   * Height of the arrow and half of its base: 8 gives a triangle 16 wide and 8 high.
   */
  arrowSize?: number;
}

export const DEFAULT_TOOLTIP_WIDTH = 230;

export function getTooltipWrapperStyle(
  { placement = 'top', offset = 0, width = DEFAULT_TOOLTIP_WIDTH }: TooltipGeometry,
  bubbleHeight: number,
  shift = 0,
): ViewStyle {
  const gap = offset + 8;
  // The left edge starts at the container's middle and is pulled back by half the width. A width
  // of 230 and a shift of 121 give a margin of 121 - 115 = 6.
  const centredAcross: ViewStyle = { left: '50%', marginLeft: shift - width / 2 };
  // With a height of 0, before the layout is known, the bubble begins at the middle instead of
  // being centred on it.
  const centredAlong: ViewStyle = { top: '50%', marginTop: -bubbleHeight / 2, flexDirection: 'row' };
  // A positive shift means to the right. Beside the trigger it goes into the gap, so it reduces
  // the right margin of a left bubble and enlarges the left margin of a right one.
  const placements = {
    top: { ...centredAcross, bottom: '100%', marginBottom: gap },
    bottom: { ...centredAcross, top: '100%', marginTop: gap },
    left: { ...centredAlong, right: '100%', marginRight: gap - shift },
    right: { ...centredAlong, left: '100%', marginLeft: gap + shift },
  } satisfies Record<string, ViewStyle>;
  return { position: 'absolute', zIndex: 1000, width, alignItems: 'center', ...placements[placement] };
}

export function getArrowStyle(
  { placement = 'top', backgroundColor = COLORS.softBlack, arrowSize = 8 }: TooltipGeometry,
  shift = 0,
): ViewStyle {
  // Moved against the bubble's shift, so that it stays on the trigger.
  const across: ViewStyle = {
    left: '50%',
    marginLeft: -arrowSize - shift,
    borderLeftWidth: arrowSize,
    borderRightWidth: arrowSize,
  };
  // The shift is horizontal and leaves the arrow's vertical place as it is.
  const along: ViewStyle = {
    top: '50%',
    marginTop: -arrowSize,
    borderTopWidth: arrowSize,
    borderBottomWidth: arrowSize,
  };
  const placements = {
    top: { ...across, bottom: -arrowSize, borderTopWidth: arrowSize, borderTopColor: backgroundColor },
    bottom: { ...across, top: -arrowSize, borderBottomWidth: arrowSize, borderBottomColor: backgroundColor },
    left: { ...along, right: -arrowSize, borderLeftWidth: arrowSize, borderLeftColor: backgroundColor },
    right: { ...along, left: -arrowSize, borderRightWidth: arrowSize, borderRightColor: backgroundColor },
  };
  // A box without size, whose borders form the triangle. They are transparent except for the one
  // the placement colors, which points at the trigger.
  return {
    position: 'absolute',
    width: 0,
    height: 0,
    borderColor: COLORS.transparent,
    ...placements[placement],
  };
}

/** How far a bubble has to move to lie inside the screen's side margins. */
export function shiftIntoMargins(
  bubble: { left: number; width: number },
  windowWidth: number,
  margin: number,
) {
  // The left margin is checked first, so a bubble too wide for both is aligned with the left one.
  if (bubble.left < margin) return margin - bubble.left;
  // With a window of 390 and a margin of 16 the limit is 374. A bubble from 200 to 430 hangs over
  // by 56 and moves by -56.
  const overhang = bubble.left + bubble.width - (windowWidth - margin);
  // NaN fails both comparisons and ends up as 0, so it doesn't get into a style.
  return overhang > 0 ? -overhang : 0;
}
