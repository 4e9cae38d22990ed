/*
 * Turns a shadow's offset, colour, opacity and radius into one CSS-like string, so `shadow()`
 * gives `0px 0px 8px rgba(0, 0, 0, 0.250)`.
 */
import { processColor } from 'react-native';
import { COLORS } from './colors';

export interface Shadow {
  /** Vertical first, then horizontal. */
  offset?: readonly [number, number];
  color?: string;
  opacity?: number;
  radius?: number;
}

function faded(color: string, opacity: number) {
  const argb = processColor(color);
  // A colour that does not resolve to a number comes back unchanged, so `opacity` has no effect on
  // it.
  if (typeof argb !== 'number') return color;
  const [alpha = 0, red, green, blue] = [24, 16, 8, 0].map((shift) => (argb >>> shift) & 0xff);
  return `rgba(${red}, ${green}, ${blue}, ${((alpha / 0xff) * opacity).toFixed(3)})`;
}

/** A value for `boxShadow`, which looks the same on both phones. */
export function shadow({ offset = [0, 0], color = COLORS.black, opacity = 0.25, radius = 4 }: Shadow = {}) {
  const [offsetY, offsetX] = offset;
  return `${offsetX}px ${offsetY}px ${radius * 2}px ${faded(color, opacity)}`;
}
