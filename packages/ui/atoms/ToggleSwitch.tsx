import { Switch, type SwitchProps } from 'react-native';
import { COLORS } from '../tokens/colors';

// A browser takes the colour of a thumb that is on from a property of its own.
const LOOK = {
  trackColor: { false: COLORS.flightOperationSwitchGray, true: COLORS.timerSliderRangeBlue },
  ios_backgroundColor: COLORS.flightOperationSwitchGray,
  thumbColor: COLORS.white,
  activeThumbColor: COLORS.white,
};

/** A phone's switch takes its name under this property alone. */
export function ToggleSwitch({ 'aria-label': label, ...props }: SwitchProps & { 'aria-label': string }) {
  return <Switch {...LOOK} accessibilityLabel={label} {...props} />;
}
