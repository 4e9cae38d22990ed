/*
 * Plays the native indoor map in the browser. Calls are passed to `simulateCall`, and answers
 * follow the values in `simulatedIndoorMap`, which are read at each call, so a change counts from
 * the next one. Events take a separate path, through one emitter that `indoorMapEvents` and
 * `simulatedIndoorMap` share; no map call emits any.
 */
import { simulatedPermissions } from '../permissions/index.web';
import { simulateCall } from '../simulator/deviceLog';
import { simulatedEvent, simulatedValue } from '../simulator/simulatedValue';
import type { IndoorMapEvent, IndoorMapEvents, IndoorMapPort } from './types';

const PLACES_PER_TYPE = 14;
/** Where the phone stands while it is at the airport. */
const OWN_GATE = 15;

export const indoorMapEvents: IndoorMapEvents = simulatedEvent<IndoorMapEvent>();

export const simulatedIndoorMap = {
  isAtAirport: simulatedValue(false, 'isAtAirport'),
  /** Off, the module lacks its optional calls. */
  hasOptionalCalls: simulatedValue(true, 'hasOptionalMapCalls'),
  /** Replaces the text with which both searches for places answer. */
  placesAnswer: simulatedValue<string | null>(null),
  placesDelayMs: simulatedValue(0),
  emit: indoorMapEvents.emit,
};

/** The places of the type "shop" are "shop_001" and on, one at every fifth gate. */
async function placesAround(placeType: string, gate: number) {
  const delayMs = simulatedIndoorMap.placesDelayMs.get();
  if (delayMs > 0) await new Promise((resolve) => setTimeout(resolve, delayMs));
  // The places stand at gates 3, 8, 13 and so on up to 68. Seen from gate 15, "shop_003" at gate
  // 13 is 60 + 6 * 2 = 72 seconds away, and a place at the very gate would still take 60.
  const places = Array.from({ length: PLACES_PER_TYPE }, (_, index) => ({
    externalId: `${placeType.toLowerCase()}_${String(index + 1).padStart(3, '0')}`,
    walkingDurationInSeconds: 60 + 6 * Math.abs(5 * index + 3 - gate),
  }));
  // Read after the delay, so an answer set while a search is waiting still counts.
  return simulatedIndoorMap.placesAnswer.get() ?? JSON.stringify(places);
}

/**
 * Has to run at each access, which is why the two optional calls below are getters: as plain
 * properties they would keep the state from when the module was loaded.
 */
const optional = <Call>(call: Call) => (simulatedIndoorMap.hasOptionalCalls.get() ? call : undefined);

export const IndoorMapModule: IndoorMapPort = {
  get setMapInitEnabled() {
    return optional((isEnabled: boolean) => simulateCall('indoorMap.setMapInitEnabled', isEnabled));
  },
  get isAtAirportByGps() {
    return optional(async () => {
      simulateCall('indoorMap.isAtAirportByGps');
      // Rejects instead of answering false, since a phone that may not be located is not known to
      // be elsewhere.
      if (simulatedPermissions.location.get() !== 'granted') throw new Error('The location may not be read');
      return simulatedIndoorMap.isAtAirport.get();
    });
  },
  mapInit: (language, userId) => simulateCall('indoorMap.mapInit', { language, userId }),
  registerUserId: (profileId) => simulateCall('indoorMap.registerUserId', profileId),
  setEnableMonitoring: (isEnabled, flightId, userId) =>
    simulateCall('indoorMap.setEnableMonitoring', { isEnabled, flightId, userId }),
  cleanupMapFragment: async () => simulateCall('indoorMap.cleanupMapFragment'),
  async getKDXPoisWithLocation(placeType) {
    simulateCall('indoorMap.getKDXPoisWithLocation', placeType);
    return placesAround(placeType, OWN_GATE);
  },
  async getKDXPoisWithFlightGate(placeType, gatePlaceId) {
    simulateCall('indoorMap.getKDXPoisWithFlightGate', { placeType, gatePlaceId });
    // Only the digits count: "B12" is gate 12, and an id without digits is gate 0.
    return placesAround(placeType, Number(gatePlaceId.replace(/\D/g, '')));
  },
};
