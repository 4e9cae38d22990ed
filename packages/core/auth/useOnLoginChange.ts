import { useEffect, useEffectEvent, useRef } from 'react';
import { useMemberId } from './useMemberId';

/** Calls back after each login and logout, but not at mount. */
export function useOnLoginChange(callback: () => void) {
  const memberId = useMemberId();
  const onChange = useEffectEvent(callback);
  const seen = useRef(memberId);

  useEffect(() => {
    if (seen.current === memberId) return;
    seen.current = memberId;
    onChange();
  }, [memberId]);
}
