/*
 * Computes coach and ferry runs from two small route tables instead of storing them. `runsOf` lays
 * out one route's day, `coachesOn` and `ferriesOn` add what belongs to each kind, and
 * `timetableOf` wraps them with lookups by time and by id. The same date gives the same runs and
 * ids each time, which is what lets `find` rebuild a run from its id alone. A route's position in
 * its table shifts its times and sets ferry numbers, so reordering rows changes both.
 */
import type { OperatingCoach, OperatingFerry } from '@tarvo/api/records';
import { range, sortBy } from 'es-toolkit';
import { airportMoment, atAirport, DAY_MS, datesBetween, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { HOME_AIRPORT } from '../flights/airports';
import { DAYS_AHEAD } from '../flights/timetable';
import type { CITIES, COACH_AGENTS, FERRY_AGENTS, GATEWAYS, PORTS, STATIONS } from './places';

type Station = keyof typeof STATIONS;
type CoachRoute = [
  code: string,
  agent: keyof typeof COACH_AGENTS,
  city: keyof typeof CITIES,
  gateway: keyof typeof GATEWAYS,
  district: Station,
  stops: Station[],
  minutes: number,
  everyMinutes: number,
];

const COACH_ROUTES: CoachRoute[] = [
  ['K5', 'HBL', 'YUNHAI', 'HERON_BRIDGE', 'CLOCK_TOWER', ['BRIDGE_PLAZA', 'SILK_MARKET'], 110, 90],
  ['K50', 'HBL', 'YUNHAI', 'REED_BAY', 'NORTH_STATION', ['EXPO_CENTRE'], 135, 120],
  ['M2', 'JDE', 'MINGWAN', 'HERON_BRIDGE', 'OLD_WHARF', [], 70, 75],
  ['L8', 'SWL', 'LANZHU', 'REED_BAY', 'LOTUS_PARK', ['EXPO_CENTRE', 'UNIVERSITY'], 180, 150],
  ['J3', 'JDE', 'JINPO', 'REED_BAY', 'UNIVERSITY', ['SILK_MARKET'], 150, 180],
  ['S1', 'SWL', 'SHUTTLE_ROUTES', 'HERON_BRIDGE', 'BRIDGE_PLAZA', [], 25, 60],
];

/**
 * The other end of each route is the home airport.
 */
const FERRY_ROUTES: [port: keyof typeof PORTS, agent: keyof typeof FERRY_AGENTS, everyMinutes: number][] = [
  ['YHS', '3P', 105],
  ['LZH', '3P', 180],
  ['JPL', '8T', 210],
  ['MWO', '8T', 135],
];

const FIRST_MINUTE = 7 * 60;
const LAST_MINUTE = 23 * 60;
const PAST_DAYS = 7;

/** A day's runs of one route, in both directions. Each route starts a little after the one before. */
function runsOf(date: string, routeCode: string, position: number, everyMinutes: number) {
  // Departures come first, then arrivals 35 minutes behind them. K50 is at position 1, so it
  // departs at 07:10, 09:10 and so on, and arrives at 07:45, 09:45 and so on. `range` leaves out
  // its end, so no run is at 23:00 or later.
  return [false, true].flatMap((arrival) =>
    range(FIRST_MINUTE + position * 10 + (arrival ? 35 : 0), LAST_MINUTE, everyMinutes).map((minute) => {
      const moment = airportMoment(date) + minute * MINUTE_MS;
      const displayTime = atAirport(moment).time;
      // Gives ids such as "K5-2031-05-10-0700-D". `find` reads the date back out of them, so it
      // must stay in this form.
      const id = `${routeCode}-${date}-${displayTime.replace(':', '')}-${arrival ? 'A' : 'D'}`;
      // The timestamp is in seconds, whereas the clock helpers work in milliseconds. `between`
      // multiplies by 1000 for that reason.
      return { id, arrival, displayDate: date, displayTime, scheduledTimestamp: moment / 1000 };
    }),
  );
}

interface Timed {
  id: string;
  scheduledTimestamp: number;
}

const coachesOn = (date: string): (OperatingCoach & Timed)[] =>
  COACH_ROUTES.flatMap(([routeCode, agent, city, gateway, district, stops, minutes, every], position) =>
    runsOf(date, routeCode, position, every).map((run) => {
      // `reverse` below works in place, so each run needs this new array. Reversing `stops` itself
      // would spoil the route table for later calls.
      const outbound = ['VELMORA_INTERNATIONAL_AIRPORT', ...stops];
      return {
        ...run,
        routeCode,
        operatingAgent: agent,
        departureCity: run.arrival ? city : 'VELMORA',
        arrivalCity: run.arrival ? 'VELMORA' : city,
        stations: { district, stops: run.arrival ? outbound.reverse() : outbound },
        borderControlPort: gateway,
        durationMinutes: minutes,
      };
    }),
  );

const ferriesOn = (date: string): (OperatingFerry & Timed)[] =>
  FERRY_ROUTES.flatMap(([port, agent, every], position) =>
    runsOf(date, port, position, every).map((run, index) => {
      // The index runs on from departures into arrivals, so numbers don't repeat within a route's
      // day. The first YHS run gets 101, hence "3P101", and as every third run is shared, also
      // "ZQ9101".
      const digits = (position + 1) * 100 + index + 1;
      return {
        ...run,
        operatingAgent: agent,
        operatingAgentFerryNumber: `${agent}${digits}`,
        codeShareFerries:
          index % 3 === 0 ? [{ codeShareAgent: 'ZQ', codeShareFerryNumber: `ZQ9${digits}` }] : [],
        departurePort: run.arrival ? port : HOME_AIRPORT,
        arrivalPort: run.arrival ? HOME_AIRPORT : port,
      };
    }),
  );

function timetableOf<Run extends Timed>(runsOn: (date: string) => Run[]) {
  return {
    between({ from, to }: { from: number; to: number }) {
      // Limits how many days are generated, however wide the requested range is. The limits work
      // on whole dates, and the filter below then applies the exact `from` and `to`, both
      // inclusive.
      const first = atAirport(Math.max(from, now() - PAST_DAYS * DAY_MS)).date;
      const last = atAirport(Math.min(to, now() + DAYS_AHEAD * DAY_MS)).date;
      const runs = datesBetween(first, last)
        .flatMap(runsOn)
        .filter(
          ({ scheduledTimestamp }) => scheduledTimestamp * 1000 >= from && scheduledTimestamp * 1000 <= to,
        );
      // The runs arrive grouped by date, route and direction, so they need sorting before anyone
      // takes the first few.
      return sortBy(runs, [(run) => run.scheduledTimestamp]);
    },
    find(id: string) {
      // An id without a date leaves an empty string, which parses to NaN and so finds nothing, as
      // does an impossible date. Unlike `between`, this isn't limited to the days around now.
      const [date = ''] = /\d{4}-\d\d-\d\d/.exec(id) ?? [];
      return Date.parse(date) ? runsOn(date).find((run) => run.id === id) : undefined;
    },
  };
}

export const coaches = timetableOf(coachesOn);
export const ferries = timetableOf(ferriesOn);
