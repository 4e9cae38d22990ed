/*
 * Shows its children as small text in a grey strip that fades in from above when it is mounted and
 * fades out upwards when it is removed.
 */
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { FadeInUp, FadeOutUp } from 'react-native-reanimated';

const MOTION_MS = 300;
/**
 * Built once for the module, so that each render passes the same animation objects.
 */
const ENTERING = FadeInUp.duration(MOTION_MS);
const EXITING = FadeOutUp.duration(MOTION_MS);

export function RetentionDaysBanner({ children }: PropsWithChildren) {
  return (
    <Animated.View entering={ENTERING} exiting={EXITING} style={styles.banner}>
      <Typography variant="small1">{children}</Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: SPACINGS.c20,
    paddingVertical: SPACINGS.c10,
    backgroundColor: COLORS.qvxBackgroundGray,
  },
});
