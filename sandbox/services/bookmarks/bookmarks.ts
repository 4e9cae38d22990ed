import type { BookmarkType, OperatingFlightSegment } from '@tarvo/api/records';
import { defineState } from '../../frame/state';
import { callerOf } from '../identity/caller';

const lists = defineState(() => new Map<string, Set<string>>());

/** The ids that the member or guest has bookmarked, oldest first. Changing the set changes the bookmarks. */
export function bookmarksOf(headers: Headers, type: BookmarkType) {
  const key = `${callerOf(headers).id}/${type}`;
  const ids = lists().get(key) ?? new Set<string>();
  lists().set(key, ids);
  return ids;
}

/** Every flight that leaves the backend says whether its caller tracks it. */
export function markTracked(headers: Headers) {
  const tracked = bookmarksOf(headers, 'flight');
  return (flight: OperatingFlightSegment) => ({ ...flight, isTracked: tracked.has(flight.id) });
}

export const flightsTrackedBy = (callerId: string) => [...(lists().get(`${callerId}/flight`) ?? [])];

/** The members and guests who track a flight. */
export const trackersOf = (flightId: string) =>
  [...lists()].flatMap(([key, ids]) => (ids.has(flightId) && key.match(/^(.*)\/flight$/)?.[1]) || []);
