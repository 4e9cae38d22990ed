import { useState } from 'react';

/** A text field whose error shows once it has been left. With `isErrorHiddenByTyping`, only until the next key. */
export function useCheckedField(
  accepts: (value: string) => boolean,
  error: string,
  { initialValue = '', isErrorHiddenByTyping = false } = {},
) {
  const [value, setValue] = useState(initialValue);
  const [isDirty, setIsDirty] = useState(false);
  const isValid = accepts(value);

  function onChangeText(text: string) {
    setValue(text);
    if (isErrorHiddenByTyping) setIsDirty(false);
  }

  return {
    value,
    isValid,
    inputProps: {
      value,
      onChangeText,
      onBlur: () => setIsDirty(true),
      error: isDirty && !isValid ? error : undefined,
    },
  };
}
