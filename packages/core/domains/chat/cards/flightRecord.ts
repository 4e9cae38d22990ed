/*
 * Converts a flight message from the bot into the segment shape that the app's own flight records
 * have. The operating flight is chosen first, and its number then decides which of the listed
 * flights remain as code shares. Missing fields become empty strings, nulls or empty lists, and
 * the flight is always marked as not tracked.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { removeHTMLTags } from '../../../text/markup';
import type { FlightMessage } from '../protocol/llmItems';

type FlightInfo = NonNullable<FlightMessage['flight_infos']>[number];

/**
 * Joined without a separator, 'AB' and '123' give 'AB123', the form in which
 * `codeShareFlightNumber` is compared.
 */
const numberOf = ({ airline_iata = '', flight_number = '' }: FlightInfo) => airline_iata + flight_number;

function dateOf({ date, scheduledTimestamp }: FlightMessage) {
  // Unlike `toISOString`, this does not throw for a time out of range.
  const fromTimestamp = scheduledTimestamp ? new Date(scheduledTimestamp * 1000).toJSON() : undefined;
  // A `date` that parses is passed on as it was written. Otherwise the timestamp, in seconds,
  // gives an ISO text in UTC; a missing, zero or out-of-range one gives ''.
  return date && Date.parse(date) ? date : (fromTimestamp ?? '');
}

/**
 * A QR code titled 'Gate' wins over the `gate` field. That field may hold markup: ' <b>12</b>'
 * gives '12', and a text with nothing left gives null.
 */
const gateOf = ({ qr_codes, gate }: FlightMessage) =>
  qr_codes?.find(({ title }) => title === 'Gate')?.value ?? (removeHTMLTags(gate ?? '').trim() || null);

/** Stands in for the app's own record of the flight until that has been fetched. */
export function mapFlightMessageToSegmentData(message: FlightMessage): OperatingFlightSegment {
  const {
    codeShareFlightNumber = '',
    flight_infos: infos = [],
    arrival = false,
    viaAirport,
    checkin_counter,
  } = message;
  // Splits 'AB123' into 'AB' and '123' for use where the listed flights lack a value. A number
  // that does not fit the pattern leaves both parts empty.
  const [, splitAirline = '', splitNumber = ''] = /^([A-Z\d]{2})(.+)$/.exec(codeShareFlightNumber) ?? [];
  // The flight whose number the message names, wherever it is in the list, or else the first one.
  const operating = infos.find((info) => numberOf(info) === codeShareFlightNumber) ?? infos[0];
  const airline = operating?.airline_iata ?? splitAirline;
  const flightNumber = airline + (operating?.flight_number ?? splitNumber);
  const times = arrival ? message.arrival_time : message.departure_time;

  return {
    id: message.flight_id ?? '',
    arrival,
    scheduledDate: dateOf(message),
    scheduledTimestamp: message.scheduledTimestamp ?? 0,
    displayDate: dateOf(message),
    displayTime: times?.latest ?? '',
    previousDisplayTime: times?.previous || null,
    operatingAirlineFlightNumber: flightNumber,
    iataOperatingAirlineFlightNumber: flightNumber,
    iataOperatingAirline: airline,
    codeShareFlights: infos
      .filter((info) => numberOf(info) !== flightNumber)
      .map((info) => ({
        iataCodeShareAirline: info.airline_iata ?? '',
        codeShareFlightNumber: numberOf(info),
        iataCodeShareFlightNumber: numberOf(info),
      })),
    ports: viaAirport ? [{ viaAirport, viaSequencePosition: 1 }] : [],
    terminal: message.terminal ?? null,
    departureAirport: message.departureAirport ?? '',
    arrivalAirport: message.arrivalAirport ?? '',
    gate: gateOf(message),
    baggageBelt: message.baggage_reclaim ?? null,
    checkinLocation: checkin_counter ? [checkin_counter] : null,
    statusIsBlink: false,
    isTracked: false,
  };
}
