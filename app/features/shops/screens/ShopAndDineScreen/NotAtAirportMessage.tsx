import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { MessageBanner } from '@tarvo/ui/molecules/MessageBanner';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

const SLIDE = { duration: 250 };

/** Where the strip's bottom edge lies. On the tab its text has to clear the bar's round button. */
const ON_THE_TAB = { shown: 30, hidden: -130 };
const OVER_THE_MAP = { shown: -70, hidden: -195 };

export function NotAtAirportMessage({ isShown, fromNative }: { isShown: boolean; fromNative: boolean }) {
  const { t } = useSprintfTranslation();
  const bottom = (fromNative ? OVER_THE_MAP : ON_THE_TAB)[isShown ? 'shown' : 'hidden'];
  const position = useAnimatedStyle(() => ({ bottom: withTiming(bottom, SLIDE) }));

  return (
    <Animated.View aria-hidden={!isShown} style={[styles.strip, position]}>
      <MessageBanner message={t('shop_and_dine_index_not_at_airport_message')} style={styles.banner} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
  banner: { paddingTop: SPACINGS.c20, paddingBottom: 70 },
});
