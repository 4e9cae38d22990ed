import type { QueryClient } from '@tanstack/react-query';
import { followTrackingConsent, initializeFirebase } from '@tarvo/core/analytics/initializeFirebase';
import { logAnalyticsFailure } from '@tarvo/core/analytics/logAnalyticsFailure';
import { PERFORMANCE_TRACES } from '@tarvo/core/analytics/traces';
import { useFirebasePerformanceTrace } from '@tarvo/core/analytics/useFirebasePerformanceTrace';
import { UserCredentialsSingleton } from '@tarvo/core/auth/credentials';
import { getRequestHeaderClientId } from '@tarvo/core/device/clientId';
import { isAndroid } from '@tarvo/core/device/platform';
import { useOnAppStateChange } from '@tarvo/core/device/useAppState';
import { resetScreensShownCount } from '@tarvo/core/domains/feedback/screensShownCount';
import { lastAppBackgroundAtAtom } from '@tarvo/core/domains/flights/flightConfigAtoms';
import { setSystemBadge } from '@tarvo/core/domains/notifications/display';
import { logError, logUserAction, setLogUserId } from '@tarvo/core/logging/crashLog';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { runtime } from '@tarvo/platform/runtime';
import { softAvoidManager } from '@tarvo/ui/keyboard/softAvoidManager';
import { useEffect, useState } from 'react';
import { navigateToLink } from '../links/navigateToLink';
import { subscribeToLinks } from '../links/subscribeToLinks';
import { preloadHome } from '../tabs/BottomTab';

function startServices() {
  void preloadHome();
  void initializeFirebase();
  runtime.forceLightScheme();
  resetScreensShownCount();
  getRequestHeaderClientId().then(setLogUserId).catch(logAnalyticsFailure);
  if (isAndroid()) softAvoidManager.setEnabled();
}

/** The start-up steps that need no data, and the flag that keeps the splash up. */
export function useAppStart(queryClient: QueryClient) {
  const [isOpenApiClientReady, setIsOpenApiClientReady] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const [startTrace, stopTrace] = useFirebasePerformanceTrace(PERFORMANCE_TRACES.APP_STARTUP);

  useEffect(() => subscribeToLinks(navigateToLink), []);

  // Android may mount the root again in the same process; that root must start with an empty cache.
  useEffect(() => () => queryClient.clear(), [queryClient]);

  useEffect(() => {
    startTrace().catch(logAnalyticsFailure);
    // A keychain that cannot be read leaves the user a guest, not behind the splash.
    void UserCredentialsSingleton.init()
      .catch(logError)
      .then(() => setIsOpenApiClientReady(true));
    startServices();
  }, [startTrace]);

  useOnAppStateChange((state) => {
    if (state === 'background') globalStore.set(lastAppBackgroundAtAtom, Date.now());
    if (state !== 'active') return;
    setSystemBadge(0);
    // The system's settings may have been visited.
    void followTrackingConsent();
  });

  return {
    isReady,
    isOpenApiClientReady,
    onReady() {
      setIsReady(true);
      stopTrace();
    },
    /** The splash covers a start from the beginning. */
    restart: () => setIsReady(false),
    onTryAgainButtonPress() {
      logUserAction('Pressed try again button on EntryPoint', 'App');
      setIsReady(false);
    },
  };
}
