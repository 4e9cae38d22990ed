/*
 * Slides a message banner into view at the bottom and out again as isShown changes. It stays
 * mounted while hidden, so both directions can be animated, and is then hidden from screen
 * readers.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { MessageBanner } from '@tarvo/ui/molecules/MessageBanner';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const SLIDE = { duration: 250 };

export function NotAtAirportMessage({ isShown, fromNative }: { isShown: boolean; fromNative: boolean }) {
  const { t } = useSprintfTranslation();
  const { bottom: edge } = useCachedSafeAreaInsets();
  // The text has to clear the tab bar's round button, or over the map the edge of the screen.
  const place = fromNative ? { shown: edge - 50, hidden: -195 } : { shown: 30, hidden: -130 };
  // With fromNative and an inset of 34 the shown position is 34 - 50 = -16; the banner's bottom
  // padding of 70 still keeps its text 54 above the edge.
  const bottom = isShown ? place.shown : place.hidden;
  const position = useAnimatedStyle(() => ({ bottom: withTiming(bottom, SLIDE) }));

  return (
    <Animated.View aria-hidden={!isShown} style={[styles.strip, position]}>
      <MessageBanner message={t('shop_and_dine_index_not_at_airport_message')} style={styles.banner} />
    </Animated.View>
  );
}

/**
 * The strip lets touches through, so whatever lies beneath it stays usable while the message
 * shows.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  banner: { paddingTop: SPACINGS.c20, paddingBottom: 70 },
});
