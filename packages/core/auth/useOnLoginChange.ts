import { useEffect, useEffectEvent, useRef } from 'react';
import { useAuth } from './authContext';

/** Calls back after each login and logout, but not at mount. */
export function useOnLoginChange(callback: () => void) {
  const { isLoggedIn } = useAuth();
  const onChange = useEffectEvent(callback);
  const seen = useRef(isLoggedIn);

  useEffect(() => {
    if (seen.current === isLoggedIn) return;
    seen.current = isLoggedIn;
    onChange();
  }, [isLoggedIn]);
}
