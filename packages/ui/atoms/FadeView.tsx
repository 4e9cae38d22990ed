/*
 * Fades its content in over 200 ms when it mounts, and out when it unmounts only if
 * `needFadeOutAnimation` is set.
 */
import type { ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

const FADE_MS = 200;
const ENTERING = FadeIn.duration(FADE_MS);
const EXITING = FadeOut.duration(FADE_MS);

interface FadeViewProps extends ViewProps {
  needFadeOutAnimation?: boolean;
}

export function FadeView({ needFadeOutAnimation = false, ...props }: FadeViewProps) {
  return (
    <Animated.View entering={ENTERING} exiting={needFadeOutAnimation ? EXITING : undefined} {...props} />
  );
}
