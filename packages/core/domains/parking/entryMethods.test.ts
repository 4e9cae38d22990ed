/*
 * Checks how card numbers read, both while being typed and as stored.
 */
import { formatCardNumber, mapEntryMethodValue } from './entryMethods';

describe('card numbers', () => {
  // Digits past the tenth push out those in the middle: of the eleven in the last case the first
  // six and the final 8901 remain, and the 7 goes.
  test.each([
    ['', ''],
    ['1234', '1234'],
    ['1234 56**', '1234 56'],
    ['1234567', '1234 56** **** 7'],
    ['123456*7890', '1234 56** **** 7890'],
    ['1234567890123456', '1234 56** **** 3456'],
    ['1234 56** **** 78901', '1234 56** **** 8901'],
  ])('typing "%s" shows "%s"', (typed, shown) => {
    expect(mapEntryMethodValue('CREDIT_CARD', typed).displayValue).toBe(shown);
  });

  // Without exactly one star the stored text is shown unchanged.
  test.each([
    ['123456*7890', '1234 56** **** 7890'],
    ['1234*56789012', '1234 **** 5678 9012'],
    ['12345678', '12345678'],
    ['1*2*3', '1*2*3'],
  ])('the stored "%s" reads "%s"', (stored, shown) => expect(formatCardNumber(stored)).toBe(shown));
});
