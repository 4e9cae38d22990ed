/*
 * Checks that versions are compared number by number, so 2.10 is above 2.9, with missing parts
 * counting as zero.
 */
import { isVersionUpToDate } from '@tarvo/core/text/isVersionUpToDate';

test.each([
  ['2.2.0', '2.2.0', true],
  ['2.2', '2.2.0', true],
  ['2.10.0', '2.9.9', true],
  ['3.0.0', '2.99', true],
  ['2.2.0', '2.2.1', false],
  ['2.2', '2.2.0.1', false],
])('%s meets the minimum %s: %s', (installed, minimal, isUpToDate) => {
  expect(isVersionUpToDate(installed, minimal)).toBe(isUpToDate);
});
