import { useIsConnected } from '@tarvo/core/device/useIsConnected';
import { isLoginNeeded } from '@tarvo/core/http/failure';
import { REQUEST_TIMEOUT_MS } from '@tarvo/core/http/openApiClient';
import { isUnanswered, type Question } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { useIsWorthWaiting } from '@tarvo/core/startup/unlessStalled';
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PillButton } from '../atoms/PillButton';
import { Typography } from '../atoms/Typography';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';
import { LoadingContainer } from './LoadingContainer';

interface AnsweredProps extends PropsWithChildren {
  /** Everything that the children depend on. */
  by: readonly Question[];
  /** Stands in for the usual indicator. */
  loading?: ReactNode;
  isOnDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** With the line back, all is asked again. Until that has had its time, nothing is known to have failed otherwise. */
function useHasFailedOffline(hasFailed: boolean) {
  const isOffline = useIsConnected() === false;
  const [wasOffline, setWasOffline] = useState(false);
  const hasFailedOffline = hasFailed && (isOffline || wasOffline);
  if (hasFailedOffline !== wasOffline) setWasOffline(hasFailedOffline);
  const isAskedAgain = useIsWorthWaiting(hasFailedOffline && !isOffline, REQUEST_TIMEOUT_MS);
  return isOffline || isAskedAgain;
}

/**
 * Draws a page, or the notice that a list is empty, once the answer is known. Until then it says that it is loading, or
 * that it could not be loaded, with another try, or that only a member may see it.
 */
export function Answered({ by, loading, isOnDark = false, style, children }: AnsweredProps) {
  const { t } = useSprintfTranslation();
  const unanswered = by.filter(isUnanswered);
  const hasFailedOffline = useHasFailedOffline(unanswered.length > 0);

  function tryAgain() {
    for (const question of unanswered) void question.refetch();
  }
  const logIn = () => navigationRef.navigate('BottomTab', { screen: 'Me' });

  if (unanswered.length > 0) {
    const isForMembers = unanswered.some(({ error }) => isLoginNeeded(error));
    const silence = hasFailedOffline ? 'connection_error_no_internet' : 'generic_error_occurred_try_again';
    return (
      <View style={[styles.notice, style]}>
        <Typography role="alert" variant="body7" style={[styles.text, isOnDark && styles.onDark]}>
          {t(isForMembers ? 'login_expired_message' : silence)}
        </Typography>
        <PillButton
          variant={isOnDark ? 'primaryWhite' : 'secondaryBlue'}
          onPress={isForMembers ? logIn : tryAgain}
        >
          {t(isForMembers ? 'generic_login' : 'generic_try_again')}
        </PillButton>
      </View>
    );
  }
  if (by.some(({ isLoading }) => isLoading)) return loading ?? <LoadingContainer isLoading style={style} />;
  return children;
}

const styles = StyleSheet.create({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACINGS.c16,
    padding: SPACINGS.c32,
  },
  text: { textAlign: 'center' },
  onDark: { color: COLORS.white },
});
