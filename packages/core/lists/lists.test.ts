/*
 * Checks the list helpers and the collator on small arrays.
 */
import { alphabeticalSorter } from './alphabeticalSorter';
import { removeItem, toggleItem } from './items';

test('only the first occurrence goes, and a list without the item keeps its identity', () => {
  const items = ['a', 'b', 'a'];
  expect(toggleItem(items, 'a')).toEqual(['b', 'a']);
  expect(toggleItem(items, 'c')).toEqual(['a', 'b', 'a', 'c']);
  expect(removeItem(items, 'c')).toBe(items);
});

test('sorting ignores case and accents', () => {
  expect(['Banana', 'Éclair', 'apple', 'fig'].sort(alphabeticalSorter)).toEqual([
    'apple',
    'Banana',
    'Éclair',
    'fig',
  ]);
  // Exactly 0, so neither accent nor case serves as a tie-break: sorting keeps such texts in the
  // order they came in.
  expect(alphabeticalSorter('é', 'E')).toBe(0);
});
