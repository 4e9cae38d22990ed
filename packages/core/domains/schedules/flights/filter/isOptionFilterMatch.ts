import type { OperatingFlightSegment } from '@tarvo/api/records';
import type { FlightListFilterState } from '../../filterSections';
import { LAST_MINUTE, minutesOf, toMinuteRange } from '../../timeOfDay';
import { terminalCodeOf } from '../search/flightMatchers';
import { extractFlightPresenceKeys } from '../search/presenceIndexes';
import { isAllSelected } from './filterState';
import { matchesOperationalStatusCode } from './operationalStatus';

const CLOCK_TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

const admits = (codes: string[], values: (string | null | undefined)[]) =>
  isAllSelected(codes) || values.some((value) => value && codes.includes(value));

/** A flight whose time changed is admitted by either of its times. */
function isTimeRangeMatch(flight: OperatingFlightSegment, timeRange: string[]) {
  const { start, end } = toMinuteRange(timeRange);
  if (start === 0 && end === LAST_MINUTE) return true;
  return [flight.displayTime, flight.previousDisplayTime].some(
    (time) => time && CLOCK_TIME.test(time) && minutesOf(time) >= start && minutesOf(time) <= end,
  );
}

/** Unlike a suggestion, the filter looks at the two ends of the route and not at its stops. */
export const isOptionFilterMatch = (flight: OperatingFlightSegment, filter: FlightListFilterState) =>
  admits(filter.terminals, [terminalCodeOf(flight)]) &&
  admits(filter.airports, [flight.arrivalAirport, flight.departureAirport]) &&
  admits(filter.airlines, extractFlightPresenceKeys(flight).airlines) &&
  admits(filter.status, [flight.statusLabel]) &&
  isTimeRangeMatch(flight, filter.timeRange) &&
  (isAllSelected(filter.operationalStatus) ||
    filter.operationalStatus.some((code) => matchesOperationalStatusCode(flight, code)));
