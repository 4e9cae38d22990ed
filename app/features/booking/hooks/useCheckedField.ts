import { readCode } from '@tarvo/core/text/codes';
import { useState } from 'react';

/**
 * A field for a number or an address, which gives it without the blanks that were typed. Its error shows once it has been
 * left. With `isErrorHiddenByTyping`, only until the next key.
 */
export function useCheckedField(
  accepts: (value: string) => boolean,
  error: string,
  { initialValue = '', isErrorHiddenByTyping = false } = {},
) {
  const [typed, setTyped] = useState(initialValue);
  const [isDirty, setIsDirty] = useState(false);
  const value = readCode(typed);
  const isValid = accepts(value);

  function onChangeText(text: string) {
    setTyped(text);
    if (isErrorHiddenByTyping) setIsDirty(false);
  }

  return {
    value,
    isValid,
    inputProps: {
      value: typed,
      onChangeText,
      onBlur: () => setIsDirty(true),
      error: isDirty && !isValid ? error : undefined,
    },
  };
}
