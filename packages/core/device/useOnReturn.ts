import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useOnForeground } from './useAppState';
import { useOnReconnect } from './useOnReconnect';

/** Calls back when the line, the screen or, in front of the traveller, the app comes back. */
export function useOnReturn(callback: () => void) {
  const navigation = useContext(NavigationContext);
  const onFocus = useEffectEvent(callback);

  useEffect(() => navigation?.addListener('focus', () => onFocus()), [navigation]);
  useOnReconnect(callback);
  useOnForeground(() => {
    if (navigation?.isFocused() ?? true) callback();
  });
}
