/*
 * Gathers airport codes from the chips themselves and from the stored flights that the flight
 * chips name, by operating or code-share number, and gives a code only when they all agree.
 */
import { compact, uniq } from 'es-toolkit';
import { type FlightsById, getFarAirport } from '../../../flights/flightStore';
import type { FlightSuggestion } from '../../suggestions';

/** The airport that the chips point to, when they point to just one. */
export function promoAirportOf(chips: readonly FlightSuggestion[], flights: FlightsById | null) {
  const numbers = new Set(chips.filter((chip) => chip.type === 'flight').map((chip) => chip.id));
  const namedFlights = Object.values(numbers.size > 0 && flights ? flights : {}).filter(
    (flight) =>
      numbers.has(flight.operatingAirlineFlightNumber) ||
      flight.codeShareFlights.some((share) => numbers.has(share.codeShareFlightNumber)),
  );
  // Missing codes are dropped before counting, so a chip without an airport doesn't spoil the
  // agreement.
  const codes = uniq(
    compact([...chips.map((chip) => chip.airport?.iata), ...namedFlights.map(getFarAirport)]),
  );
  return codes.length === 1 ? codes[0] : undefined;
}
