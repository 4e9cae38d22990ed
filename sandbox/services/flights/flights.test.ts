/*
 * Tests the timetable both directly and through the flight list of the API. Each test starts with
 * the clock at noon on the same day, because the time decides how much of a flight's plan is
 * known. The last test edits a flight through the control route and reads it back.
 */
import type { FlightListResponse } from '@tarvo/api/records';
import { sandbox } from '@tarvo/testing/sandbox';
import { airportMoment } from '../../frame/airportClock';
import { setClock } from '../../frame/clock';
import { findFlight, flightsOn, numbersOf } from './timetable';

const DATE = '2031-05-10';
const NOON = airportMoment(DATE, '12:00');
/**
 * The API takes seconds, while `airportMoment` gives milliseconds.
 */
const DAY = `scheduledTimestamp=${airportMoment(DATE) / 1000}..${airportMoment(DATE, '23:59') / 1000}`;

async function list(query: string): Promise<FlightListResponse> {
  return (await (await sandbox.call(`api/flight/operating-flight-segments?lang=en&${query}`)).json()).data;
}

beforeEach(() => setClock(NOON));

test('a day holds every kind of flight, and no number twice', () => {
  const flights = flightsOn(DATE);
  const numbers = flights.flatMap(numbersOf);
  expect(new Set(numbers).size).toBe(numbers.length);
  expect(flights.map((flight) => flight.statusLabel?.replace('flight_status_', ''))).toEqual(
    expect.arrayContaining(['departed', 'boarding', 'canceled', 'estimated_at', 'diverted_to', undefined]),
  );
  // The 23:50 departure is always 30 minutes late, so it shows 00:20 on the next day.
  expect(flights.some((flight) => flight.displayDate > DATE)).toBe(true);
  expect(flights.some((flight) => flight.ports.length > 1)).toBe(true);
  expect(flights.some((flight) => flight.previousGate)).toBe(true);
});

test('a window is an unbroken stretch of the day that splits no minute', async () => {
  const { flights: day = [] } = await list(DAY);
  const { flights: window = [] } = await list(`${DAY}&anchor=${NOON / 1000}&before=50&after=50`);
  const times = window.map(({ scheduledTimestamp = 0 }) => scheduledTimestamp);
  // Takes from the full day whatever lies between the window's first and last times. Equal ids
  // then prove that the window has no gap and includes all flights of its edge minutes.
  const spanned = day.filter(
    ({ scheduledTimestamp: time = 0 }) => time >= Math.min(...times) && time <= Math.max(...times),
  );
  expect(window.map(({ id }) => id)).toEqual(spanned.map(({ id }) => id));
  expect(window.length).toBeGreaterThanOrEqual(100);
  // Flights that share an edge minute may push the window past 100.
  expect(window.length).toBeLessThan(120);
});

test('a change keeps the gate and time that it replaces', async () => {
  // Times are zero-padded, so they compare correctly as strings.
  const id = flightsOn(DATE).find((flight) => flight.gate && flight.displayTime > '15:00')?.id ?? '';
  // The first change makes G5 current, so the second must report G5 as previous, not the planned
  // gate.
  await sandbox.control('flights/change', { id, gate: 'G5' });
  await sandbox.control('flights/change', { id, gate: 'G23', displayTime: '23:05' });
  expect(findFlight(id)).toMatchObject({
    gate: 'G23',
    previousGate: 'G5',
    displayTime: '23:05',
    previousDisplayDate: DATE,
  });
});
