/*
 * Answers the app's flight operations from the simulated timetable: lists by flight number or by
 * time, a single flight, a search, and the airport and airline records. Each flight passes through
 * `markTracked` with the request's headers before it is sent, so the answer depends on who asks.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { readTimeRange } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { ApiFailure } from '../../frame/envelope';
import { defineService, type OperationRequest } from '../../frame/service';
import { markTracked } from '../bookmarks/bookmarks';
import { airlineSite, airlineSiteName } from './airlineSites';
import { AIRLINES, airlineRecords } from './airlines';
import { airportRecords } from './airports';
import { sampleBoardingPasses } from './boardingPasses';
import { controls } from './controls';
import type { TimedFlight } from './record';
import { searchFlights } from './search';
import { findFlight, flightSwitches, flightsBetween, flightsOn, numbersOf } from './timetable';

type ListQuery = OperationRequest<'operatingFlightSegmentControllerGetFlightListByFilter'>['query'];

/**
 * An airport that is not given rules nothing out, and one that is given may be a stop on the way
 * as well as the flight's end. The number must match in full, in either letter case. Without a
 * date the result is empty, because `flightsOn` accepts only a full "YYYY-MM-DD".
 */
function findByNumber(number: string, { scheduledDate = '', arrivalAirport, departureAirport }: ListQuery) {
  const callsAt = (flight: OperatingFlightSegment, end: string, wanted?: string) =>
    !wanted || wanted === end || flight.ports.some(({ viaAirport }) => viaAirport === wanted);
  // A number is flown once a day, so the date alone tells which flight is meant.
  return flightsOn(scheduledDate).filter(
    (flight) =>
      numbersOf(flight).includes(number.toUpperCase()) &&
      callsAt(flight, flight.arrivalAirport, arrivalAirport) &&
      callsAt(flight, flight.departureAirport, departureAirport),
  );
}

/** Never splits flights of the same minute, since the app drops what a window spans but does not hold. */
function windowAround(flights: TimedFlight[], anchor: number, { before = 0, after = 0 }: ListQuery) {
  const times = flights.map((flight) => flight.scheduledTimestamp);
  // The count of earlier times doubles as the index of the anchor, which is right only while the
  // flights are sorted by scheduled time.
  const pastCount = times.filter((time) => time < anchor).length;
  // With times 10, 20, 20, 30, anchor 20 and one flight each way, this picks 10 and 20, and the
  // filter below then returns three flights, as both at 20 belong. Without `Math.max`, a negative
  // start would count from the end of the list.
  const chosen = times.slice(Math.max(0, pastCount - before), pastCount + after);
  return flights.filter((flight) => chosen.includes(flight.scheduledTimestamp));
}

function listByTime(query: ListQuery) {
  const { from, to } = readTimeRange(query.scheduledTimestamp);
  const flights = flightsBetween(from, to);
  // Only a period with no flights at all fails. A window that turns out empty within a busy period
  // is returned as an empty list.
  if (flights.length === 0) throw new ApiFailure(404, 'No flights in this period');
  return query.anchor === undefined ? flights : windowAround(flights, Number(query.anchor), query);
}

export default defineService({
  sites: Object.fromEntries(AIRLINES.map(({ name }) => [airlineSiteName(name), airlineSite(name)])),
  operations: {
    operatingFlightSegmentControllerGetFlightListByFilter({ query, headers }) {
      const number = query.codeShareFlightNumber;
      // A flight number takes precedence over any time range in the query, and finding nothing
      // gives an empty list here, not a 404.
      if (number) return { flights: findByNumber(number, query).map(markTracked(headers)) };
      const updatedAt = new Date(now()).toISOString();
      return {
        flights: listByTime(query).map(markTracked(headers)),
        flightSource: flightSwitches().source,
        lastUpdatedTime: { departure: updatedAt, arrival: updatedAt },
      };
    },
    operatingFlightSegmentControllerGetFlightByIdentifier({ path, headers }) {
      const flight = findFlight(path.identifier);
      if (!flight) throw new ApiFailure(404, 'No such flight');
      return { flight: markTracked(headers)(flight) };
    },
    operatingFlightSegmentControllerSearchFlightsList({ body, headers }) {
      const { data, viewMore } = searchFlights(body);
      return { flights: data.map(markTracked(headers)), viewMore };
    },
    contentfulControllerFindAllAirport: ({ query }) => ({ airports: airportRecords(query.lang) }),
    contentfulControllerFindAllAirline: ({ query }) => ({ airlines: airlineRecords(query.lang) }),
  },
  controls,
  sampleTopic: 'Boarding passes',
  samples: sampleBoardingPasses,
});
