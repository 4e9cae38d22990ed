/*
 * Shows a banner at the bottom while the connection is known to be lost, and asks for new readings
 * until it is back. The measured height goes both to the snackbar floor and to a shared value. The
 * banner only ever raises that shared value above zero; the watch sets it back to 0 on
 * reconnection, then stops itself.
 */
import { useIsFocused } from '@react-navigation/native';
import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { device } from '@tarvo/platform/device';
import { network } from '@tarvo/platform/network';
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../atoms/Typography';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { useCachedSafeAreaInsets } from '../hooks/useCachedSafeAreaInsets';
import { useInternetCheckHeight } from '../hooks/useInternetCheckHeight';
import type { SnackbarChannel } from '../providers/snackbar/snackbarContext';
import { useSnackbarFloor } from '../providers/snackbar/snackbarFloor';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

const REFRESH_INTERVAL_MS = 5000;

/**
 * Android adds the bottom inset to its padding, elsewhere the inset replaces it. Off Android an
 * inset of 34 gives 17 above and 34 below, while an inset of 0 falls back to `c20` on both sides.
 */
function paddingsFor(bottomInset: number) {
  if (device.os() === 'android')
    return { paddingTop: SPACINGS.c10, paddingBottom: bottomInset + SPACINGS.c20 };
  return { paddingTop: bottomInset / 2 || SPACINGS.c20, paddingBottom: bottomInset || SPACINGS.c20 };
}

/** Asks for new readings from the moment the connection is lost until it is known to be back. */
function useReconnectionWatch() {
  const isConnected = useIsConnected();
  const { setInternetCheckHeight } = useInternetCheckHeight();
  const [isWatching, setIsWatching] = useState(false);
  // Only a definite false starts the watch, not a reading that is still unknown. The state is set
  // during rendering, so the `!isWatching` part is needed to keep it from rendering without end.
  if (isConnected === false && !isWatching) setIsWatching(true);

  useEffect(() => {
    if (!isWatching) return;
    // A failed refresh is dropped, as the next tick asks again.
    const timer = setInterval(() => network.refresh().catch(noop), REFRESH_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [isWatching]);

  useEffect(() => {
    // An unknown reading after an outage does not end the watch: the timer goes on and the height
    // stays until the connection is confirmed.
    if (!isConnected || !isWatching) return;
    setInternetCheckHeight(0);
    setIsWatching(false);
  }, [isConnected, isWatching, setInternetCheckHeight]);
}

interface InternetCheckProps {
  /** The snackbar that appears in the banner's place. */
  channel?: SnackbarChannel;
  style?: StyleProp<ViewStyle>;
}

/** The offline banner. It publishes its height, so that floating buttons and snackbars can stand above it. */
export function InternetCheck({ channel = 'modal', style }: InternetCheckProps) {
  const { t } = useSprintfTranslation();
  const { bottom } = useCachedSafeAreaInsets();
  const { setInternetCheckHeight } = useInternetCheckHeight();
  const isOffline = useIsConnected() === false;
  const isInFront = useIsFocused();
  const message = t('connection_error_no_internet');
  // Survives the banner's disappearance, so in a later outage the height is known before the new
  // layout is measured.
  const [height, setHeight] = useState(0);
  useReconnectionWatch();
  useAnnouncement(isOffline ? message : undefined);
  useSnackbarFloor(channel, isOffline ? height : 0);

  // The tab bar's banner is higher than that of the page over it.
  useEffect(() => {
    // A height of 0 means not measured yet and is not published. Needing focus keeps a covered
    // screen's banner from overwriting the height of the one in front.
    if (isOffline && isInFront && height > 0) setInternetCheckHeight(height);
  }, [isOffline, isInFront, height, setInternetCheckHeight]);
  // Comes after the hooks, which have to run while the banner is hidden too.
  if (!isOffline) return null;

  return (
    <View
      role="alert"
      accessible
      style={[styles.strip, paddingsFor(bottom), style]}
      // A browser measures it as 0 while its screen is covered.
      onLayout={({ nativeEvent }) => setHeight((known) => nativeEvent.layout.height || known)}
    >
      <Typography variant="body5" style={styles.message}>
        {message}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: COLORS.warning },
  message: { paddingHorizontal: SPACINGS.c15, paddingTop: SPACINGS.c10 },
});
