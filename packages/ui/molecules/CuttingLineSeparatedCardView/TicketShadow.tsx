/*
 * Draws the shadow of one ticket part with two nested boxes: an outer one that clips, and an inner
 * one that casts the shadow evenly on its four sides. Each entry of the table pushes the inner box
 * past the clip on the sides where no shadow may show.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../tokens/colors';
import { corners, FIXED_CORNER_RADIUS } from './corners';

const REACH = 5;
const NOTCH_DEPTH = 6;

/**
 * Outline offsets count from the clip, not from the part. The header's clip starts 5 above the
 * part and its outline 5 below that, so at the part's own top edge; at the bottom the outline runs
 * 5 past the clip, which hides that side. The cutting line's outline starts at -5 + 11 = 6 inside
 * the part, the depth of a notch.
 */
const PARTS = {
  header: {
    clip: { top: -REACH, bottom: 0 },
    outline: { top: REACH, bottom: -REACH, ...corners(FIXED_CORNER_RADIUS, 0) },
  },
  cuttingLine: {
    clip: { top: 0, bottom: 0 },
    outline: { top: -REACH, bottom: -REACH, left: REACH + NOTCH_DEPTH, right: REACH + NOTCH_DEPTH },
  },
  footer: {
    clip: { top: 0, bottom: -REACH },
    outline: { top: -REACH, bottom: REACH, ...corners(0, FIXED_CORNER_RADIUS) },
  },
};

/** The shadow around one part of a ticket, cut off where the next begins. It shows the notches on a white page. */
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
