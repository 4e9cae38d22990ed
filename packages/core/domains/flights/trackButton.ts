/*
 * Decides the state of a flight's track button from its tracking mark and its status label.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';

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
  // This comes first, so that a tracked flight stays Bookmarked even after it has landed.
  if (isTracked) return TrackButtonStatus.Bookmarked;
  // Labels match in any letter case, and a flight without one counts as trackable.
  return UNBOOKMARKABLE_STATUSES.includes(statusLabel?.toLowerCase() ?? '')
    ? TrackButtonStatus.Disabled
    : TrackButtonStatus.UnBookmarked;
}
