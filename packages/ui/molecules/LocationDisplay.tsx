/*
 * Puts a one-line label above a changeable value. Apart from the label, the props are passed on to
 * that value, two of them under other names: the button flag as `isLocation` and the terminal
 * renderer as `renderSuffix`.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Typography } from '../atoms/Typography';
import { ChangeableText } from './ChangeableText';

interface LocationDisplayProps {
  label: string;
  value: string;
  /**
   * Passed on untouched; how a change is shown is left to the changeable text.
   */
  previousValue?: string;
  isShowLocationButton?: boolean;
  onLocationPress?(): void;
  locationTestID?: string;
  renderTerminal?(): ReactElement | null;
}

/** A gate, belt or desk, with the button that shows it on the map. */
export function LocationDisplay({
  label,
  isShowLocationButton,
  renderTerminal,
  ...place
}: LocationDisplayProps) {
  return (
    <View>
      <Typography variant="small1DarkBlue" numberOfLines={1}>
        {label}
      </Typography>
      <ChangeableText {...place} isLocation={isShowLocationButton} renderSuffix={renderTerminal} />
    </View>
  );
}
