import { Switch, type SwitchProps } from 'react-native';
import { COLORS } from '../tokens/colors';

const TRACK = { false: COLORS.luggoDisabledGray, true: COLORS.primaryColor };

/** The browser's switch takes the thumb's colour for "on" under a name of its own. */
const THUMB = { thumbColor: COLORS.white, activeThumbColor: COLORS.yellow };

/** The system's switch in the app's colours. A phone's takes its name under this property alone. */
export function Toggle({ 'aria-label': label, ...props }: SwitchProps & { 'aria-label': string }) {
  return <Switch trackColor={TRACK} {...THUMB} accessibilityLabel={label} {...props} />;
}
