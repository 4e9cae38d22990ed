import type { ViewStyle } from 'react-native';

/** The rounding of the title bar, the shadows and the backdrop, whatever the card's own. */
export const FIXED_CORNER_RADIUS = 8;

export function corners(top: number, bottom: number): ViewStyle {
  return {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
}
