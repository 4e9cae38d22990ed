import type { ViewStyle } from 'react-native';

/** Laid over a floating button's style: three quarters wide, and centred. */
export const PARKING_BUTTON_STYLE = {
  width: '75%',
  alignSelf: 'center',
  left: 'auto',
  right: 'auto',
} as const satisfies ViewStyle;
