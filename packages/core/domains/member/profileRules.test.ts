/*
 * Checks by example the password rule and the texts for calling codes and birthdays.
 */
import { birthdayText, formatPhoneCountryCode } from './profileTexts';
import { validatePassword } from './validatePassword';

// The third password has every class but seven characters; the last has only two classes, as its
// other characters belong to none.
test.each([
  ['Abcdefg1', true],
  ['abcdefg1!', true],
  ['Abcde1!', false],
  ['abcdefg1', false],
  ['abcdefg1-_ É', false],
])('the password "%s" is valid: %s', (password, isValid) => {
  expect(validatePassword(password)).toBe(isValid);
});

test('calling codes and birthdays are written for people', () => {
  expect(['44_GB', 'GB_44'].map(formatPhoneCountryCode)).toEqual(['+44', 'GB_44']);
  expect([birthdayText('11', '1985', 'en'), birthdayText(1, 1990, 'ja')]).toEqual(['Nov 1985', '1990年1月']);
});
