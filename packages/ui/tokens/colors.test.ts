/*
 * Checks the palette's promises: text and status colours must be readable on the page ground by
 * the WCAG contrast formula, and a colour name that arrives as data must be a key of the palette.
 */
import { COLORS, colorByName } from './colors';
import { TRAFFIC_CONDITION_COLORS, VALET_PARKING_STATUS_COLORS } from './statusColors';
import { TEXT_STYLES } from './textStyles';

function luminance(hex: string) {
  return [0.2126, 0.7152, 0.0722].reduce((sum, weight, index) => {
    const value = Number.parseInt(hex.slice(1 + index * 2, 3 + index * 2), 16) / 255;
    return sum + weight * (value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4);
  }, 0);
}

test('dark text meets AA contrast on the page ground', () => {
  // White and yellow go on dark grounds, and the grey marks what is disabled.
  const exempt: unknown[] = [COLORS.white, COLORS.yellow, COLORS.luggoProGray];
  const inks = [
    ...Object.values(TEXT_STYLES).map(({ color }) => String(color)),
    ...Object.values(TRAFFIC_CONDITION_COLORS),
    ...Object.values(VALET_PARKING_STATUS_COLORS),
  ].filter((ink) => !exempt.includes(ink));
  const contrast = (ink: string) => (luminance(COLORS.qvxBackgroundGray) + 0.05) / (luminance(ink) + 0.05);
  // The negated comparison also catches NaN, which an ink written as `rgba(...)` gives, so such a
  // colour is listed as a failure and not passed over.
  expect(inks.filter((ink) => !(contrast(ink) >= 4.5))).toEqual([]);
});

test('a name from the server gives a colour only when the palette has it', () => {
  expect(['red', 'crimson', 'toString'].map(colorByName)).toEqual([COLORS.red, undefined, undefined]);
});
