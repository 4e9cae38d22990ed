/*
 * Checks how the flight store is split into a head and one key for each day, written and read back
 * a day at a time. beforeEach puts ten flights on ten days through flightsAtom, which leaves the
 * days waiting on fake timers; tests that need them stored run all timers first. A restart is
 * played by a new storage over the same key-value store, so it remembers nothing but the stored
 * text.
 */
import { keyValueStore } from '@tarvo/platform/keyValueStore';
import { aFlight } from '@tarvo/testing/flights';
import { keyBy, range } from 'es-toolkit';
import { globalStore } from '../../storage/globalStore';
import { flightsAtom } from './flightAtoms';
import { createFlightStorage } from './flightStorage';
import type { FlightStore } from './flightStore';
import { withFlightRecords } from './mergeFlights';

const flights = range(10, 20).map((day) => aFlight(`f${day}`, { displayDate: `2031-05-${day}` }));
const empty = globalStore.get(flightsAtom);
const afterRestart = () => createFlightStorage().getItem('flightsAtom', empty);

beforeEach(() => {
  jest.useFakeTimers();
  globalStore.set(flightsAtom, withFlightRecords({ ...empty, byDate: { '2031-05-10': ['f10'] } }, flights));
});

test('many days are written over several tasks, and come back', () => {
  // The first timer writes one day. The head already names all ten, and those without a stored
  // text yield no records.
  jest.advanceTimersToNextTimer();
  expect(Object.keys(afterRestart().idMap ?? {})).toHaveLength(1);
  jest.runAllTimers();
  const { idMap, byDate } = globalStore.get(flightsAtom);
  expect(afterRestart()).toMatchObject({ idMap, byDate });
});

test('a change to one flight writes only its day, and a day without flights is deleted', () => {
  jest.runAllTimers();
  const set = jest.spyOn(keyValueStore, 'set');
  globalStore.set(flightsAtom, ({ idMap, ...store }) => {
    const { f19: _dropped, ...kept } = idMap ?? {};
    return withFlightRecords({ ...store, idMap: kept }, [aFlight('f10', { gate: '23' })]);
  });
  // With a single day waiting, setItem writes it straight after the head, so no timer has to run.
  // The emptied day is removed, not set, and so is missing from these calls.
  expect(set.mock.calls.map(([key]) => key)).toEqual(['flightsAtom', 'flightsAtom/2031-05-10']);
  expect(keyValueStore.get('flightsAtom/2031-05-19')).toBeUndefined();
  expect(afterRestart().idMap?.f10?.gate).toBe('23');
});

test('a start parses only the day it asks for, and a write meanwhile keeps the others', () => {
  jest.runAllTimers();
  const parse = jest.spyOn(JSON, 'parse');
  const storage = createFlightStorage();
  const store = storage.getItem('flightsAtom', empty);
  expect(store.idMap?.f12?.id).toBe('f12');
  expect(parse).toHaveBeenCalledTimes(['the head', '2031-05-12'].length);
  parse.mockRestore();

  storage.setItem('flightsAtom', { ...store, byDate: {} });
  storage.setItem('flightsAtom', withFlightRecords(store, [aFlight('f20', { displayDate: '2031-05-20' })]));
  expect(Object.keys(afterRestart().idMap ?? {})).toHaveLength(flights.length + 1);
});

test('whoever waits for all days has them parsed one in each task', async () => {
  jest.runAllTimers();
  const storage = createFlightStorage();
  // getItem comes first because loading puts the real whenRead in place; before that it resolves
  // at once. The spy starts after the head is parsed, so it counts days only.
  const { idMap } = storage.getItem('flightsAtom', empty);
  const parse = jest.spyOn(JSON, 'parse');
  const waiting = storage.whenRead();
  for (let count = 0; count < flights.length; count++) {
    expect(parse).toHaveBeenCalledTimes(count);
    jest.advanceTimersToNextTimer();
  }
  await waiting;
  parse.mockClear();
  expect(Object.keys(idMap ?? {})).toHaveLength(flights.length);
  expect(parse).not.toHaveBeenCalled();
});

test('a flight that another day names too is read from its own, and stays as it was read', () => {
  jest.runAllTimers();
  const copy = { 'Q7101-10:00': flights[5] };
  keyValueStore.set('flightsAtom/2031-05-10', JSON.stringify(copy));
  keyValueStore.set('flightsAtom/2031-05-19', JSON.stringify({ f15: aFlight('f15', { gate: 'old' }) }));
  const { idMap } = afterRestart();
  const flight = idMap?.f15;
  expect(flight).toMatchObject({ id: 'f15', displayDate: '2031-05-15' });
  // Copying the map reads the remaining days. The flight must stay the same object, since changes
  // are found by identity and a new one would get its day written again.
  expect({ ...idMap }.f15).toBe(flight);
});

test.each([
  ['the lists', (store: FlightStore) => ({ ...store, byDate: {} })],
  ['one flight', (store: FlightStore) => withFlightRecords(store, [aFlight('f10', { gate: '23' })])],
])('records that an older version kept in one piece outlast a change to %s', (_, change) => {
  const { codeShareFlights, ...gap } = aFlight('f10');
  const idMap = { ...keyBy(flights, ({ id }) => id), f10: gap };
  keyValueStore.set('flightsAtom', JSON.stringify({ ...empty, idMap }));
  const storage = createFlightStorage();
  const store = storage.getItem('flightsAtom', empty);
  expect(store.idMap?.f10?.codeShareFlights).toEqual(codeShareFlights);

  // The new head no longer holds the records. So even a change that keeps idMap has to queue every
  // day, which setItem does when recordDays is missing.
  storage.setItem('flightsAtom', change(store));
  jest.runAllTimers();
  expect(Object.keys(afterRestart().idMap ?? {})).toHaveLength(flights.length);
});

test('a corrupt day costs only that day', () => {
  jest.runAllTimers();
  keyValueStore.set('flightsAtom/2031-05-11', '{"f11":');
  expect(Object.keys(afterRestart().idMap ?? {})).toHaveLength(9);
});

test('days still waiting are not written into a cleared storage', () => {
  // The head is read again before a day is written. It is no longer the remembered one, so the
  // waiting days are forgotten.
  keyValueStore.clear();
  jest.runAllTimers();
  expect(keyValueStore.get('flightsAtom/2031-05-19')).toBeUndefined();
});
