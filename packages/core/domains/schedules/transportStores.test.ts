/*
 * Checks three pieces of the schedules code against each other's edge cases: pruning of stored
 * days, grouping of flights under date headings, and ordering of suggestions.
 */
import { aFlight } from '@tarvo/testing/flights';
import { globalStore } from '../../storage/globalStore';
import { flightsAtom } from '../flights/flightAtoms';
import { addDateToList } from './addDateToList';
import { sortByPriority } from './suggestions';
import { clearAllTransportCache } from './transportStores';

test('pruning keeps two past days by the airport’s calendar, and records that no day lists', async () => {
  // Half past midnight at UTC+8 is still 9 May in UTC. Counting back two days from there would
  // keep 7 May, so the test fails if the cut-off ignores the airport's zone.
  jest.useFakeTimers({ now: new Date('2031-05-10T00:30+08:00') });
  globalStore.set(flightsAtom, (store) => ({
    ...store,
    byDate: { '2031-05-07': ['old'], '2031-05-08': ['kept'], junk: [] },
    idMap: { old: aFlight('old'), kept: aFlight('kept'), tracked: aFlight('tracked') },
  }));
  // The key "junk" is no date and is expected to stay, as it never counts as before the cut-off.
  await clearAllTransportCache();
  const { byDate, idMap } = globalStore.get(flightsAtom);
  expect(byDate).toEqual({ '2031-05-08': ['kept'], junk: [] });
  expect(Object.keys(idMap ?? {})).toEqual(['kept', 'tracked']);
});

test('flights are grouped under their first date, and a blank one counts as absent', () => {
  const moved = aFlight('moved', { previousDisplayDate: '2031-05-09' });
  const blank = aFlight('blank', { previousDisplayDate: ' ' });
  const plain = aFlight('plain');
  expect(addDateToList([plain, moved, blank], false)).toEqual(['10 May', plain, blank, '9 May', moved]);
});

test('suggestions are ordered by priority, place of the match and text', () => {
  const ranked = (display: string, priority: number, queryMatchIndex: number) => ({
    display,
    priority,
    queryMatchIndex,
  });
  const items = [ranked('A', 2, 0), ranked('B', 1, 3), ranked('a', 1, 0), ranked('Z', 1, 0)];
  // "Z" and "a" tie on priority and place, and capitals sort before small letters. The count of 3
  // then cuts off "A", whose priority is 2.
  expect(sortByPriority(items, 3).map(({ display }) => display)).toEqual(['Z', 'a', 'B']);
});
