/*
 * Builds a flight link and a baggage history for a sample tag from the timetable. Flights are
 * looked up relative to the clock, so the journeys keep their distance from the present whenever
 * the function is called. If either flight is not found, both journeys are dropped and the history
 * is empty.
 */
import type { LuggoBaggageHistory, LuggoBaggageHistoryEvent, LuggoLinkedFlight } from '@tarvo/api/records';
import { DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { HOME_AIRPORT } from '../flights/airports';
import { flightsBetween } from '../flights/timetable';

/**
 * Looks through a window of six hours, a quarter of a day, and gives undefined when it holds no
 * arrival that is still going ahead.
 */
const firstArrivalAfter = (time: number) =>
  flightsBetween(time, time + DAY_MS / 4).find(
    ({ arrival, statusLabel }) => arrival && statusLabel !== 'flight_status_canceled',
  );

/**
 * Listed newest first, the order that addEvent keeps. Minutes count from the landing, so -600 puts
 * the linking ten hours before it and 41 the last bag 41 minutes after.
 */
function deliveryEvents(landedAt: number): LuggoBaggageHistoryEvent[] {
  const after = (minutes: number) => ({ recordTimestamp: landedAt + minutes * MINUTE_MS });
  return [
    { eventType: 'TAG_UNLINKED', ...after(180) },
    { eventType: 'ARRIVAL_TAG_LAST_LUGGAGE', ...after(41) },
    { eventType: 'ARRIVAL_TAG_BELT', belt: '7', ...after(22) },
    { eventType: 'ARRIVAL_TAG_TRANSPORTING', belt: '7', estimatedTime: 8, ...after(14) },
    { eventType: 'ARRIVAL_TAG_LANDED', ...after(0) },
    { eventType: 'TAG_LINKED', ...after(-600) },
  ];
}

/** A link to an arrival tomorrow, and a bag that was delivered three days ago. */
export function sampleJourneys(tagId: string): { link?: LuggoLinkedFlight; history: LuggoBaggageHistory[] } {
  const next = firstArrivalAfter(now() + DAY_MS);
  const past = firstArrivalAfter(now() - 3 * DAY_MS);
  if (!next || !past) return { history: [] };

  const on = (flightIdentifier: string) => ({ flightIdentifier, viaAirport: HOME_AIRPORT });
  // The timetable's timestamp is multiplied by 1000 because events are dated in milliseconds, like
  // the clock. The upcoming flight appears in both link and history, so later events join its
  // existing record.
  return {
    link: { ...on(next.id), linkStatus: 'ASSOCIATION_SUCCESS' },
    history: [
      { tagId, ...on(next.id), events: [{ eventType: 'TAG_LINKED', recordTimestamp: now() - DAY_MS / 12 }] },
      { tagId, ...on(past.id), events: deliveryEvents(past.scheduledTimestamp * 1000) },
    ],
  };
}
