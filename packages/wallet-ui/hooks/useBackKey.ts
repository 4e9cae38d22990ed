import { useIsFocused } from '@react-navigation/native';
import { backKey } from '@tarvo/platform/backKey';
import { useEffect, useEffectEvent } from 'react';

/** Without a handler the key is left to the app's navigator. */
export function useBackKey(onBack: (() => void) | undefined) {
  const isActive = useIsFocused() && onBack !== undefined;
  const handle = useEffectEvent(() => {
    onBack?.();
    return true;
  });
  useEffect(() => (isActive ? backKey.subscribe(() => handle()) : undefined), [isActive]);
}
