import { useRef } from 'react';
import { useOnFocusChange } from './useOnFocusChange';

/** Calls back each time the screen gains focus, except the first. */
export function useOnRefocus(callback: () => void) {
  const hadFocus = useRef(false);
  useOnFocusChange({
    onFocus() {
      if (hadFocus.current) callback();
      hadFocus.current = true;
    },
  });
}
