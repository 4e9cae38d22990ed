/*
 * Words a bag's whereabouts for its card, led by the first event of the history that is worth
 * showing. Events without a text of their own fall back to the tracked text. For a bag left
 * behind, the tag's signals decide instead: the battery first, then the location and the age of
 * the last sighting.
 */
import type { LuggoBaggageHistory, LuggoTag, OperatingFlightSegment } from '@tarvo/api/records';
import { MINUTE_MS } from '../../dates/units';
import type { Translate } from '../../language/useSprintfTranslation';
import { isShownEvent } from './baggageStatus';

/** At this level or below, a tag may no longer be heard. */
const EMPTY_BATTERY_LEVEL = 30;
const MINUTES_PER_DAY = 24 * 60;

type TagSignals = Pick<LuggoTag, 'battery' | 'location'>;

interface Bag {
  flight: Pick<OperatingFlightSegment, 'arrival' | 'operatingAirlineFlightNumber'>;
  tag?: TagSignals | null;
  history?: LuggoBaggageHistory;
  landedCity?: string | null;
}

function lastSeenText(t: Translate, place: string, seenAt: number) {
  // A phone whose clock is behind must not count below zero.
  const minutes = Math.max(0, Math.floor((Date.now() - seenAt) / MINUTE_MS));
  // Each unit is rounded down: 59 minutes stay minutes, 90 read as 1 hour, 1439 as 23 hours and
  // 1440 as 1 day.
  if (minutes < 60) return t('baggage_card_status_last_seen_minutes', place, String(minutes));
  if (minutes < MINUTES_PER_DAY)
    return t('baggage_card_status_last_seen_hours', place, String(Math.floor(minutes / 60)));
  return t('baggage_card_status_last_seen_days', place, String(Math.floor(minutes / MINUTES_PER_DAY)));
}

function shortShippedText(t: Translate, { battery, location }: TagSignals) {
  // Null stands for a level that was not reported, so that a real 0 is not mistaken for a missing
  // one.
  const level = battery?.level ?? null;
  if (level === null && !location) return t('baggage_card_status_short_shipped_no_info');
  // A tag with a location but no battery level ends here too.
  if (level === null || level <= EMPTY_BATTERY_LEVEL)
    return t('baggage_card_status_short_shipped_no_battery');

  // A missing time is turned into NaN on purpose, because `Date` would read null as 1970 and the
  // bag would seem unseen for decades. An unreadable time gives NaN as well, and both count as no
  // location.
  const seenAt = new Date(location?.lastUpdatedTimestamp ?? Number.NaN).getTime();
  if (Number.isNaN(seenAt)) return t('baggage_card_status_short_shipped_no_location');
  return lastSeenText(t, location?.name || t('generic_empty_value_placeholder'), seenAt);
}

/** Where a bag is, in one line. An event that says nothing of that leaves the bag merely tracked. */
export function baggageCardStatus(t: Translate, { flight, tag, history, landedCity }: Bag) {
  // The value becomes text before it is tested, so an estimated time of 0 is shown as "0"; only
  // null, undefined and empty text give the placeholder.
  const orBlank = (value?: string | number | null) =>
    String(value ?? '') || t('generic_empty_value_placeholder');
  const tracked = t('baggage_card_status_tracked', orBlank(flight.operatingAirlineFlightNumber));
  // Nothing here sorts the events, so the history has to arrive with the one to show in front.
  const event = history?.events.find(isShownEvent);

  switch (event?.eventType) {
    case 'ARRIVAL_TAG_LANDED':
    case 'DEPARTURE_TAG_LANDED':
      return t('baggage_card_status_landed', orBlank(landedCity));
    case 'ARRIVAL_TAG_TRANSPORTING':
      // A departing bag stays merely tracked, whatever belt or time the event holds.
      return flight.arrival
        ? t('baggage_card_status_transporting', orBlank(event.belt), orBlank(event.estimatedTime))
        : tracked;
    case 'ARRIVAL_TAG_BELT':
      return t('baggage_card_status_belt', orBlank(event.belt));
    case 'ARRIVAL_TAG_SHORT_SHIPPED':
    case 'DEPARTURE_TAG_SHORT_SHIPPED':
      // Without a tag there are no signals, which leads to the text for no information.
      return shortShippedText(t, tag ?? {});
    default:
      return tracked;
  }
}
