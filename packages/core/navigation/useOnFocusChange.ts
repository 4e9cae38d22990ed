import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

interface FocusHandlers {
  onFocus?(): void;
  /** Also called when the screen is removed while it has focus. */
  onBlur?(): void;
}

/** Unlike a focus effect, this does not run again when a value that its handlers read changes. */
export function useOnFocusChange(handlers: FocusHandlers) {
  const latest = useRef(handlers);
  useEffect(() => {
    latest.current = handlers;
  });

  useFocusEffect(
    useCallback(() => {
      latest.current.onFocus?.();
      return () => latest.current.onBlur?.();
    }, []),
  );
}
