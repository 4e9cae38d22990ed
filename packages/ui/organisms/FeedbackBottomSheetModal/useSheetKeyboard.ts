import { isIOS } from '@tarvo/core/device/platform';
import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect } from 'react';

const restoreHideAnimation = () => keyboard.setHideAnimation({ durationMs: 220, delayMs: isIOS() ? 300 : 0 });

/** Lets the sheet close without waiting for the keyboard. Gives the sheet's `onAnimate`. */
export function useSheetKeyboard() {
  useEffect(() => restoreHideAnimation, []);

  return (_from: number, to: number) => {
    if (to >= 0) return restoreHideAnimation();
    keyboard.setHideAnimation({ durationMs: 0, delayMs: 0 });
    keyboard.dismiss();
  };
}
