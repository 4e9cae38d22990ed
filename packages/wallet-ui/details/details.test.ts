/*
 * Fixes the edge cases of masking names, judging swipes and formatting dates.
 */
import { parseMrzDate } from '../texts/dates';
import { getFullName, getMaskedName } from './names';
import { swipeDirection } from './useTravelDocumentTabSwipeGesture';

// Words keep their first letter, and a run of spaces shrinks to one.
test.each([
  ['', '', '-'],
  ['', 'PQRS', 'P•••'],
  ['DE  LA', '', 'D• L•'],
  ['O KLMNO', 'J', 'O K•••• J'],
])('%j %j is masked as %s', (family, given, masked) => {
  expect(getMaskedName(getFullName(family, given))).toBe(masked);
});

// The limits are exclusive: 200 or 60 does nothing, one more turns. In the fourth row speed
// outweighs an opposite distance.
test.each([
  [-200, -60, 0],
  [0, -61, 1],
  [0, 61, -1],
  [201, -300, -1],
  [-201, 0, 1],
])('a swipe at %d a second over %d of 400 points turns by %d', (velocity, distance, turn) => {
  expect(swipeDirection(velocity, distance, 400)).toBe(turn);
});

// Text that is no valid date, such as month 13, comes back unchanged.
test.each([
  ['19900314', 'en', '14 Mar 1990'],
  ['19900314', 'zh-Hans-CN', '1990年3月14日'],
  ['-', 'en', '-'],
  ['19901399', 'en', '19901399'],
])('%s in %s reads %s', (date, locale, text) => {
  expect(parseMrzDate(date, locale)).toBe(text);
});
