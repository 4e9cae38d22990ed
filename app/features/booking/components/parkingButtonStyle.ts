/*
 * Makes a button three quarters of its parent's width, centred.
 */
import type { ViewStyle } from 'react-native';

export const PARKING_BUTTON_STYLE = {
  width: '75%',
  alignSelf: 'center',
} as const satisfies ViewStyle;
