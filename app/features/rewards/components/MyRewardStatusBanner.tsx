/*
 * Draws a white ribbon with a status text and a notched tail, the tail being an SVG path next to
 * the label.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

const HEIGHT = 22;
const TAIL = 10;

export function MyRewardStatusBanner({ statusText }: { statusText: string }) {
  // An empty text makes the ribbon transparent instead of removing it, so it still takes up its
  // height of 22. The path runs from the top right corner in to (1, 11) and out to (10, 22), which
  // cuts the notch.
  return (
    <View style={[styles.ribbon, !statusText && styles.unseen]}>
      <View style={styles.label}>
        <Typography variant="small6" numberOfLines={1}>
          {statusText}
        </Typography>
      </View>
      <Svg width={TAIL} height={HEIGHT} style={styles.tail}>
        <Path d={`M0 0H${TAIL}L1 ${HEIGHT / 2}L${TAIL} ${HEIGHT}H0z`} fill={COLORS.white} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  ribbon: { height: HEIGHT, flexDirection: 'row', alignSelf: 'flex-start' },
  unseen: { opacity: 0 },
  label: {
    justifyContent: 'center',
    paddingLeft: SPACINGS.c16,
    paddingRight: SPACINGS.c06,
    backgroundColor: COLORS.white,
  },
  tail: { marginLeft: -1 },
});
