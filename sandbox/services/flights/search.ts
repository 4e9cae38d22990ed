/*
 * Finds upcoming flights by free text, airline or airport, looking two days ahead from now. The
 * criteria are alternatives, so meeting one is enough. Matches keep the order in which
 * `flightsBetween` gives them and are then cut to six.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { DAY_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import type { OperationRequest } from '../../frame/service';
import { airportRecords } from './airports';
import { flightsBetween, numbersOf } from './timetable';

const RESULT_COUNT = 6;
const DAYS_SEARCHED = 2;

/** The first few matches, and whether there are more. */
export const firstMatches = <Item>(matches: Item[]) => ({
  data: matches.slice(0, RESULT_COUNT),
  viewMore: matches.length > RESULT_COUNT,
});

export const upcomingRange = () => ({ from: now(), to: now() + DAYS_SEARCHED * DAY_MS });

type Criteria = OperationRequest<'operatingFlightSegmentControllerSearchFlightsList'>['body'];

/** Upcoming flights that meet any one criterion. `airports` may hold country codes. */
export function searchFlights({ keyword, airlines = [], airports = [] }: Criteria) {
  const text = keyword.replace(/\s/g, '').toUpperCase();
  const places = airportRecords()
    .filter(({ iata, country }) => airports.some((code) => code === iata || code === country?.code))
    .map(({ iata }) => iata);

  // Text without a colon is tried on flight numbers only. With one, it may also be the start of
  // the display time, and a one-digit hour gets a zero first: "9:3" becomes "09:3", which matches
  // "09:35". The check for empty text matters, since every number includes an empty string.
  const isMatch = (flight: OperatingFlightSegment) =>
    (text !== '' && numbersOf(flight).some((number) => number.includes(text))) ||
    (text.includes(':') && flight.displayTime.startsWith(text.replace(/^\d:/, '0$&'))) ||
    airlines.includes(flight.iataOperatingAirline) ||
    flight.codeShareFlights.some((share) => airlines.includes(share.iataCodeShareAirline)) ||
    flight.ports.some((port) => places.includes(port.viaAirport));

  const { from, to } = upcomingRange();
  return firstMatches(flightsBetween(from, to).filter(isMatch));
}
