import { liveActivities } from '@tarvo/platform/liveActivities';
import type { PushToStartToken } from '@tarvo/platform/liveActivities/types';
import { isAndroid } from './platform';

const nativeModule = () => (isAndroid() ? undefined : liveActivities.nativeModule());

/** Does nothing on Android or without the native module, so callers need no test of their own. */
export const flightLiveActivityBridge = {
  async getPushToStartToken(): Promise<PushToStartToken> {
    return (await nativeModule()?.getPushToStartToken()) ?? {};
  },
  updateAllLiveActivitiesForLanguage(language: string) {
    nativeModule()?.updateAllLiveActivitiesForLanguage(language);
  },
  endLiveActivityForFlight(flightId: string) {
    nativeModule()?.endLiveActivityForFlight(flightId);
  },
  seedLiveActivityLanguage(language: string) {
    nativeModule()?.seedLiveActivityLanguage(language);
  },
};
