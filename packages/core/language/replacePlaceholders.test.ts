/*
 * Pins down how plain and numbered placeholders draw on one list of arguments.
 */
import { type PlaceholderValue, replacePlaceholders } from './replacePlaceholders';

// In `%s, %2$s, %s` the named B counts as used, so the last `%s` takes C. An argument's own `$&`
// or `%s` is left alone.
test.each<[string, PlaceholderValue[], string]>([
  ['%s of %@', [3, 5], '3 of 5'],
  ['%s of %s', [3], '3 of %s'],
  ['%2$s %1$s', ['A', 'B'], 'B A'],
  ['%1$s and %s', ['A', 'B'], 'A and B'],
  ['%s, %2$s, %s', ['A', 'B', 'C'], 'A, B, C'],
  ['%s %1$s %s', ['A', 'B'], 'A A B'],
  ['%3$s', ['A', 'B'], '%3$s'],
  ['%0$s %s', ['A'], '%0$s A'],
  ['%1$02d %10$s %S %%s', [1], '%1$02d %10$s %S %1'],
  ['%d [%s] [%s]', [2.5, 0, ''], '2.5 [0] []'],
  ['%s %s', [undefined, 'B'], '%s B'],
  ['%s %s', ['$& %s', 'B'], '$& %s B'],
])('"%s" with %j gives "%s"', (text, values, filled) => {
  expect(replacePlaceholders(text, ...values)).toBe(filled);
});
