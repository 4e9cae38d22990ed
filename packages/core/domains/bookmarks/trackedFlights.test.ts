/*
 * Checks how bookmarks and tags merge into one list in time order, and which flight the feed is
 * told of. Both tests share an arrival at 15:00 and a departure at 09:00.
 */
import type { LuggoFlightLinkStatus, LuggoTag } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import { buildFeedExtension, buildTrackedFlights } from './trackedFlights';

const idMap = {
  in: aFlight('in', { arrival: true, displayTime: '15:00' }),
  out: aFlight('out', { displayTime: '09:00' }),
};
/**
 * Later flight first, to show the sorting. The unknown id has no flight and must yield no item.
 */
const bookmarks = [{ id: 'in' }, { id: 'unknown' }, { id: 'out' }];
const tag = (id: string, flightIdentifier: string, linkStatus: LuggoFlightLinkStatus): LuggoTag => ({
  id,
  name: id,
  style: 'RFID',
  linkedFlight: { flightIdentifier, linkStatus, viaAirport: 'QVX' },
});

test('tags stand before an arrival and after a departure, and only a confirmed link marks the bookmark', () => {
  // The pending t1 gets an item but leaves its bookmark unmarked; t3, on its way out, gets none.
  const tags = [
    tag('t1', 'out', 'ASSOCIATION_PENDING'),
    tag('t2', 'in', 'ASSOCIATION_SUCCESS'),
    tag('t3', 'in', 'DISSOCIATION_PENDING'),
  ];
  const list = buildTrackedFlights(bookmarks, tags, idMap);
  expect(list.map(({ flight, tagId, isLinked }) => [flight.id, tagId, isLinked])).toEqual([
    ['out', null, false],
    ['out', 't1', false],
    ['in', 't2', false],
    ['in', null, true],
  ]);
});

test('the feed describes the given flight, else the earliest, and nothing while none is tracked', () => {
  const list = buildTrackedFlights(bookmarks, [], idMap);
  expect(buildFeedExtension(null, list)).toMatchObject({ departureTime: '2031-05-10', arrivalTime: null });
  expect(buildFeedExtension(idMap.in, list)?.direction).toBe('Arrive in Velmora');
  // An empty list wins over a given flight.
  expect(buildFeedExtension(idMap.in, [])).toBeNull();
});
