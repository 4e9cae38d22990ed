import { isIOS } from '@tarvo/core/device/platform';
import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useState } from 'react';
import { useCachedSafeAreaInsets } from '../../hooks/useCachedSafeAreaInsets';
import { useLayout } from '../../hooks/useLayout';

const restoreHideAnimation = () => keyboard.setHideAnimation({ durationMs: 220, delayMs: isIOS() ? 300 : 0 });

/** Keeps the sheet's button above the keyboard, and lets the sheet close without waiting for the keyboard. */
export function useSheetKeyboard(isSubmitted: boolean) {
  const { bottom } = useCachedSafeAreaInsets();
  const [button, onButtonLayout] = useLayout();
  // Hosts keep the sheet mounted, and the offset is the whole app's.
  const [isOpen, setIsOpen] = useState(false);
  const offset = isOpen && !isSubmitted ? (button?.height ?? 0) + bottom : 0;

  useEffect(() => {
    keyboard.setAvoidanceOffset(offset);
    return () => keyboard.setAvoidanceOffset(0);
  }, [offset]);

  useEffect(() => restoreHideAnimation, []);

  function onAnimate(_from: number, to: number) {
    setIsOpen(to >= 0);
    if (to >= 0) {
      restoreHideAnimation();
    } else {
      keyboard.setHideAnimation({ durationMs: 0, delayMs: 0 });
      keyboard.dismiss();
    }
  }

  return { onAnimate, onButtonLayout };
}
