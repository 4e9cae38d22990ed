/*
 * Pins the limits of a Pro tag's name: 25 characters pass and 26 fail, Japanese and a flag pass,
 * other pictographs fail.
 */
import { isAcceptedProTagName } from './tagName';

test.each([
  ['青いバッグ #1*', true],
  ['x'.repeat(25), true],
  ['🇽🇻', true],
  ['x'.repeat(26), false],
  ['Bag ❤', false],
  ['Bag 😀', false],
  ['Bag ©', false],
])('"%s" is accepted as the name of a Pro tag: %s', (name, isAccepted) => {
  expect(isAcceptedProTagName(name)).toBe(isAccepted);
});
