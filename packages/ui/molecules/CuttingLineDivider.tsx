/*
 * Draws a dotted line between two notch pictures, the second a mirror image of the first. The
 * middle part takes all the width that the notches leave and, unless the caller's style names a
 * background, is the only part painted white.
 */
import { isAndroid } from '@tarvo/core/device/platform';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { DottedLine } from '../atoms/DottedLine';
import { Picture } from '../atoms/Picture';
import { COLORS } from '../tokens/colors';
import { shadow } from '../tokens/shadow';

/**
 * Shared with the ticket's backdrop, which insets its white by this width so that the notches stay
 * open.
 */
export const CUTTING_LINE_IMAGE_WIDTH = 8;
const CUTTING_LINE_IMAGE_HEIGHT = 12;

export interface CuttingLineDividerProps extends ViewProps {
  dotSize?: number;
  dotColor?: string;
  /**
   * Serves twice: as the spacing handed to the dotted line and as the padding that keeps the line
   * off the notches.
   */
  gap?: number;
  disableShadow?: boolean;
}

/**
 * The one picture serves both sides. The mirroring is set on the wrapper, so it flips the picture
 * and its shadow together. The shadow style depends on the platform, as the outline shadow relies
 * on iOS shadow properties.
 */
function Notch({ hasShadow, isMirrored }: { hasShadow: boolean; isMirrored?: boolean }) {
  return (
    <View
      style={[
        hasShadow && (isAndroid() ? styles.paintedShadow : styles.outlineShadow),
        isMirrored && styles.mirrored,
      ]}
    >
      <Picture
        name="Home/Bookmarked_Flight/cuttingLine/cuttingLine"
        tint={COLORS.white}
        resizeMode="stretch"
        style={styles.notch}
      />
    </View>
  );
}

/** The perforation of a ticket. */
export function CuttingLineDivider({
  dotSize = 3,
  dotColor = COLORS.darkBlue,
  gap = 6,
  disableShadow = false,
  style,
  ...viewProps
}: CuttingLineDividerProps) {
  // The white lies between the notches only: behind them it would fill them in.
  const backgroundColor = StyleSheet.flatten(style)?.backgroundColor ?? COLORS.white;
  // The caller's style lies on the whole row, so a background colour in it also reaches behind the
  // notches, while the default white does not.
  return (
    <View {...viewProps} style={[styles.row, style]}>
      <Notch hasShadow={!disableShadow} />
      <View style={[styles.perforation, { backgroundColor, paddingHorizontal: gap }]}>
        <DottedLine axis="x" dotSize={dotSize} dotColor={dotColor} gap={gap} />
      </View>
      <Notch hasShadow={!disableShadow} isMirrored />
    </View>
  );
}

/**
 * The perforation stretches to the row's height, so its background is as tall as the notches
 * beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  perforation: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', zIndex: 1 },
  notch: { width: CUTTING_LINE_IMAGE_WIDTH, height: CUTTING_LINE_IMAGE_HEIGHT },
  mirrored: { transform: [{ scaleX: -1 }] },
  paintedShadow: { boxShadow: shadow({ offset: [0, -1], opacity: 0.07, radius: 0.5 }) },
  // Unlike a box shadow, this one follows the picture's outline on iOS.
  outlineShadow: {
    shadowColor: COLORS.black,
    shadowOpacity: 0.4,
    shadowRadius: 3,
    shadowOffset: { width: 0, height: 0 },
  },
});
