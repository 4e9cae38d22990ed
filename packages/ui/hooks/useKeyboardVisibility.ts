/*
 * Turns the platform's keyboard events into one boolean and its opposite. The hook picks the
 * listeners of the running system, which write into its state, and the effect's cleanup drops them
 * all.
 */
import { device } from '@tarvo/platform/device';
import type { OperatingSystem } from '@tarvo/platform/device/types';
import { keyboard } from '@tarvo/platform/keyboard';
import { useEffect, useState } from 'react';

/** Anything lower is the strip that Android shows for a hardware keyboard. */
const TALLEST_STRIP = 50;

const LISTENERS: Record<OperatingSystem, (setVisible: (isVisible: boolean) => void) => (() => void)[]> = {
  ios: (setVisible) => [
    keyboard.subscribe('willShow', () => setVisible(true)),
    keyboard.subscribe('willHide', () => setVisible(false)),
  ],
  // A show event sets true whatever the height, and a height report then decides by the threshold:
  // 50 gives false, 51 true.
  android: (setVisible) => [
    keyboard.subscribe('didShow', () => setVisible(true)),
    keyboard.subscribe('didHide', () => setVisible(false)),
    keyboard.subscribeToHeight((height) => setVisible(height > TALLEST_STRIP)),
  ],
};

/** On a platform that is not listed, the keyboard always counts as hidden. */
export function useKeyboardVisibility(platforms: OperatingSystem[] = ['android']) {
  // Reduced to a boolean because the default array is a new one at each render, and as a
  // dependency would resubscribe each time.
  const isListen = platforms.includes(device.os());
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    if (!isListen) return;
    const subscriptions = LISTENERS[device.os()](setIsVisible);
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [isListen]);

  // The state keeps its last value once listening stops, so it counts only while listening.
  const isKeyboardVisible = isListen && isVisible;
  return { isListen, isKeyboardVisible, isKeyboardHidden: !isKeyboardVisible };
}
