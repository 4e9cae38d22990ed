import { useEffect, useEffectEvent, useRef } from 'react';
import { useTypedNavigation } from './useTypedNavigation';

/** Calls back each time the screen gains focus, except the first. */
export function useOnRefocus(callback: () => void, isEnabled = true) {
  const navigation = useTypedNavigation();
  const onRefocus = useEffectEvent(() => {
    if (isEnabled) callback();
  });
  const hadFocus = useRef(false);

  useEffect(() => {
    let isFocused = false;
    function onFocus() {
      // A screen's first appearance is seen both directly and as an event.
      if (isFocused) return;
      isFocused = true;
      if (hadFocus.current) onRefocus();
      hadFocus.current = true;
    }
    if (navigation.isFocused()) onFocus();
    const stopFocus = navigation.addListener('focus', onFocus);
    const stopBlur = navigation.addListener('blur', () => {
      isFocused = false;
    });
    return () => {
      stopFocus();
      stopBlur();
    };
  }, [navigation]);
}
