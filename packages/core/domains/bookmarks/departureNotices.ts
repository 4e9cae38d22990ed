import type { NoApmTimeConfig, OperatingFlightSegment } from '@tarvo/api/records';
import { minBy } from 'es-toolkit';
import { parseInHomeZone } from '../../dates/parsing';
import { HOUR_MS, MINUTE_MS } from '../../dates/units';
import { getFlightDisplayTimestamp } from '../flights/flightTimes';
import { UNBOOKMARKABLE_STATUSES } from '../flights/trackButton';
import { normalizeFlightGateId } from '../map/normalizeFlightGateId';

const TIME_OF_DAY = /^([01]\d|2[0-3]):[0-5]\d$/;
const FAR_GATES = { first: 13, last: 22 };

const terminalOf = ({ terminal }: OperatingFlightSegment) => terminal?.toUpperCase().replace(/^T/, '');

/** Whether the people mover rests at that time. Both ends of the window count. */
export function isFlightInNoApmWindow(
  date: string,
  time: string,
  { startHour = '', endHour = '' }: NoApmTimeConfig,
) {
  if (!date || !time || !TIME_OF_DAY.test(startHour) || !TIME_OF_DAY.test(endHour)) return false;
  const departure = parseInHomeZone(`${date} ${time}`, 'YYYY-MM-DD HH:mm');
  if (!departure.isValid()) return false;

  // Times of this form sort as texts.
  const clock = departure.format('HH:mm');
  return startHour <= endHour
    ? clock >= startHour && clock <= endHour
    : clock >= startHour || clock <= endHour;
}

export const leavesWithoutPeopleMover = (flight: OperatingFlightSegment, window: NoApmTimeConfig) =>
  !flight.arrival &&
  terminalOf(flight) === '2' &&
  flight.statusLabel !== 'flight_status_canceled' &&
  isFlightInNoApmWindow(flight.displayDate, flight.displayTime, window);

export const gateIdOf = (gate: string) => normalizeFlightGateId(gate.trim());

const NOBODY_BOARDS = ['flight_status_gate_closed', ...UNBOOKMARKABLE_STATUSES];

function boardsAtFarGate({ arrival, gate, statusLabel }: OperatingFlightSegment) {
  const number = Number.parseInt(gateIdOf(gate ?? ''), 10);
  return (
    !arrival &&
    !NOBODY_BOARDS.includes(statusLabel?.toLowerCase() ?? '') &&
    number >= FAR_GATES.first &&
    number <= FAR_GATES.last
  );
}

/** The earliest departure with a long walk to its gate. Terminal 2 goes first, since its walk is the longer. */
export function findLongWalk(flights: OperatingFlightSegment[]) {
  for (const terminal of ['2', '1'] as const) {
    const candidates = flights.filter((flight) => boardsAtFarGate(flight) && terminalOf(flight) === terminal);
    const gate = minBy(candidates, getFlightDisplayTimestamp)?.gate;
    if (gate) return { terminal, gate };
  }
  return undefined;
}

/** From a day to four hours before a departure, the traveller is still planning the way to the airport. */
export function isTimeToPlanRoute(flight: OperatingFlightSegment, now = Date.now()) {
  const hours = (getFlightDisplayTimestamp(flight) - (now - (now % MINUTE_MS))) / HOUR_MS;
  return !flight.arrival && hours >= 4 && hours <= 24;
}
