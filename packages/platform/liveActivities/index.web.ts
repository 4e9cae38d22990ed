/*
 * Plays the iOS module in the browser: its calls are logged, and its token comes from a simulated
 * value. `hasModule` is read at each call of the port, so a switch takes effect at the next call,
 * but a module that a caller already holds goes on working.
 */
import { simulateCall } from '../simulator/deviceLog';
import { simulatedValue } from '../simulator/simulatedValue';
import type { FlightLiveActivityModule, LiveActivitiesPort } from './types';

export const simulatedLiveActivities = {
  hasModule: simulatedValue(true, 'hasLiveActivities'),
  token: simulatedValue<string | null>('simulated-push-to-start-token'),
};

const standIn: FlightLiveActivityModule = {
  async getPushToStartToken() {
    simulateCall('liveActivities.getPushToStartToken');
    const token = simulatedLiveActivities.token.get();
    // A null token makes the whole answer null, not an object without a token.
    return token === null ? null : { token };
  },
  updateAllLiveActivitiesForLanguage: (language) =>
    simulateCall('liveActivities.updateAllLiveActivitiesForLanguage', language),
  endLiveActivityForFlight: (flightId) => simulateCall('liveActivities.endLiveActivityForFlight', flightId),
  seedLiveActivityLanguage: (language) => simulateCall('liveActivities.seedLiveActivityLanguage', language),
};

export const liveActivities: LiveActivitiesPort = {
  nativeModule: () => (simulatedLiveActivities.hasModule.get() ? standIn : undefined),
};
