/*
 * Shows a message on a red strip that slides in over the top edge of its parent and reports back
 * once it has gone. The timing and the movement come from the shared slide hook, and this
 * component adds only the look and the position. It holds no visible flag of its own, so whoever
 * mounts it should take it away in the callback.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Typography } from '../atoms/Typography';
import { useTimedSlide } from '../hooks/useTimedSlide';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import type { TextVariant } from '../tokens/textStyles';

const HOLD_MS = 5000;

interface ErrorBannerProps {
  message: string;
  fontVariant?: TextVariant;
  testID?: string;
  /**
   * Handed to the slide as its end callback.
   */
  onHide: () => void;
}

/** Comes down over the top of its parent, and leaves by itself. */
export function ErrorBanner({ message, fontVariant = 'body5', testID, onHide }: ErrorBannerProps) {
  // The offset is the negative of the banner's minimum height, so a banner of that height starts
  // wholly above the parent's top edge. Changing one means changing the other.
  const slide = useTimedSlide({ fromOffset: -SPACINGS.c40, holdMs: HOLD_MS, onGone: onHide });
  return (
    <Animated.View testID={testID} style={[styles.banner, slide]}>
      <Typography role="alert" variant={fontVariant} style={styles.message}>
        {message}
      </Typography>
    </Animated.View>
  );
}

/**
 * The strip lies over its parent's content without pushing it down, and lets touches through to
 * what it covers.
 */
const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    minHeight: SPACINGS.c40,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c16,
    paddingVertical: SPACINGS.c08,
    backgroundColor: COLORS.red,
    pointerEvents: 'none',
  },
  message: { color: COLORS.white, textAlign: 'center' },
});
