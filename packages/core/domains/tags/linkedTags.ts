/*
 * Finds the tags whose link to a flight is confirmed, and tells whether a flight has such a tag
 * where tags can be followed.
 */
import type { LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import type { AirportMeta } from '../flights/metaAtoms';
import { isLuggoLinkSupported } from './tagModel';

/** A link that is still on its way does not count here. */
export const tagsLinkedTo = (flightId: string, tags: LuggoTag[] = []) =>
  tags.filter(
    ({ linkedFlight }) =>
      linkedFlight?.flightIdentifier === flightId && linkedFlight.linkStatus === 'ASSOCIATION_SUCCESS',
  );

export function hasLinkedTag(
  flight: OperatingFlightSegment,
  farAirport: AirportMeta | null | undefined,
  tags: LuggoTag[] = [],
) {
  const isSupported = (tag: LuggoTag) =>
    isLuggoLinkSupported(
      tag,
      farAirport?.luggoLinkSupported ?? false,
      farAirport?.luggoProLinkSupported ?? false,
    );
  // An arrival skips the airport check. For a departure, missing airport details count as no
  // support, so the answer is false even with a confirmed link.
  return (flight.arrival || tags.some(isSupported)) && tagsLinkedTo(flight.id, tags).length > 0;
}
