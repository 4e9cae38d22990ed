/*
 * Looks the module up at each call, and gives undefined where there is none.
 */
import { NativeModules } from 'react-native';
import type { LiveActivitiesPort } from './types';

export const liveActivities: LiveActivitiesPort = {
  nativeModule: () => NativeModules.FlightLiveActivityModule ?? undefined,
};
