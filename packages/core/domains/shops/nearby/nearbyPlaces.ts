/*
 * Asks the indoor map for places near a gate or the phone and keeps those within a walking time.
 * The option's text decides which question is asked, and the JSON answer is checked entry by entry
 * before use. In `findPlaces` a failure, a timeout and an unreadable answer all end as an empty
 * list.
 */
import type { NearbyCarousel } from '@tarvo/api/records';
import { IndoorMapModule } from '@tarvo/platform/indoorMap';
import { sortBy, withTimeout } from 'es-toolkit';
import { debugLogger } from '../../../logging/debugLogger';
import { convertToKDXGate, convertToKDXGateId } from '../../map/identifiers';

const debug = debugLogger('tarvo:core:shops:nearbyPlaces');

/** A map that cannot start may never answer. */
const PATIENCE_MS = 10_000;

export const YOUR_LOCATION_OPTION_VALUE = 'your_location';
export const NEARBY_AIRPORT_OPTION_VALUE = 'nearby_airport';
export const GATE_OPTION_VALUE_PREFIX = 'gate_';

export const isGateOption = (value: string) => value.startsWith(GATE_OPTION_VALUE_PREFIX);

export interface NearbyPoi {
  externalId: string;
  walkingDurationInSeconds: number;
}

/**
 * Entries that are null or lack either field are dropped one by one, without spoiling the rest of
 * the answer.
 */
const isPoi = (place: Partial<NearbyPoi> | null): place is NearbyPoi =>
  typeof place?.externalId === 'string' && typeof place.walkingDurationInSeconds === 'number';

/** Keeps the order of the answer. Throws on a text that is not JSON. */
export function poisWithin(answer: string, maxSeconds: number) {
  const places: unknown = JSON.parse(answer);
  if (!Array.isArray(places)) return [];
  // The limit itself is excluded: with 300 seconds, a place at 299 stays and one at 300 goes.
  return places.filter(isPoi).filter(({ walkingDurationInSeconds }) => walkingDurationInSeconds < maxSeconds);
}

export const sortPois = (answer: string, maxSeconds: number) =>
  sortBy(poisWithin(answer, maxSeconds), ['walkingDurationInSeconds']);

function askMap(placeType: string, option: string) {
  // Every value without the gate prefix, the airport option included, asks around the phone. For
  // `gate_12` the prefix is cut off and `12` is converted.
  if (!isGateOption(option)) return IndoorMapModule.getKDXPoisWithLocation(placeType);
  const gate = convertToKDXGateId(option.slice(GATE_OPTION_VALUE_PREFIX.length));
  return IndoorMapModule.getKDXPoisWithFlightGate(placeType, convertToKDXGate(gate));
}

/** The carousel's places within reach of an option's gate, else of the phone. None when the map fails. */
export async function findPlaces(carousel: NearbyCarousel, option: string, read = sortPois) {
  try {
    // The timeout only stops the waiting; it does not cancel the question put to the map.
    const answer = await withTimeout(() => askMap(carousel.carouselItemType, option), PATIENCE_MS);
    // Minutes become seconds here, so 5 gives 300. A carousel without a limit gets 0, which no
    // place can be below.
    return read(answer, (carousel.maxWalkingDistanceInMinutes ?? 0) * 60);
  } catch (error) {
    debug('Failed to get nearby places:', error);
    return [];
  }
}
