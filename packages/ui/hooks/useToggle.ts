/*
 * Holds a boolean whose flip works from the latest value, so two flips in one batch cancel out.
 */
import { useState } from 'react';

export function useToggle(initialValue = false) {
  const [value, setValue] = useState(initialValue);
  const toggle = () => setValue((current) => !current);
  return [value, toggle, setValue] as const;
}
