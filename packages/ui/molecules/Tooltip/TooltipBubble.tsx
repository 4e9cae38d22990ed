/*
 * Renders the bubble with its arrow and keeps it within the side margins in two passes. The first
 * layout is transparent and gives the height; a frame later the position in the window is read and
 * turned into a shift. That shift goes back into the style functions, which move the bubble and
 * adjust the arrow.
 */
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { TextOrElement } from '../../atoms/TextOrElement';
import { useLayout } from '../../hooks/useLayout';
import { COLORS } from '../../tokens/colors';
import { shadow } from '../../tokens/shadow';
import { SPACINGS } from '../../tokens/spacings';
import type { TextVariant } from '../../tokens/textStyles';
import {
  DEFAULT_TOOLTIP_WIDTH,
  getArrowStyle,
  getTooltipWrapperStyle,
  shiftIntoMargins,
  type TooltipGeometry,
} from './tooltipLayout';

export interface TooltipBubbleProps extends TooltipGeometry, PropsWithChildren {
  /** The side margin of the screen that the bubble keeps clear of. */
  screenOffset?: number;
  textColor?: string;
  contentVariant?: TextVariant;
  showArrow?: boolean;
  tipShadowBoxStyle?: StyleProp<ViewStyle>;
}

/** Stays transparent until it has been measured and moved inside the screen. */
export function TooltipBubble(props: TooltipBubbleProps) {
  const {
    width = DEFAULT_TOOLTIP_WIDTH,
    screenOffset = 0,
    backgroundColor = COLORS.softBlack,
    textColor = COLORS.white,
    contentVariant = 'body5',
    showArrow = true,
    tipShadowBoxStyle,
    children,
  } = props;
  const windowWidth = useWindowDimensions().width;
  const frame = useRef<View>(null);
  const [layout, onLayout] = useLayout();
  // Undefined means not measured yet, while 0 is a result: the bubble fits where it is and may
  // show.
  const [shift, setShift] = useState<number>();
  // No shift could bring both edges inside if the bubble were wider than the space. In a window of
  // 320 with a screenOffset of 50, the default of 230 becomes 220.
  const fittedWidth = Math.min(width, windowWidth - 2 * screenOffset);

  useEffect(() => {
    if (!layout) return;
    // The wrapper's place depends on the height just stored, so the position is read a frame
    // later. It already contains the current shift, hence the sum: a bubble at -105 with a margin
    // of 16 gets 121, and when measured again at 16 it gets 0 more and stays at 121.
    const request = requestAnimationFrame(() =>
      frame.current?.measureInWindow((left, _top, frameWidth) =>
        setShift(
          (current) =>
            (current ?? 0) + shiftIntoMargins({ left, width: frameWidth }, windowWidth, screenOffset),
        ),
      ),
    );
    // Drops a frame still waiting when the inputs change or the bubble goes away.
    return () => cancelAnimationFrame(request);
  }, [layout, windowWidth, screenOffset]);

  // The fitted width follows the spread props to win over the requested one. Wrapper and bubble
  // need the same width, because centring subtracts half of it.
  return (
    <View
      ref={frame}
      role="tooltip"
      style={[
        getTooltipWrapperStyle({ ...props, width: fittedWidth }, layout?.height ?? 0, shift),
        { opacity: shift === undefined ? 0 : 1 },
      ]}
    >
      <View
        onLayout={onLayout}
        style={[styles.bubble, { width: fittedWidth, backgroundColor }, tipShadowBoxStyle]}
      >
        <TextOrElement variant={contentVariant} style={[styles.text, { color: textColor }]}>
          {children}
        </TextOrElement>
      </View>
      {showArrow && <View style={getArrowStyle(props, shift)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: {
    borderRadius: 8,
    paddingVertical: SPACINGS.c08,
    paddingHorizontal: SPACINGS.c12,
    boxShadow: shadow({ offset: [2, 0] }),
  },
  text: { lineHeight: 20 },
});
