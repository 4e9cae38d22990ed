/*
 * Pins the pure rules that decide what a tag shows and may do: battery buckets, link state, model
 * support and the title for a bag's history. The inputs are plain literals, so neither rendering
 * nor a server takes part.
 */
import type { LuggoBaggageHistoryEventType } from '@tarvo/api/records';
import { mapLuggoBaggageHistoryEventTypeToBaggageHistoryTitleKey } from './baggageStatus';
import { BatteryLevelStatus, getBatteryLevelStatus } from './batteryLevel';
import {
  isAnyLuggoFlightLinkStatusPending,
  isFlightStatusLuggoLinkCompatible,
  isLuggoFlightLinked,
} from './linkStatus';
import { isLuggoLinkSupported } from './tagModel';

const { Good, Medium, Low, None } = BatteryLevelStatus;

test('battery levels fall into their buckets', () => {
  // The values sit on the edges: 70 is still Good and 69 is not, 41 is still Medium and 40 is not.
  // A negative or null reading is None, not Low.
  expect([70, 69, 41, 40, 0, -1, null].map(getBatteryLevelStatus)).toEqual([
    Good,
    Medium,
    Medium,
    Low,
    Low,
    None,
    None,
  ]);
});

// A link that was merely sent already counts as linked, and a failed unlinking leaves the bag
// linked.
test.each([
  ['ASSOCIATION_SENT', true, true],
  ['ASSOCIATION_SUCCESS', true, false],
  ['ASSOCIATION_FAILED', false, false],
  ['DISSOCIATION_PENDING', false, true],
  ['DISSOCIATION_FAILED', true, false],
] as const)('%s is linked: %s, pending: %s', (linkStatus, isLinked, isPending) => {
  const tag = { id: '1', name: 'Red', style: 'RFID' };
  const linkedFlight = { flightIdentifier: 'f', viaAirport: 'QVX', linkStatus };
  expect(isLuggoFlightLinked(linkStatus)).toBe(isLinked);
  // The first tag has no flight at all, so one pending tag must suffice and a missing link must
  // not count.
  expect(isAnyLuggoFlightLinkStatusPending([tag, { ...tag, linkedFlight }])).toBe(isPending);
});

test('a tag can be linked where its model is supported, until the flight has left, landed or been cancelled', () => {
  // The unknown model follows the basic flag, which is true here; only the Pro style meets the
  // false one.
  const styles = ['RFID', 'A_NEW_MODEL', 'LGP_LEISURE_TAG'];
  expect(styles.map((style) => isLuggoLinkSupported({ style }, true, false))).toEqual([true, true, false]);
  const labels = [null, 'flight_status_boarding', 'flight_status_landed_at', 'flight_status_canceled'];
  expect(labels.map(isFlightStatusLuggoLinkCompatible)).toEqual([true, true, false, false]);
});

test.each<[string, LuggoBaggageHistoryEventType[], string | null]>([
  ['ASSOCIATION_FAILED', ['ARRIVAL_TAG_BELT'], null],
  ['ASSOCIATION_SENT', ['ARRIVAL_TAG_BELT'], 'baggage_history_event_linked_title_bold'],
  [
    'ASSOCIATION_SUCCESS',
    ['TAG_STATUS_LOW_BATTERY', 'ARRIVAL_TAG_HALL', 'TAG_LINKED'],
    'baggage_history_event_hall_title_bold',
  ],
  ['ASSOCIATION_SUCCESS', [], 'luggo_baggage_arrival_status_history_item_baggage_linked'],
])('the status of %s with %j is %s', (linkStatus, types, key) => {
  // Equal timestamps leave the order of the list to decide: the hall event wins over the later
  // entry TAG_LINKED, and the low battery before it is passed over.
  const history = {
    flightIdentifier: 'f',
    events: types.map((eventType) => ({ eventType, recordTimestamp: 0 })),
  };
  expect(mapLuggoBaggageHistoryEventTypeToBaggageHistoryTitleKey(history, linkStatus)).toBe(key);
});
