import type { LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import { isLuggoLinkSupported } from '../tags/tagModel';
import type { AirportMeta } from './metaAtoms';

export enum TrackButtonStatus {
  Disabled = 0,
  Bookmarked = 1,
  UnBookmarked = 2,
}

/** A flight with one of these status labels can no longer be tracked. */
export const UNBOOKMARKABLE_STATUSES = [
  'flight_status_canceled',
  'flight_status_departed',
  'flight_status_landed',
  'flight_status_last_bag',
  'flight_status_flight_completed',
  'flight_status_baggage_closed',
  'flight_status_last_baggage_on_belt',
];

export function trackButtonStatusOf({ isTracked, statusLabel }: OperatingFlightSegment) {
  if (isTracked) return TrackButtonStatus.Bookmarked;
  return UNBOOKMARKABLE_STATUSES.includes(statusLabel?.toLowerCase() ?? '')
    ? TrackButtonStatus.Disabled
    : TrackButtonStatus.UnBookmarked;
}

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
  return (flight.arrival || tags.some(isSupported)) && tagsLinkedTo(flight.id, tags).length > 0;
}
