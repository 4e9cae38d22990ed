import type { OperatingFlightSegment as Flight } from '@tarvo/api/records';
import type { FlightSuggestion, SearchKeyMap } from '../../suggestions';
import { isTimeInSuggestion } from '../../timeOfDay';
import { weakMemo } from '../../weakMemo';
import { statusCodeOf } from '../filter/filterItems';
import { extractFlightPresenceKeys } from './presenceIndexes';

const keysOf = weakMemo(extractFlightPresenceKeys);

export const terminalCodeOf = ({ terminal }: Flight) =>
  terminal === '1' || terminal === '2' ? `T${terminal}` : undefined;

/** The airports that an airport or country suggestion stands for. */
export function airportCodesOf({ isCountrySuggestion, countryAirportIatas, airport }: FlightSuggestion) {
  if (isCountrySuggestion) return countryAirportIatas ?? [];
  return airport?.iata ? [airport.iata] : [];
}

const isFlightMatch = (flight: Flight, { id }: FlightSuggestion) => keysOf(flight).flightNumbers.includes(id);

const isAirportMatch = (flight: Flight, suggestion: FlightSuggestion) =>
  keysOf(flight).airports.some((iata) => airportCodesOf(suggestion).includes(iata));

const isAirlineMatch = (flight: Flight, { airline }: FlightSuggestion) =>
  airline?.iata ? keysOf(flight).airlines.includes(airline.iata) : false;

/** A flight is found by the time on the traveller's ticket, whatever became of it. */
const isTimeMatch = (flight: Flight, suggestion: FlightSuggestion) =>
  isTimeInSuggestion(flight.previousDisplayTime || flight.displayTime, suggestion);

const isTerminalMatch = (flight: Flight, { id }: FlightSuggestion) => terminalCodeOf(flight) === id;

const isStatusMatch = (flight: Flight, { id }: FlightSuggestion) => statusCodeOf(flight) === id;

/** Operational statuses restrict the list only through the filter. */
const MATCHERS: Partial<Record<FlightSuggestion['type'], typeof isFlightMatch>> = {
  flight: isFlightMatch,
  airport: isAirportMatch,
  airline: isAirlineMatch,
  time: isTimeMatch,
  terminal: isTerminalMatch,
  status: isStatusMatch,
};

export const matchSuggestion = (flight: Flight, suggestion: FlightSuggestion) =>
  MATCHERS[suggestion.type]?.(flight, suggestion) ?? false;

// One digit suggests thousands of flight numbers: too many to try one by one on every flight of a day.
const codesNamedBy = weakMemo(({ airports = [], airlines = [], flightNumbers = [] }: SearchKeyMap) => ({
  airports: new Set(airports.flatMap(airportCodesOf)),
  airlines: new Set(airlines.flatMap(({ airline }) => airline?.iata || [])),
  numbers: new Set(flightNumbers.map(({ id }) => id)),
}));

/** Whether any suggestion of a submitted text names the flight. */
export function isKeywordMatch(flight?: Flight | null, keyMap?: SearchKeyMap | null) {
  if (!flight || !keyMap) return false;
  const { airports, airlines, numbers } = codesNamedBy(keyMap);
  const { time, terminals = [], statuses = [] } = keyMap;
  return (
    keysOf(flight).airports.some((iata) => airports.has(iata)) ||
    keysOf(flight).airlines.some((iata) => airlines.has(iata)) ||
    keysOf(flight).flightNumbers.some((number) => numbers.has(number)) ||
    (time !== undefined && isTimeMatch(flight, time)) ||
    terminals.some((terminal) => isTerminalMatch(flight, terminal)) ||
    statuses.some((status) => isStatusMatch(flight, status))
  );
}
