import type { BookmarkItem, LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import { device } from '@tarvo/platform/device';
import { partition, sortBy } from 'es-toolkit';
import { getRequestHeaderAppVersion, getRequestHeaderPlatform } from '../../http/requestHeaders';
import type { FlightsById, StoredFlight } from '../flights/flightStore';
import { isLuggoFlightLinked } from '../tags/linkStatus';

/** A flight that is both bookmarked and linked to a tag has one item of each kind. */
export interface TrackedFlightItem {
  flight: StoredFlight;
  /** Null for a bookmark. */
  tagId: string | null;
  /** For a bookmark: a tag is confirmed to be linked to the flight too. */
  isLinked: boolean;
}

/** In time order. At one time, an arrival's tag comes before its bookmark and a departure's after it. */
export function buildTrackedFlights(bookmarks: BookmarkItem[], tags: LuggoTag[], idMap: FlightsById) {
  const ofTags = tags.flatMap(({ id, linkedFlight }): TrackedFlightItem[] => {
    const flight = linkedFlight && idMap[linkedFlight.flightIdentifier];
    return flight && isLuggoFlightLinked(linkedFlight.linkStatus)
      ? [{ flight, tagId: id, isLinked: false }]
      : [];
  });
  const ofBookmarks = bookmarks.flatMap(({ id }): TrackedFlightItem[] => {
    const flight = idMap[id];
    const isLinked = tags.some(
      ({ linkedFlight }) =>
        linkedFlight?.flightIdentifier === id && linkedFlight.linkStatus === 'ASSOCIATION_SUCCESS',
    );
    return flight ? [{ flight, tagId: null, isLinked }] : [];
  });
  const [arrivals, departures] = partition(ofTags, ({ flight }) => flight.arrival);
  return sortBy(
    [...arrivals, ...ofBookmarks, ...departures],
    [({ flight }) => `${flight.displayDate} ${flight.displayTime}`],
  );
}

const describeForFeed = (flight: OperatingFlightSegment) => ({
  flightNo: flight.operatingAirlineFlightNumber,
  departure: flight.departureAirport,
  destination: flight.arrivalAirport,
  airlineCompany: flight.iataOperatingAirline,
  direction: flight.arrival ? 'Arrive in Velmora' : 'Departure from Velmora',
  departureTime: flight.arrival ? null : flight.scheduledDate,
  arrivalTime: flight.arrival ? flight.scheduledDate : null,
  gate: flight.gate,
  baggageBelt: flight.baggageBelt,
  userPortraitInfo: {
    platform: getRequestHeaderPlatform(),
    appVersion: getRequestHeaderAppVersion(),
    osVersion: device.osVersion(),
  },
});

/** The tracked flight that a request for recommendations carries. */
export type FeedExtension = ReturnType<typeof describeForFeed>;

/** Describes the given flight, else the earliest one. Nothing at all while no flight is tracked. */
export function buildFeedExtension(
  flight: OperatingFlightSegment | null | undefined,
  list: TrackedFlightItem[] | null,
): FeedExtension | null {
  const [earliest] = sortBy(list ?? [], [(item) => item.flight.scheduledDate]);
  return earliest ? describeForFeed(flight ?? earliest.flight) : null;
}
