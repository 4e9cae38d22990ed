import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatest } from '../storage/useLatest';

interface FocusHandlers {
  onFocus?(): void;
  /** Also called when the screen is removed while it has focus. */
  onBlur?(): void;
}

/** Unlike a focus effect, this does not run again when a value that its handlers read changes. */
export function useOnFocusChange(handlers: FocusHandlers) {
  const latest = useLatest(handlers);
  useFocusEffect(
    useCallback(() => {
      latest.current.onFocus?.();
      return () => latest.current.onBlur?.();
    }, [latest]),
  );
}
