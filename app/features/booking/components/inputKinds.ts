import { isAndroid } from '@tarvo/core/device/platform';
import type { TextInputFieldProps } from '@tarvo/ui/molecules/TextInputField';

export const EMAIL_INPUT: TextInputFieldProps = { keyboardType: 'email-address', autoCapitalize: 'none' };

/** Eight digits, and the blank that many write in the middle. */
export const MAX_PHONE_LENGTH = 9;

export const plateInput = (): TextInputFieldProps => ({
  autoCapitalize: 'characters',
  autoCorrect: false,
  spellCheck: false,
  maxLength: 8,
  // Android's suggestions would repeat letters while the text is being upper-cased.
  keyboardType: isAndroid() ? 'visible-password' : 'default',
});
