/*
 * Lays the slides side by side in a row and moves that row behind a window half as wide as the
 * screen. The motion hook owns the timer and the shared values; the two animated styles here turn
 * those values into the row's shift and the pill's place, so a movement needs no render per frame.
 * The current slide's index changes only once a movement is over, and decides which slide is
 * exposed to screen readers. With a single item the dots are left out.
 */
import { normalizeImageURL } from '@tarvo/core/text/urls';
import { range } from 'es-toolkit';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ImageWithFallback } from '../../atoms/ImageWithFallback';
import { TerminalChip } from '../../atoms/TerminalChip';
import { Typography } from '../../atoms/Typography';
import { COLORS } from '../../tokens/colors';
import { SPACINGS } from '../../tokens/spacings';
import { DOT_PITCH, DOT_SIZE, useCarouselMotion } from './useCarouselMotion';

export interface FlightCarouselItem {
  logo?: string;
  airlineCode: string;
  airlineName: string;
  flightCode: string;
}

interface FlightCarouselProps {
  items: FlightCarouselItem[];
  /**
   * Milliseconds for which a slide rests. The movement to the next one comes on top of that.
   */
  autoScrollInterval?: number;
  isShowIcon?: boolean;
  /** Shown on the mini card only. */
  terminal?: string | null;
  isMini?: boolean;
  /**
   * Applied before the row's own shift, so a `transform` given here is overridden.
   */
  animatedSlideContainerStyle?: StyleProp<ViewStyle>;
  animatedPaginationContainerStyle?: StyleProp<ViewStyle>;
}

/** Shows in turn each operator that sells a journey, with its own number for it. */
export function FlightCarousel(props: FlightCarouselProps) {
  const { items, autoScrollInterval = 3000, isShowIcon = true, terminal, isMini } = props;
  const { width } = useWindowDimensions();
  const { slide, position, pillWidth, pillOffset } = useCarouselMotion(items.length, autoScrollInterval);
  // Position counts in slides and may be fractional in mid-move. Each slide is as wide as the
  // screen, so on a screen 400 wide position 0.5 shifts the row by -200. The slide width and this
  // factor must stay equal, or later slides drift out of the window.
  const rowShift = useAnimatedStyle(() => ({ transform: [{ translateX: -position.get() * width }] }));
  // The pill covers two dot places, which is why there is one dot more than there are items. With
  // two items the three dots start at 0, 15 and 30; the pill, 20 wide, spans the first two at
  // offset 0 and the last two at offset 15.
  const pill = useAnimatedStyle(() => ({ width: pillWidth.get(), left: pillOffset.get() }));

  return (
    <View style={[styles.window, { width: width / 2 }]}>
      <Animated.View style={[styles.slides, props.animatedSlideContainerStyle, rowShift]}>
        {items.map(({ logo, airlineName, flightCode }, index) => (
          <View key={index} aria-hidden={index !== slide} style={{ width }}>
            <Typography
              variant="small1DarkBlue"
              numberOfLines={1}
              style={[styles.name, { width: width / 2 }]}
            >
              {airlineName}
            </Typography>
            <View style={styles.number}>
              {isShowIcon && !!logo && (
                <ImageWithFallback source={{ uri: normalizeImageURL(logo) }} size={20} resizeMode="contain" />
              )}
              <Typography variant="header2" style={styles.code}>
                {flightCode}
              </Typography>
              {isMini && !!terminal && <TerminalChip terminalId={`T${terminal}`} />}
            </View>
          </View>
        ))}
      </Animated.View>
      {items.length > 1 && (
        <View style={[styles.dots, props.animatedPaginationContainerStyle]}>
          {range(items.length + 1).map((dot) => (
            <View key={dot} style={styles.dot} />
          ))}
          <Animated.View style={[styles.dot, styles.pill, pill]} />
        </View>
      )}
    </View>
  );
}

/**
 * The gap is the pitch less the dot itself, 15 - 5 = 10, so that the dots start at the same steps
 * by which the pill moves.
 */
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  slides: { flexDirection: 'row' },
  name: { minHeight: 15 },
  number: { flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c06 },
  code: { lineHeight: 40 },
  dots: { flexDirection: 'row', gap: DOT_PITCH - DOT_SIZE, marginTop: SPACINGS.c02 },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE, backgroundColor: COLORS.separatorGray },
  pill: { position: 'absolute', backgroundColor: COLORS.darkBlue },
});
