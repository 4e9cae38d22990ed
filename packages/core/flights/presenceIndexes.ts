/*
 * Turns a map of flights into three lookup tables that lead from an airport, an airline or a
 * flight number to the ids of the flights concerned. The keys of each flight are extracted first,
 * with its code shares and via airports included, and its id is then listed under each of them.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { compact } from 'es-toolkit';
import { type FlightsById, getFarAirport, type PresenceIndex } from './flightStore';

export function extractFlightPresenceKeys(flight: OperatingFlightSegment) {
  const ports = flight.ports ?? [];
  const codeShares = flight.codeShareFlights ?? [];
  // Compacting drops null, undefined and empty strings, so a missing field never becomes a key.
  return {
    airports: compact([getFarAirport(flight), ...ports.map((port) => port.viaAirport)]),
    airlines: compact([
      flight.iataOperatingAirline,
      ...codeShares.map((share) => share.iataCodeShareAirline),
    ]),
    flightNumbers: compact([
      flight.operatingAirlineFlightNumber,
      ...codeShares.map((share) => share.codeShareFlightNumber),
    ]),
  };
}

function listUnder(index: PresenceIndex, keys: string[], id: string) {
  for (const key of keys) {
    index[key] ??= [];
    // Ids keep the order of the map's entries, and one is added for each occurrence of its key.
    index[key].push(id);
  }
}

export function buildPresenceIndexes(idMap: FlightsById) {
  const byAirport: PresenceIndex = {};
  const byAirline: PresenceIndex = {};
  const byFlightNumber: PresenceIndex = {};
  for (const [id, flight] of Object.entries(idMap)) {
    const { airports, airlines, flightNumbers } = extractFlightPresenceKeys(flight);
    listUnder(byAirport, airports, id);
    listUnder(byAirline, airlines, id);
    listUnder(byFlightNumber, flightNumbers, id);
  }
  return { byAirport, byAirline, byFlightNumber };
}
