/*
 * Decides whether one flight stays in the list under the option filter. The dimensions are joined
 * with AND, while within one dimension a single matching code is enough. Codes are read off the
 * flight by the shared helpers and compared with the selected ones; times are compared as minutes
 * of the day.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { HOME_AIRPORT } from '../../../flights/flightStore';
import type { FlightListFilterState } from '../../filterSections';
import { isWithinRange, LAST_MINUTE, minutesOf, toMinuteRange } from '../../timeOfDay';
import { terminalCodeOf } from '../search/flightMatchers';
import { extractFlightPresenceKeys } from '../search/presenceIndexes';
import { statusCodeOf } from './filterItems';
import { isAllSelected } from './filterState';
import { matchesOperationalStatusCode } from './operationalStatus';

const CLOCK_TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

/**
 * With everything selected, even a flight without a value passes. Under a narrower choice null and
 * undefined are skipped, so that flight drops out.
 */
const admits = (codes: string[], values: (string | null | undefined)[]) =>
  isAllSelected(codes) || values.some((value) => value && codes.includes(value));

/** A flight whose time changed is admitted by either of its times. */
function isTimeRangeMatch(flight: OperatingFlightSegment, timeRange: string[]) {
  const range = toMinuteRange(timeRange);
  // The whole day passes before any time is read; otherwise flights with a missing or malformed
  // time would vanish from an unrestricted list.
  if (range.start === 0 && range.end === LAST_MINUTE) return true;
  return [flight.displayTime, flight.previousDisplayTime].some(
    (time) => time && CLOCK_TIME.test(time) && isWithinRange(minutesOf(time), range),
  );
}

export function isOptionFilterMatch(flight: OperatingFlightSegment, filter: FlightListFilterState) {
  const { airports, airlines } = extractFlightPresenceKeys(flight);
  // HOME_AIRPORT is offered beside the flight's own airports, so selecting it admits any flight in
  // that dimension.
  return (
    admits(filter.terminals, [terminalCodeOf(flight)]) &&
    admits(filter.airports, [HOME_AIRPORT, ...airports]) &&
    admits(filter.airlines, airlines) &&
    admits(filter.status, [statusCodeOf(flight)]) &&
    isTimeRangeMatch(flight, filter.timeRange) &&
    (isAllSelected(filter.operationalStatus) ||
      filter.operationalStatus.some((code) => matchesOperationalStatusCode(flight, code)))
  );
}
