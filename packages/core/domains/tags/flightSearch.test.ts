import type { Airport, OperatingFlightSegment } from '@tarvo/api/records';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { aFlight } from '@tarvo/testing/flights';
import { findNearestFlightIndex, linkableRowsOf, searchRows } from './flightSearch';
import { parseFlightList } from './flightSearchRows';
import { getLuggoSupportForFlight, LuggoSupportForFlight } from './flightSupport';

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
    aFlight('retimed', {
      displayDate: '2031-05-11',
      previousDisplayDate: '2031-05-10',
      previousDisplayTime: '23:59',
    }),
    aFlight('tomorrow', { displayDate: '2031-05-11', displayTime: '00:00' }),
    aFlight('unsupported', { arrivalAirport: 'NON' }),
  );
  expect(linkableRowsOf(rows, '2031-05-10', AIRPORTS)).toMatchObject([
    { flightId: 'early', scheduledTimestamp: Date.parse('2031-05-09T16:00Z') },
    { flightId: 'retimed', scheduledDisplayTime: '23:59' },
  ]);
});

test.each([
  [' zq77 ', 1],
  ['st. x', 1],
  ['xvn field', 1],
  ['s..', 0],
])('searching "%s" finds %i', (text, count) => {
  const codeShareFlights = [{ codeShareFlightNumber: 'ZQ777', iataCodeShareAirline: 'ZQ' }];
  expect(searchRows(rowsOf(aFlight('a', { codeShareFlights })), text)).toHaveLength(count);
});

test.each([
  [[], false],
  [['XVN'], false],
  [['', 'PRO'], false],
  [['PRO', 'XVN'], true],
])('a flight with the ports %j has a stop: %s', (codes, hasTransitFlight) => {
  expect(rowsOf(aFlight('a', { ports: portsOf(...codes) }))).toMatchObject([{ hasTransitFlight }]);
});

test('the nearest flight may have left already, and is never one without a time', () => {
  const offsets = [Number.NaN, -9e6, -1e6, 2e6];
  expect(findNearestFlightIndex(offsets.map((offset) => ({ scheduledTimestamp: Date.now() + offset })))).toBe(
    2,
  );
});
