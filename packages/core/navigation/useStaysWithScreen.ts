import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Whether something that lies over a screen may show. When another screen comes in front it is closed for good. */
export function useStaysWithScreen(isOpen: boolean, close?: () => void) {
  const isInFront = useIsFocused();
  const onCovered = useEffectEvent(() => {
    if (isOpen) close?.();
  });
  useEffect(() => {
    if (!isInFront) onCovered();
  }, [isInFront]);
  return isOpen && isInFront;
}
