/*
 * Turns a planned flight into the record that the API returns. `knownAt` first strips what lies
 * too far ahead, then `toRecord` joins the time, place and status fields of what remains.
 * `toRecord` hides nothing itself, so a plan passed to it directly reveals its whole future.
 * Moments are in milliseconds, apart from the record's time stamp, which is in seconds.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { atAirport, MINUTE_MS } from '../../frame/airportClock';
import { HOME_AIRPORT } from './airports';
import type { PlannedFlight } from './plan';
import { statusFields } from './status';

/** Every flight of this airport has its time stamp. */
export type TimedFlight = OperatingFlightSegment & { scheduledTimestamp: number };

/** How many minutes ahead each thing becomes known. */
const NOTICE = { disruption: 24 * 60, gate: 12 * 60, belt: 3 * 60, diversion: 2 * 60 };

export const expectedAt = (flight: PlannedFlight) => flight.scheduledAt + flight.delayMinutes * MINUTE_MS;

/** The plan less what nobody can know yet. */
export function knownAt(flight: PlannedFlight, time: number): PlannedFlight {
  // Counted from the scheduled time, not the expected one. An arrival 150 minutes ahead already
  // shows its belt (limit 180) but not its diversion (limit 120).
  const minutesAhead = (flight.scheduledAt - time) / MINUTE_MS;
  // Later spreads win. The cancellation test reads the full plan, so a flight that will be
  // cancelled shows no delay even before the cancellation is known.
  return {
    ...flight,
    ...(minutesAhead > NOTICE.disruption && { delayMinutes: 0, isCancelled: false }),
    ...(minutesAhead > NOTICE.diversion && { divertedTo: undefined }),
    ...(flight.isCancelled && { delayMinutes: 0 }),
    ...(minutesAhead > (flight.arrival ? NOTICE.belt : NOTICE.gate) && {
      place: '',
      previousPlace: undefined,
    }),
  };
}

function timeFields(flight: PlannedFlight) {
  const shown = atAirport(expectedAt(flight));
  // Any delay other than zero, even a negative one, brings out the scheduled time as the previous
  // one. `delayMinutes` itself appears only when above zero.
  const first = flight.delayMinutes ? atAirport(flight.scheduledAt) : undefined;
  return {
    scheduledDate: flight.date,
    scheduledTimestamp: flight.scheduledAt / 1000,
    displayDate: shown.date,
    displayTime: shown.time,
    previousDisplayDate: first?.date ?? null,
    previousDisplayTime: first?.time ?? null,
    ...(flight.delayMinutes > 0 && { delayMinutes: flight.delayMinutes }),
  };
}

function placeFields({ arrival, airline, digits, place, previousPlace, isCancelled }: PlannedFlight) {
  // A cancelled flight, or one whose place is not known yet, gets null, and then the previous
  // place is null too.
  const current = (!isCancelled && place) || null;
  const previous = (current && previousPlace) || null;
  // The number fixes these places, so they stay the same from day to day: '015' is odd, which
  // gives hall A and stand N16, from 15 % 60 + 1.
  const side = Number(digits) % 2;
  if (!arrival)
    return {
      gate: current,
      previousGate: previous,
      checkinLocation: airline.aisles,
      transferPoint: side ? 'E1' : 'W1',
    };
  return {
    baggageBelt: current,
    previousBaggageBelt: previous,
    baggageHall: current && (side ? 'A' : 'B'),
    parkingStand: current && `${side ? 'N' : 'S'}${(Number(digits) % 60) + 1}`,
  };
}

export function toRecord(flight: PlannedFlight, time: number, isFallbackSource: boolean): TimedFlight {
  const { id, arrival, airline, digits, farAirport, via } = flight;
  // Ports follow the direction of travel: an arrival lists its far airport before the stop, a
  // departure the stop first. Without a stop, the far airport alone has position 1. The status
  // receives the minutes left until the expected time, which turn negative once that has passed.
  return {
    id,
    arrival,
    operatingAirlineFlightNumber: airline.iata + digits,
    iataOperatingAirlineFlightNumber: airline.iata + digits,
    icaoOperatingAirlineFlightNumber: airline.icao + digits,
    iataOperatingAirline: airline.iata,
    icaoOperatingAirline: airline.icao,
    codeShareFlights: flight.codeShares.map((share) => ({
      codeShareFlightNumber: share.airline.iata + share.digits,
      iataCodeShareAirline: share.airline.iata,
      icaoCodeShareAirline: share.airline.icao,
      iataCodeShareFlightNumber: share.airline.iata + share.digits,
      icaoCodeShareFlightNumber: share.airline.icao + share.digits,
    })),
    departureAirport: arrival ? farAirport : HOME_AIRPORT,
    arrivalAirport: arrival ? HOME_AIRPORT : farAirport,
    ports: (arrival ? [farAirport, via] : [via, farAirport])
      .flatMap((code) => code ?? [])
      .map((viaAirport, index) => ({ viaAirport, viaSequencePosition: index + 1 })),
    divertedAirport: flight.divertedTo ?? null,
    terminal: airline.terminal,
    ...timeFields(flight),
    ...placeFields(flight),
    ...statusFields(flight, (expectedAt(flight) - time) / MINUTE_MS, isFallbackSource),
  };
}
