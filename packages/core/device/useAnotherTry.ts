import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useOnReturn } from './useOnReturn';

const PAUSE_MS = 60_000;

/**
 * For what has failed and is still wanted: calls back when the line, the app or the screen comes back, and each minute
 * that the screen is in front.
 */
export function useAnotherTry(isWanted: boolean, tryAgain: () => void) {
  const navigation = useContext(NavigationContext);

  const onPauseOver = useEffectEvent(() => {
    if (navigation?.isFocused() ?? true) tryAgain();
  });
  useEffect(() => {
    if (!isWanted) return;
    const timer = setInterval(() => onPauseOver(), PAUSE_MS);
    return () => clearInterval(timer);
  }, [isWanted]);
  useOnReturn(() => {
    if (isWanted) tryAgain();
  });
}
