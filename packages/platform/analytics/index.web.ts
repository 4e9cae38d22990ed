/*
 * Hands each call to `simulateCall` with its arguments instead of an analytics service. The
 * methods are async, so a throw becomes a rejection, as on the phone.
 */
import { simulateCall } from '../simulator/deviceLog';
import type { AnalyticsPort } from './types';

export const analytics: AnalyticsPort = {
  logEvent: async (name, parameters) => simulateCall('analytics.logEvent', { name, parameters }),
  logAppOpen: async () => simulateCall('analytics.logAppOpen'),
  setUserProperty: async (name, value) => simulateCall('analytics.setUserProperty', { name, value }),
  setCollectionEnabled: async (isEnabled) => simulateCall('analytics.setCollectionEnabled', isEnabled),
};
