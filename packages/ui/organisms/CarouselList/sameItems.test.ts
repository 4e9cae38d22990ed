/*
 * Pins down that cards match by an id they share, otherwise by being the same object, and that
 * order and length count.
 */
import { hasSameItems } from './sameItems';

/**
 * Has no id, so it matches itself but not another `{}`.
 */
const unnamed = {};

test.each([
  [[{ identifier: 'a', uniqueId: 1 }], [{ identifier: 'a', uniqueId: 2 }], true],
  [[{ identifier: 'a', uniqueId: 1 }], [{ uniqueId: 1 }], true],
  [[{ identifier: 'a' }, { identifier: 'b' }], [{ identifier: 'b' }, { identifier: 'a' }], false],
  [[unnamed], [unnamed], true],
  [[unnamed], [{}], false],
  [[unnamed], [unnamed, unnamed], false],
])('%j and %j are the same cards: %s', (before, after, isSame) => {
  expect(hasSameItems(before, after)).toBe(isSame);
});
