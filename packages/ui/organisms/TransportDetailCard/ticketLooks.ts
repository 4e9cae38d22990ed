/*
 * Holds the looks that depend on the card's form: the header's colour and the placing of the
 * background picture.
 */
import { StyleSheet } from 'react-native';
import { COLORS, MONOCHROME_COLORS } from '../../tokens/colors';

/**
 * The tag picks the colour and `isMonotone` the palette: `headerColor(true)` gives
 * `COLORS.wisdomBlue`, `headerColor()` gives `COLORS.yellow`.
 */
export const headerColor = (hasTag = false, isMonotone = false) =>
  (isMonotone ? MONOCHROME_COLORS : COLORS)[hasTag ? 'wisdomBlue' : 'yellow'];

/** Where the background picture lies on each form of the card. */
export const watermarks = StyleSheet.create({
  corner: { position: 'absolute', top: 36, right: 0, width: 200, height: 160 },
  tag: {
    position: 'absolute',
    top: '50%',
    right: 60,
    width: 60,
    height: 90,
    transform: [{ rotate: '20deg' }, { scale: 3.5 }],
  },
  mini: { top: 70, right: 30, width: 120, height: 96, transform: [{ scale: 1.65 }] },
  miniTag: { left: '32%', transform: [{ rotate: '20deg' }, { scale: 0.75 }] },
});
