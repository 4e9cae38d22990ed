import { useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import {
  AndroidSoftInputModes,
  KeyboardAvoidingView,
  KeyboardController,
  KeyboardEvents,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
import type { KeyboardPort, KeyboardRootComponent } from './types';

const EVENTS = {
  willShow: 'keyboardWillShow',
  didShow: 'keyboardDidShow',
  willHide: 'keyboardWillHide',
  didHide: 'keyboardDidHide',
} as const;

const INPUT_MODES = {
  resize: AndroidSoftInputModes.SOFT_INPUT_ADJUST_RESIZE,
  nothing: AndroidSoftInputModes.SOFT_INPUT_ADJUST_NOTHING,
};

let isAvoiding = true;
const avoidanceListeners = new Set<() => void>();

function subscribeToAvoidance(listener: () => void) {
  avoidanceListeners.add(listener);
  return () => void avoidanceListeners.delete(listener);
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
  setAvoidance(isEnabled) {
    isAvoiding = isEnabled;
    for (const listener of avoidanceListeners) listener();
  },
  setInputMode: (mode) => KeyboardController.setInputMode(INPUT_MODES[mode]),
};

export const KeyboardRoot: KeyboardRootComponent = ({ children }) => {
  const isEnabled = useSyncExternalStore(subscribeToAvoidance, () => isAvoiding);
  return (
    <KeyboardProvider>
      <KeyboardAvoidingView behavior="padding" enabled={isEnabled} style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </KeyboardProvider>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
