import type { OperatingFlightSegment } from '@tarvo/api/records';
import { inHomeZone } from '../../dates/zones';
import { AIRPORT_URL } from '../content/airportUrl';
import { getFirstDisplayDate } from './flightStore';
import type { FlightLookup } from './useIndexedFlightDetailMapping';

/** The address on the airport's site that opens the flight in the app. */
export function getFlightShareLink(flight: OperatingFlightSegment) {
  const wallClock = `${getFirstDisplayDate(flight)}T${flight.previousDisplayTime || flight.displayTime}:00`;
  const schedule = wallClock + inHomeZone(wallClock).format('ZZ');
  const number = encodeURIComponent(flight.operatingAirlineFlightNumber);
  const id = encodeURIComponent(flight.id);
  return `${AIRPORT_URL}/apps/flightDetailInfo?flightNo=${number}&flightID=${id}&flightSchedule=${schedule}&flightType=passenger`;
}

interface NamedFlight {
  flightId?: string;
  flightNO?: string;
  /** An ISO date and time. Without an offset it is the airport's. */
  flightSchedule?: string;
}

/** Empty when the link names no flight. */
export function toFlightLookup({ flightId, flightNO, flightSchedule }: NamedFlight): FlightLookup {
  if (flightId) return [flightId];
  if (!flightNO || !flightSchedule) return [];
  // The plus sign of an offset comes out of a query as a blank.
  const schedule = flightSchedule.replace(/(T[\d:.]+)[ +](\d\d):?(\d\d)$/, '$1+$2:$3');
  const time = inHomeZone(schedule);
  return time.isValid() ? [undefined, flightNO, String(time.unix()), time.format('YYYY-MM-DD')] : [];
}
