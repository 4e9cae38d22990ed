/*
 * Checks the path from flight records to a scrolled list: building rows with date headings,
 * grouping them by date, narrowing the flights by the chosen criteria and finding the row to show
 * for the current time. Ids serve as readable labels throughout, so an expected list tells which
 * flights survived and in what order.
 */
import { aFlight } from '@tarvo/testing/flights';
import { createDefaultFlightListFilterState } from './flights/filter/filterState';
import type { TransportListRow } from './listAtoms';
import { buildRows, dateGroupAt, getDateGroupIdentity, getDateGroups } from './listRows';
import { type ListCriteria, narrowItems } from './narrowItems';
import { findFallbackNowIndex, findNowIndex } from './scrollTargets';

const values = (rows: TransportListRow[]) => rows.map((row) => row.value);

test('each date group ends with the disclaimer, and only the fallback list invents ids', () => {
  // `late` stands under 9 May, the day it was first planned for. The flight with an empty id has
  // no row in the normal list, but gets a made-up id in the fallback list.
  const flights = [aFlight('late', { previousDisplayDate: '2031-05-09' }), aFlight(''), aFlight('b')];
  const options = { withYear: false, disclaimer: '!', isVOTAMode: false };
  expect(values(buildRows(flights, options))).toEqual(['9 May', 'late', '!', '10 May', 'b', '!']);
  expect(values(buildRows(flights, { ...options, isVOTAMode: true }))).toContain('Q7101-2031-05-10');
  expect(values(buildRows([aFlight('a')], { withYear: true, isVOTAMode: false }))).toEqual([
    '10 May 2031',
    'a',
  ]);
  expect(buildRows([], options)).toEqual([]);
});

test('a date group takes over once its date row has passed', () => {
  // With every row 10 high, the date rows start at 10 and 40. The first row precedes any date and
  // counts for no group, nor does the disclaimer.
  const rows = (['id', 'date', 'id', 'disclaimer', 'date'] as const).map((type, i) => ({
    type,
    value: `row${i}`,
  }));
  const groups = getDateGroups(rows, () => 10);
  expect(groups).toEqual([
    { date: 'row1', count: 1, startIndex: 1, offsetY: 10 },
    { date: 'row4', count: 0, startIndex: 4, offsetY: 40 },
  ]);
  // The second date row ends at 40 + 10 = 50, so position 49 still belongs to the first group and
  // 50 to the second. Position -5, above everything, falls back to the first group.
  const identities = [-5, 49, 50].map((position) => getDateGroupIdentity(dateGroupAt(groups, position, 10)));
  expect(identities).toEqual(['row1_1', 'row1_1', 'row4_4']);
});

describe('narrowing', () => {
  // The operating code `z4 ` must match the filter's `Z4` despite its case and trailing space.
  const flights = [aFlight('own', { iataOperatingAirline: 'z4 ' }), aFlight('shared', { arrival: true })];
  const byAirline = { ...createDefaultFlightListFilterState(), airlines: ['Z4'] };
  const byAirport = { ...createDefaultFlightListFilterState(), airports: ['XVN', 'XJA'] };
  const operating = { chips: [], filter: createDefaultFlightListFilterState(), isOperatingOnly: true };
  const country = {
    id: 'XN',
    type: 'airport' as const,
    display: '',
    isCountrySuggestion: true,
    countryAirportIatas: ['XVN'],
  };

  test.each<[string, Partial<ListCriteria>, string[]]>([
    ['departures', { selectedTab: 1 }, ['own']],
    ['arrivals', { selectedTab: 2 }, ['shared']],
    [
      'an airline',
      { flights: { ...operating, filter: byAirline, isOperatingOnly: false } },
      ['own', 'shared'],
    ],
    ['an operating airline', { flights: { ...operating, filter: byAirline } }, ['own']],
    ['the switch alone', { flights: operating }, ['own', 'shared']],
    [
      'a country beside another airport, both of which the filter holds',
      { flights: { ...operating, chips: [country], filter: byAirport } },
      ['own', 'shared'],
    ],
    [
      'a flight chip',
      { flights: { ...operating, chips: [{ id: 'shared', type: 'flight', display: '' }] } },
      ['shared'],
    ],
    ['a text', { searchValue: 'none' }, []],
  ])('by %s', (_, criteria, ids) => {
    const kept = narrowItems(
      flights,
      {
        selectedDate: '',
        selectedTab: 0,
        searchValue: '',
        searchKeyMap: {},
        selectedSuggestion: null,
        ...criteria,
      },
      {
        // The matchers are stubs: the option filter lets everything pass, so any flight dropped in
        // the airline cases was dropped by the operator test. The keyword matcher refuses
        // everything, which proves that a text reaches it.
        matchSuggestion: (item, { id }) => item.id === id,
        matchKeyword: () => false,
        matchOptionFilter: () => true,
      },
    );
    expect(kept.map((item) => item.id)).toEqual(ids);
  });
});

describe('the row of now', () => {
  // The first planned time decides. `delayed` now leaves at 11:00 but was planned for 09:59, so at
  // 10:00 it is passed over for `sharp`, and `moved` stays a flight of 10 May at 23:50.
  const flights = [
    aFlight('early', { displayTime: '09:59' }),
    aFlight('delayed', { previousDisplayTime: '09:59', displayTime: '11:00' }),
    aFlight('sharp', { displayTime: '10:00' }),
    aFlight('moved', {
      previousDisplayDate: '2031-05-10',
      previousDisplayTime: '23:50',
      displayDate: '2031-05-11',
    }),
    aFlight('tomorrow', { displayDate: '2031-05-11' }),
  ];
  const rows = buildRows(flights, { withYear: false, isVOTAMode: false });
  const records = Object.fromEntries(flights.map((flight) => [flight.id, flight]));

  // Columns are the current time, the row found for the selected 10 May, and the row found in the
  // fallback list, which carries on into the next day. Once the selected day is over, its date row
  // is the target.
  test.each([
    ['2031-05-10T10:00', 'sharp', 'sharp'],
    ['2031-05-10T10:01', undefined, 'moved'],
    ['2031-05-10T23:51', undefined, 'tomorrow'],
    ['2031-05-12T10:00', '10 May', undefined],
  ])('at %s is %s, and in the fallback list %s', (now, normal, fallback) => {
    jest.useFakeTimers({ now: new Date(`${now}+08:00`) });
    expect(rows[findNowIndex(rows, records, '2031-05-10')]?.value).toBe(normal);
    expect(rows[findFallbackNowIndex(rows, records)]?.value).toBe(fallback);
  });
});
