/*
 * Describes, as lenient readers, the items that a bot answer may hold: plain strings, or objects
 * about flights and facilities. The types are derived from the readers, so a field added to a
 * table appears in the types as well.
 */
import { address, flag, listOf, number, type Read, record, string, text } from './lenient';

const times = record({ latest: text, previous: text });

/**
 * Text fields accept numbers, so a gate of 12 is read as '12'. scheduledTimestamp must arrive as a
 * number; a string there counts as missing.
 */
const flightFields = {
  flight_id: text,
  codeShareFlightNumber: text,
  flight_infos: listOf(record({ airline_iata: text, flight_number: text, airline: text })),
  date: text,
  scheduledTimestamp: number,
  arrival: flag,
  arrival_time: times,
  departure_time: times,
  qr_codes: listOf(record({ title: text, value: text })),
  gate: text,
  gate_status: text,
  viaAirport: text,
  terminal: text,
  departureAirport: text,
  arrivalAirport: text,
  origin: text,
  destination: text,
  baggage_reclaim: text,
  checkin_counter: text,
  titles: record({
    from: text,
    to: text,
    departureTime: text,
    arrivalTime: text,
    gate: text,
    baggageReclaim: text,
    via: text,
  }),
};

const facilityFields = {
  category: text,
  key: text,
  name: text,
  location: text,
  building: text,
  opening_hours: text,
  contact_number: text,
  icon_url: address,
  external_id: text,
  map_cat: text,
  qr_code: text,
  friendly_url: address,
  start_date: text,
  end_date: text,
};

/**
 * One flat record serves both kinds of object and each field is optional, so the reader does not
 * tell a flight from a facility.
 */
const llmObject = record({
  type: text,
  topic: text,
  text,
  question: text,
  ...flightFields,
  ...facilityFields,
});

/**
 * Strings are tried first, then objects; other members are dropped. For example, ['a', 5, null,
 * {}] becomes ['a', {}], because an object without known fields still counts as readable.
 */
export const llmItems = listOf((received) => string(received) ?? llmObject(received));

export type FlightMessage = Pick<LLMObject, keyof typeof flightFields>;
export type FacilityMessage = Pick<LLMObject, keyof typeof facilityFields>;
export type LLMObject = Read<typeof llmObject>;
export type LLMItem = string | LLMObject;
