/*
 * Collects the facts about the user that accompany messages to the bot, as key and value pairs
 * whose values are all strings: the profile id, the bookmarked flights as JSON, and whether there
 * are tags.
 */
import { inHomeZone } from '../../../dates/zones';
import type { TrackedFlightItem } from '../../bookmarks/trackedFlights';
import { useFlightBookmarks } from '../../bookmarks/useFlightBookmarks';
import { useLuggoGetTagsQuery } from '../../tags/useLuggoGetTagsQuery';
import type { InjectParam } from '../protocol/clientMessage';

export function getAppFlightIdsParam(items?: Pick<TrackedFlightItem, 'flight'>[] | null) {
  // A flight without a number, a date or a readable time is left out. A missing display time
  // counts as '00:00', and no flights at all give '[]'.
  const flights = (items ?? []).flatMap(({ flight }) => {
    const id = flight.operatingAirlineFlightNumber;
    const date = flight.displayDate || flight.scheduledDate;
    const timestamp = inHomeZone(`${date} ${flight.displayTime || '00:00'}`).valueOf();
    return id && date && !Number.isNaN(timestamp) ? [{ id, timestamp }] : [];
  });
  // Earliest first. Sorting in place is harmless to the caller's list, since `flatMap` made a new
  // array.
  return JSON.stringify(flights.sort((a, b) => a.timestamp - b.timestamp));
}

/** What the bot is told about the user with every message. */
export function useInjectParams(profileId = ''): InjectParam[] {
  const { bookmarkedFlightList } = useFlightBookmarks({ autoRefetchOnFocus: false });
  const [tagList] = useLuggoGetTagsQuery();
  return [
    { key: 'app_user_id', value: profileId },
    { key: 'app_flight_ids', value: getAppFlightIdsParam(bookmarkedFlightList) },
    { key: 'app_has_luggo', value: String(Boolean(tagList?.tags?.length)) },
  ];
}
