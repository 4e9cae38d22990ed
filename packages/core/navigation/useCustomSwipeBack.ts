import { useEffect, useEffectEvent } from 'react';
import { useTypedNavigation } from './useTypedNavigation';

/** These pass, so that a handler which itself navigates or goes back is not caught again. */
const DELIBERATE_ACTIONS = ['NAVIGATE', 'GO_BACK'];

/** Runs the screen's own back handler in place of the back gesture. */
export function useCustomSwipeBack(handler: () => void) {
  const navigation = useTypedNavigation();
  const onSwipeBack = useEffectEvent(handler);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (!navigation.isFocused() || DELIBERATE_ACTIONS.includes(event.data.action.type)) return;
        event.preventDefault();
        onSwipeBack();
      }),
    [navigation],
  );
}
