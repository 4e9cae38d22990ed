/*
 * Lays out the splash for callers that supply the texts: pictures and heading in a centred column,
 * the loading animation below, and the award at the bottom.
 */
import { Animation } from '@tarvo/ui/atoms/Animation';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

interface SplashViewProps extends ViewProps {
  /**
   * A node rather than a string, so a caller can pass plain text before translations exist.
   */
  headerText: ReactNode;
  loadingText?: ReactNode;
  /** The header picture has loaded. */
  onReady?: () => void;
}

/**
 * The column style comes after the caller's style and wins where both set a property: a caller can
 * change the opacity, but not the flex or the bottom padding. An omitted loadingText leaves an
 * empty box that is out of the flow, so the column does not shift.
 */
export function SplashView({ headerText, loadingText, onReady, style, ...viewProps }: SplashViewProps) {
  return (
    <View {...viewProps} style={[style, styles.column]}>
      <Picture name="qvxSplash/qvxSplash" />
      {headerText}
      <Picture name="splashScreenHeader/splashScreenHeader" onLoad={onReady} />
      <View style={styles.loading}>
        <Animation name="splash_screen_loading" size={80} />
        <View style={styles.loadingText}>{loadingText}</View>
      </View>
      <Picture name="SplashScreenBottom/splash_screen_award" style={styles.award} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 15,
    paddingHorizontal: SPACINGS.c20,
    // Room for the loading text and the award, which lie outside the flow and would meet on a short phone.
    paddingBottom: 120,
  },
  loading: { alignSelf: 'stretch', alignItems: 'center', height: 100, paddingTop: SPACINGS.c10 },
  loadingText: { position: 'absolute', top: '100%', marginTop: SPACINGS.c10 },
  award: { position: 'absolute', bottom: SPACINGS.c16 },
});
