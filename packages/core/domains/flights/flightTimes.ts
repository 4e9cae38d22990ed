import type { OperatingFlightSegment } from '@tarvo/api/records';
import { parseStringToDate } from '../../dates/parsing';
import { HOUR_MS } from '../../dates/units';

/** The time first shown, in epoch milliseconds. A flight whose time cannot be read sorts last. */
export function getFlightDisplayTimestamp(flight: OperatingFlightSegment) {
  const text = `${flight.scheduledDate} ${flight.previousDisplayTime || flight.displayTime}`;
  return parseStringToDate(text, 'YYYY-MM-DD HH:mm')?.getTime() ?? Number.MAX_SAFE_INTEGER;
}

export function isOutDated(flight: OperatingFlightSegment, now: number) {
  const wholeHours = Math.trunc((now - getFlightDisplayTimestamp(flight)) / HOUR_MS);
  return wholeHours > (flight.arrival ? 6 : 4);
}
