/*
 * Plays the keyboard from one simulated height, which drives both kinds of subscription. Avoidance
 * and its animation are only logged, and the root adds no layout.
 */
import { Fragment } from 'react';
import { Keyboard } from 'react-native';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { KeyboardPort, KeyboardRootComponent } from './types';

/** A browser has no soft keyboard. A test plays one by setting its height. */
export const simulatedKeyboardHeight = simulatedValue(0);

export const keyboard: KeyboardPort = {
  dismiss() {
    simulateCall('keyboard.dismiss');
    Keyboard.dismiss();
    simulatedKeyboardHeight.set(0);
  },
  // The `will` and `did` phases fire together, on the same change. A height of 300 calls a
  // `willShow` listener and passes over a `didHide` one.
  subscribe: (phase, listener) =>
    simulatedKeyboardHeight.subscribe((height) => height > 0 === phase.endsWith('Show') && listener()),
  subscribeToHeight: simulatedKeyboardHeight.subscribe,
  setAvoidance: (isEnabled) => simulateCall('keyboard.setAvoidance', isEnabled),
  setHideAnimation: (animation) => simulateCall('keyboard.setHideAnimation', animation),
};

export const KeyboardRoot: KeyboardRootComponent = Fragment;
