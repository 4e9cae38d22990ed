/*
 * Tests a flight against one operational status code of the filter. A code picks a rule from a
 * map, and the rules combine the flight's status code with its delay in minutes, which is either
 * given on the flight or worked out from its previous and current times. The rules may overlap, so
 * a flight can match several codes.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { parseStringToDate } from '../../../../dates/parsing';
import { MINUTE_MS } from '../../../../dates/units';
import {
  FLIGHT_LIST_OPERATIONAL_STATUS,
  FLIGHT_STATUS_CANCELED,
  FLIGHT_STATUS_DELAYED,
  statusCodeOf,
} from './filterItems';

const ON_ITS_WAY = ['flight_status_scheduled', 'flight_status_on_time', 'flight_status_estimated_at'];

const FLIGHT_LIST_OPERATIONAL_ACTIVE_DEPARTURE_STATUS_LABELS = [
  ...ON_ITS_WAY,
  'flight_status_boarding_gate_to_be_assigned',
  'flight_status_departed',
  'flight_status_gate_closed',
  'flight_status_final_call',
  'flight_status_boarding',
  'flight_status_gate_is_open',
];

const FLIGHT_LIST_OPERATIONAL_ACTIVE_ARRIVAL_STATUS_LABELS = [
  ...ON_ITS_WAY,
  'flight_status_baggage_belt_to_be_assigned',
  'flight_status_baggage_delayed',
  'flight_status_last_baggage_on_belt',
  'flight_status_first_baggage_on_belt',
  'flight_status_at_gate',
  'flight_status_landed',
];

const instantOf = (date?: string | null, time?: string | null) =>
  date && time ? parseStringToDate(`${date} ${time}`, 'YYYY-MM-DD HH:mm') : null;

/**
 * A numeric delayMinutes wins, even 0. Otherwise the dates count along with the times, so a move
 * from 23:50 to 00:20 the next day gives 30. Without both instants the delay is undefined.
 */
function getFlightDelayMinutes(flight: OperatingFlightSegment) {
  if (typeof flight.delayMinutes === 'number') return flight.delayMinutes;
  const previous = instantOf(flight.previousDisplayDate, flight.previousDisplayTime);
  const current = previous && instantOf(flight.displayDate, flight.displayTime);
  return current ? (current.getTime() - previous.getTime()) / MINUTE_MS : undefined;
}

/**
 * The limit is exclusive and an unknown delay counts as 0: 30 minutes is later than 15 but not
 * later than 30.
 */
const isLaterThan = (flight: OperatingFlightSegment, minutes: number) =>
  (getFlightDelayMinutes(flight) ?? 0) > minutes;

/**
 * The delayed status alone satisfies either threshold, whatever the minutes say.
 */
const isDelayedBy = (minutes: number) => (flight: OperatingFlightSegment) =>
  statusCodeOf(flight) === FLIGHT_STATUS_DELAYED || isLaterThan(flight, minutes);

function isActive(flight: OperatingFlightSegment) {
  const labels = flight.arrival
    ? FLIGHT_LIST_OPERATIONAL_ACTIVE_ARRIVAL_STATUS_LABELS
    : FLIGHT_LIST_OPERATIONAL_ACTIVE_DEPARTURE_STATUS_LABELS;
  const status = statusCodeOf(flight);
  // A flight without a status code still counts as active. At 15 minutes late it stays active, at
  // 16 it leaves and matches DELAY_15 instead.
  return (!status || labels.includes(status)) && !isLaterThan(flight, 15);
}

const RULES = new Map<string, (flight: OperatingFlightSegment) => boolean>([
  [FLIGHT_LIST_OPERATIONAL_STATUS.ACTIVE, isActive],
  [FLIGHT_LIST_OPERATIONAL_STATUS.DELAY_15, isDelayedBy(15)],
  [FLIGHT_LIST_OPERATIONAL_STATUS.DELAY_30, isDelayedBy(30)],
  [FLIGHT_LIST_OPERATIONAL_STATUS.CANCELED, (flight) => flight.statusLabel === FLIGHT_STATUS_CANCELED],
]);

/**
 * A code without a rule matches no flight.
 */
export const matchesOperationalStatusCode = (flight: OperatingFlightSegment, code: string) =>
  RULES.get(code)?.(flight) ?? false;
