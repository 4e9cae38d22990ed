import { translate } from '@tarvo/core/language/engine';
import { logError, logUserAction } from '@tarvo/core/logging/crashLog';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** A failure this soon after the last one counts as the same failure again. */
const REPEAT_WINDOW_MS = 5000;

/** Reports a render error and draws its children afresh. If they fail again, the user decides when to retry. */
export class ErrorBoundary extends Component<PropsWithChildren<{ onRestart?(): void }>> {
  override state = { hasError: false, isRepeated: false };
  private lastFailureAt = Number.NEGATIVE_INFINITY;

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(error: Error) {
    logUserAction(`Could not draw: ${error.message}`, 'ErrorBoundary');
    logError(error);
    const isRepeated = performance.now() - this.lastFailureAt < REPEAT_WINDOW_MS;
    this.lastFailureAt = performance.now();
    if (isRepeated) this.setState({ hasError: true, isRepeated });
    else this.restart();
  }

  private restart() {
    this.setState({ hasError: false, isRepeated: false });
    this.props.onRestart?.();
  }

  override render() {
    if (!this.state.hasError) return this.props.children;
    if (!this.state.isRepeated) return null;
    return (
      <View style={styles.page}>
        <Typography role="alert" variant="header3">
          {translate('splash_error_title')}
        </Typography>
        <PillButton variant="primaryBlue" onPress={() => this.restart()}>
          {translate('generic_try_again')}
        </PillButton>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  // Above the splash, which would otherwise hide a failure during start-up.
  page: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c20,
    padding: SPACINGS.c20,
    backgroundColor: COLORS.white,
  },
});
