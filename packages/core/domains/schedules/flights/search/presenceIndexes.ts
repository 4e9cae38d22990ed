/*
 * Collects, for a whole flight store, the codes under which at least one flight can be found, so
 * that asking about a code is a set lookup and not a scan of the flights. One function lists the
 * keys of a single flight, and the other folds those lists over the id map into three sets.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { type FlightsById, getFarAirport } from '../../../flights/flightStore';

/**
 * Lists may repeat a code, as only the sets drop duplicates. With two code shares a flight gives
 * three airlines and three numbers, the operating one first.
 */
export function extractFlightPresenceKeys(flight: OperatingFlightSegment) {
  const airports = [getFarAirport(flight)];
  const airlines = [flight.iataOperatingAirline];
  const flightNumbers = [flight.operatingAirlineFlightNumber];
  for (const { viaAirport } of flight.ports) airports.push(viaAirport);
  for (const share of flight.codeShareFlights) {
    airlines.push(share.iataCodeShareAirline);
    flightNumbers.push(share.codeShareFlightNumber);
  }
  return { airports, airlines, flightNumbers };
}

/** The airports, airlines and flight numbers of which the store holds a flight. */
export function buildPresenceIndexes(idMap: FlightsById) {
  const byAirport = new Set<string>();
  const byAirline = new Set<string>();
  const byFlightNumber = new Set<string>();
  for (const id in idMap) {
    const flight = idMap[id];
    if (!flight) continue;
    const { airports, airlines, flightNumbers } = extractFlightPresenceKeys(flight);
    for (const code of airports) byAirport.add(code);
    for (const code of airlines) byAirline.add(code);
    for (const number of flightNumbers) byFlightNumber.add(number);
  }
  return { byAirport, byAirline, byFlightNumber };
}
