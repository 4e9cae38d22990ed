/*
 * Checks how answers for a time range and synced days are merged into the flight store. A range
 * answer replaces only the span between its first and last flight, while a sync replaces whole
 * days. Ids are single letters, so the order of a day reads as a word.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import { getSingleDayRange } from '../../dates/ranges';
import { globalStore } from '../../storage/globalStore';
import { applyRangeAnswer, applySyncedDays } from './applyFlightAnswers';
import { flightSourceAtom, flightsAtom, flightsVOTAAtom } from './flightAtoms';

const [YESTERDAY, TODAY, TOMORROW] = ['2031-05-09', '2031-05-10', '2031-05-11'] as const;
const at = (id: string, displayTime: string) => aFlight(id, { displayTime });
/**
 * A flight that was due today at the given time and now leaves tomorrow at 00:20.
 */
const moved = (id: string, previousDisplayTime: string) =>
  aFlight(id, {
    previousDisplayDate: TODAY,
    previousDisplayTime,
    displayDate: TOMORROW,
    displayTime: '00:20',
  });
const answer = (date: string, flights: OperatingFlightSegment[], flightSource = 'ASI') =>
  applyRangeAnswer({ flights, flightSource }, getSingleDayRange(date) ?? {});
const store = () => globalStore.get(flightsAtom);

// The starting day for each test is ABCD, stored through the same function that is under test.
beforeEach(() => answer(TODAY, [at('A', '08:00'), at('B', '09:00'), at('C', '10:00'), at('D', '23:30')]));

// The span runs from the earliest to the latest flight of the answer, both ends included. E at
// 09:00 and F at 10:00 push out B and C, which stand exactly on the edges, but not A at 08:00 or D
// at 23:30.
test.each([
  ['a window keeps the rest of the day', [at('B', '09:00'), at('E', '09:30')], 'ABECD'],
  ['a flight at the edge of the span is dropped', [at('E', '09:00'), at('F', '10:00')], 'AEFD'],
  [
    'without a date of its own, a flight has its planned one',
    [aFlight('E', { displayDate: '', displayTime: '09:30' })],
    'ABECD',
  ],
  ['an empty answer changes nothing', [], 'ABCD'],
])('%s', (_, flights, ids) => {
  answer(TODAY, flights);
  expect(store().byDate?.[TODAY]?.join('')).toBe(ids);
});

test('flights moved into tomorrow’s answer are listed under both days, and push none of today’s out', () => {
  answer(TOMORROW, [moved('M', '23:10'), moved('N', '23:50')]);
  // Under today they are sorted by their earlier times: M at 23:10 goes before D at 23:30, and N
  // at 23:50 after it. D stays, although it lies between them, because the answer was for
  // tomorrow.
  expect(store().byDate).toEqual({ [TODAY]: [...'ABCMDN'], [TOMORROW]: [...'MN'] });
});

test('a flight without an id gets one', () => {
  answer(TODAY, [aFlight('')]);
  const id = `Q7101-${TODAY}`;
  expect(store()).toMatchObject({ idMap: { [id]: { id } } });
});

test('the fallback source leaves the store alone, and a sync keeps all its days in sight', () => {
  const before = store();
  answer(TODAY, [at('V', '12:00')], 'VOTA');
  const flights = { [YESTERDAY]: 'U', [TODAY]: 'V', [TOMORROW]: 'W' };
  applySyncedDays(
    Object.entries(flights).map(([date, id]) => ({
      date,
      flightSource: 'VOTA',
      flights: [aFlight(id, { displayDate: date, displayTime: '12:45' })],
    })),
  );
  // The same object, not just an equal one, so readers of this atom are not told of a change.
  expect(store()).toBe(before);
  expect(globalStore.get(flightSourceAtom)).toBe('VOTA');
  const shown = globalStore.get(flightsVOTAAtom).flights;
  // V now has the 12:45 of the sync instead of the 12:00 of the earlier answer, and the days
  // around it are listed too.
  expect(shown.map(({ id, displayTime }) => id + displayTime)).toEqual(['U12:45', 'V12:45', 'W12:45']);
});

test('a sync replaces its days, and lists a moved flight under its first day too', () => {
  applySyncedDays([
    { date: TODAY, flights: [at('B', '09:00')] },
    { date: TOMORROW, flights: [moved('M', '23:50')] },
  ]);
  // A, C and D are gone, since a synced day is taken as complete. M joins today by its earlier
  // time, 23:50, though only tomorrow's list contained it.
  expect(store().byDate).toEqual({ [TODAY]: ['B', 'M'], [TOMORROW]: ['M'] });
});
