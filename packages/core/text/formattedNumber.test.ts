/*
 * Pins the dash for undefined, zero for null, grouping and rounding to three decimals.
 */
import { getFormattedNumberWithDash } from './formattedNumber';

test.each([
  [undefined, '-'],
  [null, '0'],
  [2500, '2,500'],
  [0.12351, '0.124'],
])('%s shows as %s', (value, text) => {
  expect(getFormattedNumberWithDash(value)).toBe(text);
});
