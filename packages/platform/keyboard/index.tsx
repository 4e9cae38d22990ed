/*
 * Shrinks the app to stay clear of the keyboard, and reports the keyboard's phases and height.
 * Height events, the switch for avoidance and the hide animation all go through `changeAvoidance`,
 * which merges them into one shared state and animates `lift`. The mounted root feeds in the
 * heights and turns `lift` into bottom padding, so nothing moves without it.
 */
import { useEffect } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { KeyboardEvents, KeyboardProvider } from 'react-native-keyboard-controller';
import Animated, { makeMutable, useAnimatedStyle, withDelay, withTiming } from 'react-native-reanimated';
import type { KeyboardPort, KeyboardRootComponent } from './types';

const EVENTS = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
} as const;

const SHOW_MS = 250;

const avoidance = { isEnabled: true, keyboardHeight: 0, hide: { durationMs: 220, delayMs: 0 } };
/**
 * Lives outside React, so that it can be animated without rendering the root again.
 */
const lift = makeMutable(0);

/**
 * Each change starts a new animation towards the full height or zero. With a height of 300,
 * turning avoidance off runs to 0 with the hide timing, and turning it on again runs back to 300
 * in 250 ms.
 */
function changeAvoidance(change: Partial<typeof avoidance>) {
  const { isEnabled, keyboardHeight, hide } = Object.assign(avoidance, change);
  lift.set(
    isEnabled && keyboardHeight > 0
      ? withTiming(keyboardHeight, { duration: SHOW_MS })
      : withDelay(hide.delayMs, withTiming(0, { duration: hide.durationMs })),
  );
}

export const keyboard: KeyboardPort = {
  dismiss: () => Keyboard.dismiss(),
  subscribe(phase, listener) {
    const subscription = KeyboardEvents.addListener(EVENTS[phase], listener);
    return () => subscription.remove();
  },
  subscribeToHeight(listener) {
    const shown = KeyboardEvents.addListener(EVENTS.willShow, ({ height }) => listener(height));
    const hidden = KeyboardEvents.addListener(EVENTS.willHide, () => listener(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  },
  setAvoidance: (isEnabled) => changeAvoidance({ isEnabled }),
  setHideAnimation: (hide) => changeAvoidance({ hide }),
};

export const KeyboardRoot: KeyboardRootComponent = ({ children }) => {
  useEffect(() => keyboard.subscribeToHeight((keyboardHeight) => changeAvoidance({ keyboardHeight })), []);
  const lifted = useAnimatedStyle(() => ({ paddingBottom: lift.get() }));
  return (
    <KeyboardProvider>
      <Animated.View style={[styles.fill, lifted]}>{children}</Animated.View>
    </KeyboardProvider>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
