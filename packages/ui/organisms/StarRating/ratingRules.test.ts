/*
 * Checks how points map to stars and when a drag clears the rating.
 */
import { ratingAfterDrag, ratingAt } from './ratingRules';

// With 24 of padding, x = 100 gives 76 / 252 * 5 = 1.5, so star 2.
test('a point of the row gives the star of its band, and the margins give the outer stars', () => {
  expect([10, 50, 100, 150, 200, 250, 290].map((x) => ratingAt(x, 300, 5))).toEqual([1, 1, 2, 3, 4, 5, 5]);
  expect(ratingAt(30, 48, 5)).toBeUndefined();
});

test.each([
  [1, 1, 0],
  [3, 1, 1],
  [1, 2, 2],
])('a drag from %d stars to star %d leaves %d', (before, dragged, after) => {
  expect(ratingAfterDrag(dragged, before)).toBe(after);
});
