/*
 * Builds overlay rows from small key maps and compares them as one string, where a section shows
 * its name, a result a dot and a divider a bar. That makes order, limits and dividers visible in a
 * single expectation.
 */
import { range } from 'es-toolkit';
import { buildCoachRows, buildFerryRows, buildFlightRows, type OverlayRow } from './overlayRows';
import type { FlightSuggestion, SearchKeyMap } from './suggestions';

const t = (key: string) => key;
const some = (count: number) =>
  range(count).map((n): FlightSuggestion => ({ id: `${n}`, type: 'airline', display: `${n}` }));
const time: FlightSuggestion = { id: 'time', type: 'time', display: '10:00' };
const SIGNS = { result: '.', divider: '|', empty: 'nothing', recentTitle: '', recentItem: '' };
const outline = (rows: OverlayRow[]) =>
  rows.map((row) => (row.kind === 'sectionTitle' ? row.section : SIGNS[row.kind])).join('');

// Eight airlines alone are all shown, but beside airlines eight airports are cut to six. Hidden
// airlines still count as a filled list, so nine flight numbers are cut to six as well.
test.each<[SearchKeyMap, Record<string, boolean>, string]>([
  [{ airlines: some(8) }, {}, 'airline........'],
  [{ airports: some(8), airlines: some(2) }, {}, 'airport......|airline..'],
  [{ airports: some(1), flightNumbers: some(1) }, {}, 'airport.flight.'],
  [{ airlines: some(3), flightNumbers: some(9) }, { airlines: false }, 'flight......'],
  [{ time, statuses: some(1) }, {}, 'time.|status.'],
  [{ time }, { timeRange: false }, 'nothing'],
])('flight sections, case %#', (map, config, expected) => {
  expect(outline(buildFlightRows(map, { t, config }))).toBe(expected);
});

test('ferry and coach sections show four suggestions, each once', () => {
  // The same two objects serve as cities and stations, so only two rows may appear.
  const places = some(2);
  expect(outline(buildFerryRows({ agents: some(5), time }, { t }))).toBe('company....|time.');
  expect(outline(buildCoachRows({ cities: places, stations: places, time }, { t }))).toBe(
    'destination..|time.',
  );
  expect(outline(buildCoachRows({}, { t }))).toBe('nothing');
});
