/**
 * Accepts eight characters or more from at least three classes; 'Abcde1!' fails on length alone.
 */
const MINIMUM_LENGTH = 8;
const MINIMUM_CLASSES = 3;
const CHARACTER_CLASSES = [/[a-z]/, /[A-Z]/, /[0-9]/, /[!@#$%^&*(),.?":{}|<>]/];

export const validatePassword = (password: string) =>
  password.length >= MINIMUM_LENGTH &&
  CHARACTER_CLASSES.filter((characters) => characters.test(password)).length >= MINIMUM_CLASSES;
