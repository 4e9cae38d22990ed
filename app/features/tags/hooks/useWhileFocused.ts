import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { useRef } from 'react';

/** Runs at every gain of focus, and at no other time. The signal tells when that focus is lost. */
export function useWhileFocused(onFocus: (signal: AbortSignal) => unknown) {
  const focus = useRef<AbortController>(undefined);
  useOnFocusChange({
    onFocus() {
      focus.current = new AbortController();
      onFocus(focus.current.signal);
    },
    onBlur: () => focus.current?.abort(),
  });
}
