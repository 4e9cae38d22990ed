import { TNC_IDS } from '@tarvo/core/domains/content/ids/terms';
import { ANY_VERSION } from '@tarvo/core/domains/content/terms/didAcceptMostRecentTnc';
import { useDidAcceptMostRecentTnc } from '@tarvo/core/domains/content/terms/useDidAcceptMostRecentTnc';
import type { Connectivity } from '@tarvo/platform/network/types';

export function useOnboardingFlow(isConnected: Connectivity) {
  const [isAccepted, terms, , didAccept] = useDidAcceptMostRecentTnc(TNC_IDS.MAIN);
  // Offline, or with a silent backend, the newest terms are unknown, so having accepted any version has to do.
  const shouldShowOnboarding = () =>
    isConnected === false || !terms?.body ? !didAccept(ANY_VERSION) : !isAccepted;
  return [shouldShowOnboarding, isAccepted] as const;
}
