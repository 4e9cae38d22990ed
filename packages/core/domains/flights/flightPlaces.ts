import type { OperatingFlightSegment } from '@tarvo/api/records';
import { uniq } from 'es-toolkit';
import { convertToKDXBaggageReclaimIds, convertToKDXGate, convertToKDXGateId } from '../map/identifiers';

const AISLES_BY_ZONE = { 1: 'ABC', 2: 'DE', 3: 'FG', 4: 'HJKL', 6: 'PQ', 7: 'RS', 8: 'TU', 9: 'VW' };

/** From a check-in aisle to the drop-off zone in front of it. */
const CIZ_ZONE_MAP = new Map(
  Object.entries(AISLES_BY_ZONE).flatMap(([zone, aisles]) =>
    [...aisles].map((aisle) => [aisle, zone] as const),
  ),
);

export const getKerbZones = (aisles: string[]) =>
  uniq(aisles.flatMap((aisle) => CIZ_ZONE_MAP.get(aisle) ?? []));

/** The gate of a departure or the belts of an arrival, with their points on the indoor map. */
export function getGateOrBelt(flight: OperatingFlightSegment) {
  const [value, previousValue] = flight.arrival
    ? [flight.baggageBelt, flight.previousBaggageBelt]
    : [flight.gate, flight.previousGate];
  const pointsOf = (place: string) =>
    flight.arrival ? convertToKDXBaggageReclaimIds(place) : [convertToKDXGate(convertToKDXGateId(place))];

  return { value, previousValue: previousValue ?? undefined, poiIds: value ? pointsOf(value) : [] };
}
