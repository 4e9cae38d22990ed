/*
 * Shows that an answer is on its way, with three phrases that fade into one another in turn. A
 * chain of timeouts drives both the phrase and its opacity until the bubble is removed.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { bubbleStyles } from './bubbleStyles';

const NEXT_PHRASE = { 1: 2, 2: 3, 3: 1 } as const;
const SHOWN_MS = 1000;
const FADE_MS = 200;

/**
 * The first phrase starts to fade at 1000 ms, the second replaces it at 1200 ms, is fully visible
 * at 1400 ms and starts to fade at 2400 ms.
 */
function useRotatingPhrase() {
  const [phrase, setPhrase] = useState<keyof typeof NEXT_PHRASE>(1);
  const opacity = useSharedValue(1);

  useEffect(() => {
    // Holds whichever timeout is pending, so that the cleanup has just one to clear.
    let timer = setTimeout(fadeOut, SHOWN_MS);
    function fadeOut() {
      opacity.set(withTiming(0, { duration: FADE_MS }));
      timer = setTimeout(fadeInNext, FADE_MS);
    }
    function fadeInNext() {
      // The swap happens once the old phrase has faded out. The updater form is needed because the
      // effect does not run again for each phrase and would keep seeing the first.
      setPhrase((shown) => NEXT_PHRASE[shown]);
      opacity.set(withTiming(1, { duration: FADE_MS }));
      // The fade-in is added, so that each phrase stays fully visible for the whole of SHOWN_MS.
      timer = setTimeout(fadeOut, FADE_MS + SHOWN_MS);
    }
    return () => {
      clearTimeout(timer);
      cancelAnimation(opacity);
    };
  }, [opacity]);

  return { phrase, fade: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}

export function ChatbotAwaitingResponseBubble() {
  const { t } = useSprintfTranslation();
  const { phrase, fade } = useRotatingPhrase();

  // The phrases are not read out: they would interrupt a screen reader every second.
  return (
    <View
      role="progressbar"
      aria-label={t('chatbot_awaiting_phrase_3')}
      style={[bubbleStyles.bot, styles.bubble]}
    >
      <Animated.View aria-hidden style={[styles.row, fade]}>
        <Picture name={`Chatbot/chatbot_awaiting_phrase_${phrase}`} size={16} />
        <Typography numberOfLines={2} style={styles.phrase}>
          {t(`chatbot_awaiting_phrase_${phrase}`)}
        </Typography>
      </Animated.View>
    </View>
  );
}

/**
 * The fixed row height stops the bubble from changing size between phrases.
 */
const styles = StyleSheet.create({
  bubble: { width: '72%', marginVertical: SPACINGS.c04, paddingVertical: SPACINGS.c04 },
  row: { height: 50, flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  phrase: { flex: 1 },
});
