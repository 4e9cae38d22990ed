import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../tokens/colors';
import { corners, FIXED_CORNER_RADIUS } from './corners';

const REACH = 5;

const PARTS = {
  header: {
    clip: { top: -REACH, bottom: 0 },
    outline: { top: REACH, bottom: -REACH, ...corners(FIXED_CORNER_RADIUS, 0) },
  },
  footer: {
    clip: { top: 0, bottom: -REACH },
    outline: { top: -REACH, bottom: REACH, ...corners(0, FIXED_CORNER_RADIUS) },
  },
};

/** The shadow around one half of a ticket, cut off on the side of the cutting line. */
export function TicketShadow({ part }: { part: keyof typeof PARTS }) {
  return (
    <View style={[styles.clip, PARTS[part].clip]}>
      <View style={[styles.outline, PARTS[part].outline]} />
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { position: 'absolute', left: -REACH, right: -REACH, overflow: 'hidden', pointerEvents: 'none' },
  outline: { position: 'absolute', left: REACH, right: REACH, boxShadow: `0 0 ${REACH}px ${COLORS.black20}` },
});
