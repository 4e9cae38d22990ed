/*
 * Checks `thinIndex` below its threshold, with enough room and with hardly any.
 */
import { range } from 'es-toolkit';
import { thinIndex } from './thinIndex';

// For 500, floor(500 / 40) - 2 = 10 entries fit, so 60 letters give a step of 6. For 50 the room
// is raised from -1 to 1, and the step of 60 leaves one letter between the ends.
test.each([
  [39, 100, range(39)],
  [60, 500, [0, 1, 7, 13, 19, 25, 31, 37, 43, 49, 55, 59]],
  [60, 50, [0, 1, 59]],
])('an index of %d letters in a height of %d', (count, height, expected) => {
  expect(thinIndex(range(count), height, 20)).toEqual(expected);
});
