import type { LayoutRectangle } from 'react-native';

export const FOCUS_RADIUS = 20;
/** Both sides together. It does not follow the window's left edge. */
const SIDE_MARGINS = 80;

export interface FocusSettings {
  focusPaddingX?: number;
  focusPaddingY?: number;
  focusWidthRatio?: number;
  /** The window's height as a multiple of its width. */
  focusHeightRatio?: number;
}

export function focusWindowIn(
  areaWidth: number,
  { focusPaddingX = 40, focusPaddingY = 80, focusWidthRatio = 1, focusHeightRatio = 1.6 }: FocusSettings,
): LayoutRectangle {
  const width = Math.round(Math.max(0, areaWidth - SIDE_MARGINS) * focusWidthRatio);
  return { x: focusPaddingX, y: focusPaddingY, width, height: Math.round(width * focusHeightRatio) };
}
