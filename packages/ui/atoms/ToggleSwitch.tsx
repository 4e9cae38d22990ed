import type { ComponentProps } from 'react';
import { COLORS } from '../tokens/colors';
import { Toggle } from './Toggle';

const LOOK = {
  trackColor: { false: COLORS.flightOperationSwitchGray, true: COLORS.timerSliderRangeBlue },
  ios_backgroundColor: COLORS.flightOperationSwitchGray,
  activeThumbColor: COLORS.white,
};

/** `Toggle` in the colours of the booking forms and the flight filter. */
export function ToggleSwitch(props: ComponentProps<typeof Toggle>) {
  return <Toggle {...LOOK} {...props} />;
}
