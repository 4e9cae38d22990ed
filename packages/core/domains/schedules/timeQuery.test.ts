/*
 * Pins down which typed texts become a time or a window, which are refused, and how ids are
 * written.
 */
import { getGenericTimeSuggestion } from './timeQuery';

test.each([
  ['9:', '09:00 - 09:59'],
  ['1:3', '01:30 - 01:39'],
  ['12', '12:00 - 12:59'],
  ['123', '12:30 - 12:39'],
  ['1230', '12:30 - 12:59'],
  ['1259', '12:59 - 13:59'],
  ['12-13', '12:13 - 12:59'],
  ['09:05', '09:05'],
  ['09:05 ', '09:05 - 09:59'],
  ['10:30 - 11:45', '10:30 - 11:45'],
  ['1030-1145', '10:30 - 11:45'],
  ['10:30-1145', '10:30 - 11:45'],
  ['1030-114', '10:30 - 11:49'],
  ['10:30 - 11', '10:30 - 11:59'],
  ['10:30 - 9:', '10:30 - 10:59'],
  ['10:59-', '10:59 - 11:59'],
  ['23:00 - 01:00', '23:00 - 01:00'],
])('"%s" suggests %s', (text, display) => {
  expect(getGenericTimeSuggestion(text)?.display).toBe(display);
});

// Some fail only on range: "930" reads as hour 93, "12:6" as minute 60, and "2359" would need a
// window that ends at 24:59.
test.each(['', '9', '12:6', '930', '2359', '1275', '12345', '10:30 - 10:30', '24:00', 'a12'])(
  '"%s" is no time',
  (text) => expect(getGenericTimeSuggestion(text)).toBeUndefined(),
);

test('ids have no leading zeros', () => {
  expect(['09:05', '9:'].map((text) => getGenericTimeSuggestion(text)?.id)).toEqual(['9:5', '9:0-9:59']);
});
