/*
 * Draws the splash in two forms that share one full-screen cover and one layout. SplashScreen has
 * translated texts and logs the page view, while SplashScreenFallback has a fixed heading, no
 * loading text and no logging.
 */
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { NEVER_LOADED, offlineDataInfoAtom } from '@tarvo/core/startup/startupAtoms';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { TEXT_STYLES } from '@tarvo/ui/tokens/textStyles';
import { useAtomValue } from 'jotai';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SplashView } from './SplashView';

/**
 * Fills its parent by absolute position, so it lies over what is there without moving it. The
 * insets keep the content clear of the system bars, while the white background still reaches the
 * edges.
 */
function Cover({ children }: PropsWithChildren) {
  const { top, bottom } = useCachedSafeAreaInsets();
  return <View style={[styles.cover, { paddingTop: top, paddingBottom: bottom }]}>{children}</View>;
}

export function SplashScreen() {
  const { t } = useSprintfTranslation();
  const isFirstLoad = useAtomValue(offlineDataInfoAtom).lastUpdatedTime === NEVER_LOADED;
  useLogPageEvent({ pageName: 'splashScreen', firebase: { eventType: 'screen' } });

  return (
    <Cover>
      <SplashView
        headerText={<Typography variant="header2">{t('splashscreen_header')}</Typography>}
        loadingText={
          <Typography variant="body4" style={styles.centred}>
            {t(isFirstLoad ? 'splashscreen_loading_message' : 'splashscreen_loading_message_update')}
          </Typography>
        }
      />
    </Cover>
  );
}

/** Shown while the texts load, so it cannot use any. */
export function SplashScreenFallback() {
  // Turns true once the header picture has loaded and never goes back. Until then the whole view
  // is transparent, so heading and pictures appear together. It has to be mounted meanwhile, since
  // an unmounted picture would never report its load.
  const [isDrawn, setIsDrawn] = useState(false);
  return (
    <Cover>
      <SplashView
        style={!isDrawn && styles.invisible}
        headerText={<Text style={TEXT_STYLES.header2}>Experience your way</Text>}
        onReady={() => setIsDrawn(true)}
      />
    </Cover>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.white },
  centred: { textAlign: 'center' },
  invisible: { opacity: 0 },
});
