import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useOnForeground } from './useAppState';
import { useOnReconnect } from './useOnReconnect';

const PAUSE_MS = 60_000;

/**
 * For what has failed and is still wanted: calls back when the line, the app or the screen comes back, and each minute
 * that the screen is in front.
 */
export function useAnotherTry(isWanted: boolean, tryAgain: () => void) {
  const navigation = useContext(NavigationContext);

  function tryIfWanted() {
    if (isWanted) tryAgain();
  }
  function tryInFront() {
    if (navigation?.isFocused() ?? true) tryIfWanted();
  }

  const onFocus = useEffectEvent(tryIfWanted);
  const onPauseOver = useEffectEvent(tryInFront);
  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
  useEffect(() => {
    if (!isWanted) return;
    const timer = setInterval(() => onPauseOver(), PAUSE_MS);
    return () => clearInterval(timer);
  }, [isWanted]);
  useOnReconnect(tryIfWanted);
  useOnForeground(tryInFront);
}
