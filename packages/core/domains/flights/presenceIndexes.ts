/*
 * Builds lookups from airport, airline and flight number to the ids of the flights that have them.
 * The keys of a flight are worked out once per record object and remembered, so a rebuild after a
 * merge mostly has to file ids into fresh lists.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { compact } from 'es-toolkit';
import { type FlightsById, getFarAirport, type PresenceIndex } from './flightStore';

/**
 * A flight counts for its via airports and code shares too: one with two code shares gives up to
 * three airlines and three flight numbers. Missing values are dropped.
 */
export function extractFlightPresenceKeys(flight: OperatingFlightSegment) {
  const ports = flight.ports ?? [];
  const codeShares = flight.codeShareFlights ?? [];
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

// Most of the twenty thousand records of a full store are the same objects from one merge to the next.
const knownKeys = new WeakMap<OperatingFlightSegment, ReturnType<typeof extractFlightPresenceKeys>>();

function presenceKeysOf(flight: OperatingFlightSegment) {
  // The memory goes by object, not by id, so a changed flight must be a new object. Editing one in
  // place would leave its old keys in use.
  const keys = knownKeys.get(flight) ?? extractFlightPresenceKeys(flight);
  knownKeys.set(flight, keys);
  return keys;
}

function listUnder(index: PresenceIndex, keys: string[], id: string) {
  for (const key of keys) {
    index[key] ??= [];
    index[key].push(id);
  }
}

export function buildPresenceIndexes(idMap: FlightsById) {
  const byAirport: PresenceIndex = {};
  const byAirline: PresenceIndex = {};
  const byFlightNumber: PresenceIndex = {};
  // Going through the map asks for its whole content, which makes one from storedRecords parse its
  // remaining days at once.
  for (const id in idMap) {
    const flight = idMap[id];
    if (!flight) continue;
    const { airports, airlines, flightNumbers } = presenceKeysOf(flight);
    listUnder(byAirport, airports, id);
    listUnder(byAirline, airlines, id);
    listUnder(byFlightNumber, flightNumbers, id);
  }
  return { byAirport, byAirline, byFlightNumber };
}
