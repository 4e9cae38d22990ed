import { settings } from '@tarvo/settings';
import type { AnalyticsPort } from './types';

function serviceAnalytics(): AnalyticsPort {
  // Loaded on demand: without its settings the native half is not in the build.
  const sdk: typeof import('@react-native-firebase/analytics') = require('@react-native-firebase/analytics');
  const service = sdk.getAnalytics();
  // Async, so that a name which the library refuses is a rejection rather than a throw.
  return {
    logEvent: async (name, parameters) => sdk.logEvent(service, name, parameters),
    logAppOpen: async () => sdk.logAppOpen(service),
    setUserProperty: async (name, value) => sdk.setUserProperty(service, name, value),
    setCollectionEnabled: async (isEnabled) => sdk.setAnalyticsCollectionEnabled(service, isEnabled),
  };
}

const silentAnalytics: AnalyticsPort = {
  async logEvent() {},
  async logAppOpen() {},
  async setUserProperty() {},
  async setCollectionEnabled() {},
};

export const analytics: AnalyticsPort = settings.optional.hasFirebase ? serviceAnalytics() : silentAnalytics;
