import type { OperatingFlightSegment } from '@tarvo/api/records';
import { memoize } from 'es-toolkit';
import { addDays, atAirport, DAY_MS, datesBetween } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { defineState } from '../../frame/state';
import { type PlannedFlight, planFlight, planRoutes } from './plan';
import { expectedAt, knownAt, type TimedFlight, toRecord } from './record';

const PAST_DAYS = 7;
export const DAYS_AHEAD = 15;

/** What a control has done to a flight. */
export interface FlightChange {
  plan?: Partial<PlannedFlight>;
  record?: Partial<OperatingFlightSegment>;
  isRemoved?: boolean;
}

export const flightSwitches = defineState(() => ({
  source: 'ASI',
  flightsPerDay: 600,
  changes: new Map<string, FlightChange>(),
}));

const plannersByCount = memoize((flightsPerDay: number) => {
  const routes = planRoutes(flightsPerDay);
  return memoize((date: string) => routes.map((route) => planFlight(route, date)));
});

function flightsAsKnown(date: string) {
  const { flightsPerDay, changes } = flightSwitches();
  const time = now();
  return plannersByCount(flightsPerDay)(date)
    .filter(({ id }) => !changes.get(id)?.isRemoved)
    .map((flight) => ({ ...knownAt(flight, time), ...changes.get(flight.id)?.plan }));
}

function recordOf(flight: PlannedFlight): TimedFlight {
  const { source, changes } = flightSwitches();
  return { ...toRecord(flight, now(), source === 'VOTA'), ...changes.get(flight.id)?.record };
}

/** The flights scheduled for a "YYYY-MM-DD" day, as they stand now, in order of their first time. */
export const flightsOn = (date: string) =>
  /^\d{4}-\d\d-\d\d$/.test(date) && Date.parse(date) ? flightsAsKnown(date).map(recordOf) : [];

/** The flights whose first or present time lies between two moments, in order of their first time. */
export function flightsBetween(from: number, to: number) {
  const first = atAirport(Math.max(from, now() - PAST_DAYS * DAY_MS)).date;
  const last = atAirport(Math.min(to, now() + DAYS_AHEAD * DAY_MS)).date;
  const isWithin = (time: number) => time >= from && time <= to;
  return datesBetween(addDays(first, -1), last)
    .flatMap(flightsAsKnown)
    .filter((flight) => isWithin(flight.scheduledAt) || isWithin(expectedAt(flight)))
    .map(recordOf);
}

/** An id reads "ZQ012-20310131-D": number, date and direction. */
export function findFlight(id: string) {
  const [, year, month, day] = /-(\d{4})(\d\d)(\d\d)-/.exec(id) ?? [];
  const date = `${year}-${month}-${day}`;
  const flight = Date.parse(date) ? flightsAsKnown(date).find((candidate) => candidate.id === id) : undefined;
  return flight && recordOf(flight);
}

/** The operating number and every code-share number, in IATA and ICAO form. */
export const numbersOf = (flight: OperatingFlightSegment) =>
  [
    flight.operatingAirlineFlightNumber,
    flight.icaoOperatingAirlineFlightNumber,
    ...flight.codeShareFlights.flatMap((share) => [
      share.codeShareFlightNumber,
      share.icaoCodeShareFlightNumber,
    ]),
  ].flatMap((number) => number ?? []);
