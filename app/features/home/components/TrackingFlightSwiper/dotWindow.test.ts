/*
 * Checks the window of dots through the sizes it yields, written as one digit per visible dot.
 */
import { range } from 'es-toolkit';
import { dotSize, slideWindow, windowAround } from './dotWindow';

const sizesFrom = (first: number, length: number) =>
  range(first, Math.min(length, first + 8))
    .map((index) => dotSize(index, first, length))
    .join('');

// In the third row card 6 moves the window from 0 to 1. Dots 1 and 8 then have hidden neighbours
// and shrink to 4.
test.each([
  [3, 0, 2, '888'],
  [10, 0, 5, '88888864'],
  [10, 0, 6, '46888864'],
  [10, 1, 9, '46888888'],
  [10, 2, 4, '46888888'],
  [10, 2, 3, '46888864'],
])('%i dots shown from %i, at card %i, have the sizes %s', (length, first, current, sizes) => {
  expect(sizesFrom(slideWindow(first, current, length), length)).toBe(sizes);
});

test('a fresh window starts two dots before the current one, as far as the list allows', () => {
  expect([0, 5, 19].map((current) => windowAround(current, 20))).toEqual([0, 3, 12]);
});
