import { useEffect, useEffectEvent } from 'react';
import { useTypedNavigation } from './useTypedNavigation';

/** Runs the screen's own back handler in place of the back gesture, which alone pops a screen. */
export function useCustomSwipeBack(handler: () => void) {
  const navigation = useTypedNavigation();
  const onSwipeBack = useEffectEvent(handler);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type !== 'POP' || !navigation.isFocused()) return;
        event.preventDefault();
        onSwipeBack();
      }),
    [navigation],
  );
}
