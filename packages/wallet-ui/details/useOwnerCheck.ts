import { appState } from '@tarvo/platform/appState';
import { BiometricAuthentication } from '@tarvo/wallet-core';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { authenticationPrompt } from '../hooks/authenticationPrompt';
import { useFailureNotice } from '../notices/failures';

/** Asks at once. The answer lapses when the app is left, since someone else may come back to it. */
export function useOwnerCheck() {
  const [isAuthenticated, setIsAuthenticated] = useState(false);
  const showFailure = useFailureNotice();

  const authenticate = () =>
    void BiometricAuthentication.authenticate(authenticationPrompt('authenticateToViewDetails')).then(
      () => setIsAuthenticated(true),
      showFailure,
    );

  const askAtOnce = useEffectEvent(authenticate);
  useEffect(() => {
    askAtOnce();
    return appState.subscribe((state) => state === 'background' && setIsAuthenticated(false));
  }, []);

  // The system takes a picture of the screen for its app switcher, right after the app has become inactive.
  const isInFront = useSyncExternalStore(appState.subscribe, appState.current) === 'active';
  return { isAuthenticated: isAuthenticated && isInFront, authenticate };
}
