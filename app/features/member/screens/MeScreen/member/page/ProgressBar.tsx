/*
 * Draws a rounded bar with a plane marking how far it is filled, and gives screen readers the same
 * share as a whole number out of 100.
 */
import { Picture } from '@tarvo/ui/atoms/Picture';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const HEIGHT = 10;
const MARKER = 25;

/** `percent` is a fraction: 1 fills the bar. */
export function ProgressBar({ percent, label }: { percent: number; label: string }) {
  // A fraction of 0.4 becomes 40%. The const assertion keeps the type as a number followed by a
  // percent sign, which the style types accept where a plain string would fail.
  const share = `${percent * 100}%` as const;
  return (
    <View
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent * 100)}
      style={styles.track}
    >
      <View style={[styles.fill, { width: share }]} />
      <Picture
        name="icFlightRightBorderDarkBlue/icFlightRightBorderDarkBlue"
        size={MARKER}
        style={[styles.marker, { left: share }]}
      />
    </View>
  );
}

/**
 * The marker is taller than the track, so its top is (10 - 25) / 2 = -7.5, which centres it. Its
 * left margin puts its middle one c10 spacing past the end of the fill.
 */
const styles = StyleSheet.create({
  track: {
    height: HEIGHT,
    marginVertical: SPACINGS.c05,
    borderRadius: HEIGHT / 2,
    backgroundColor: COLORS.profileBonusRewardProgressBarBackground,
  },
  fill: { height: HEIGHT, borderRadius: HEIGHT / 2, backgroundColor: COLORS.profileBonusRewardProgressBar },
  marker: { position: 'absolute', top: (HEIGHT - MARKER) / 2, marginLeft: SPACINGS.c10 - MARKER / 2 },
});
