/*
 * Draws two placeholder bubbles with a loading animation inside, both shaped by `bubbleStyles.bot`
 * and without state or props.
 */
import { LoadingAnimation } from '@tarvo/ui/atoms/LoadingAnimation';
import { LoadingFadeView } from '@tarvo/ui/molecules/LoadingFadeView';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';
import { bubbleStyles } from './bubbleStyles';

/**
 * The width of 25% stays under the 76% cap that the bot style brings along. `isLoading` is
 * constant, so the bubble goes away by being unmounted and nothing has to fade out.
 */
export function ChatbotFirstResponseBubble() {
  return (
    <View style={[bubbleStyles.bot, styles.quarter]}>
      <LoadingFadeView
        isLoading
        needFadeOutAnimation={false}
        style={styles.loadingArea}
        loadingContainerStyle={styles.shrunk}
      />
    </View>
  );
}

export function ChatbotAwaitingLiveChatResponseBubble() {
  return (
    <View style={bubbleStyles.bot}>
      <LoadingAnimation size={36} style={styles.dots} />
    </View>
  );
}

/**
 * The negative margin of `dots` takes `c08` off the bubble's vertical padding of `c10` on either
 * side.
 */
const styles = StyleSheet.create({
  quarter: { width: '25%' },
  loadingArea: { minHeight: 40, maxHeight: 40, backgroundColor: COLORS.lightGray },
  // At its own size the indicator touches the bubble's edges.
  shrunk: { transform: [{ scale: 0.7 }] },
  dots: { marginVertical: -SPACINGS.c08 },
});
