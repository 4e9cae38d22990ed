/*
 * Checks how flights become search rows and how these are filtered by day, text, tag support and
 * nearness in time. Most cases build flights with `aFlight`, override only the fields that matter,
 * and pass them through `parseFlightList` with the small airport table below, so the row building
 * is tested along with the filters.
 */
import type { Airport, OperatingFlightSegment } from '@tarvo/api/records';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { aFlight } from '@tarvo/testing/flights';
import { findNearestFlightIndex, linkableRowsOf, searchRows } from './flightSearch';
import { parseFlightList } from './flightSearchRows';
import { getLuggoSupportForFlight, LuggoSupportForFlight } from './flightSupport';

// A zone far from the airport's: a time that was read in the phone's zone would land on another
// instant, and often on another day.
withDeviceZone('America/Los_Angeles');

const airport = (iata: string, luggoLinkSupported: boolean, luggoProLinkSupported: boolean): Airport => ({
  iata,
  name: `${iata} Field`,
  city: `St. ${iata}`,
  luggoLinkSupported,
  luggoProLinkSupported,
});
const AIRPORTS = [
  airport('QVX', true, true),
  airport('XVN', true, true),
  airport('BAS', true, false),
  airport('PRO', false, true),
  airport('NON', false, false),
];
const portsOf = (...codes: string[]) =>
  codes.map((viaAirport, index) => ({ viaAirport, viaSequencePosition: index + 1 }));
const rowsOf = (...flights: OperatingFlightSegment[]) => parseFlightList(flights, [], AIRPORTS);

// An arrival has full support even from an airport that reads nothing. In the second case BAS
// reads basic tags and PRO reads Pro tags, so together they make All. ZZZ is not in the table and
// counts as reading nothing.
test.each([
  [{ arrival: true, departureAirport: 'NON' }, LuggoSupportForFlight.All],
  [{ arrivalAirport: 'PRO', ports: portsOf('BAS') }, LuggoSupportForFlight.All],
  [{ arrivalAirport: 'PRO' }, LuggoSupportForFlight.ProOnly],
  [{ arrivalAirport: 'BAS', ports: portsOf('QVX') }, LuggoSupportForFlight.BasicOnly],
  [{ arrivalAirport: 'ZZZ' }, LuggoSupportForFlight.None],
])('the tag support of %j is %s', (fields, support) => {
  expect(getLuggoSupportForFlight(aFlight('a', fields), AIRPORTS)).toBe(support);
});

test("a day and its times are the airport's, wherever the phone is", () => {
  const rows = rowsOf(
    aFlight('early', { displayTime: '00:00' }),
    aFlight('tomorrow', { displayDate: '2031-05-11', displayTime: '00:00' }),
    aFlight('unsupported', { arrivalAirport: 'NON' }),
  );
  // Midnight at the airport on 10 May is 16:00 UTC on 9 May, eight hours earlier. The second
  // flight drops out by its day, the third because NON reads no tag.
  expect(linkableRowsOf(rows, '2031-05-10', AIRPORTS, 'en')).toMatchObject([
    { flightId: 'early', scheduledTimestamp: Date.parse('2031-05-09T16:00Z') },
  ]);
});

test('a flight that is delayed past midnight is offered on both days, and is not mistaken for the next one', () => {
  const rows = rowsOf(
    aFlight('delayed', {
      displayDate: '2031-05-11',
      displayTime: '00:20',
      previousDisplayDate: '2031-05-10',
      previousDisplayTime: '23:50',
    }),
    aFlight('next', { displayDate: '2031-05-11', displayTime: '23:50' }),
    aFlight('other', { displayDate: '2031-05-11', operatingAirlineFlightNumber: 'Q7102' }),
  );
  const timesOn = (day: string) =>
    linkableRowsOf(rows, day, AIRPORTS, 'en').map((row) => row.scheduledDisplayTime);
  // On the 10th only the delayed flight is found, by its ticket day. On the 11th it meets the next
  // flight of the same number, so both show their ticket days, while Q7102 keeps its plain time.
  expect(timesOn('2031-05-10')).toEqual(['23:50']);
  expect(timesOn('2031-05-11')).toEqual(['10 May 23:50', '11 May 23:50', '10:00']);
});

// Names match from the start of a word, so "ield" misses "XVN Field". Text without a letter or
// digit must find nothing, rather than every row.
test.each([
  [' zq77 ', 1],
  ['st. x', 1],
  ['xvn field', 1],
  ['ield', 0],
  ['--', 0],
  ['s..', 0],
])('searching "%s" finds %i', (text, count) => {
  const codeShareFlights = [{ codeShareFlightNumber: 'ZQ777', iataCodeShareAirline: 'ZQ' }];
  expect(searchRows(rowsOf(aFlight('a', { codeShareFlights })), text)).toHaveLength(count);
});

// In the second case QVX is where the flight departs, the blank is dropped and XVN is already the
// destination, which leaves a single stop. PRO adds a second one.
test.each([
  [[], false],
  [['QVX', '', 'XVN'], false],
  [['PRO'], true],
  [['PRO', 'XVN'], true],
])('who leaves by a flight with the ports %j has a choice of stops: %s', (codes, hasTransitFlight) => {
  const ports = portsOf(...codes);
  const rows = rowsOf(aFlight('a', { ports }), aFlight('b', { ports, arrival: true }));
  expect(rows).toMatchObject([{ hasTransitFlight }, { hasTransitFlight: false }]);
});

test('the nearest flight may have left already, and is never one without a time', () => {
  // A distance of NaN is never smaller than another, so the first entry cannot win. A flight that
  // left 1,000 seconds ago is nearer than one that leaves in 2,000, hence index 2.
  const offsets = [Number.NaN, -9e6, -1e6, 2e6];
  expect(findNearestFlightIndex(offsets.map((offset) => ({ scheduledTimestamp: Date.now() + offset })))).toBe(
    2,
  );
});
