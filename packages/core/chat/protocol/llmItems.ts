/*
 * Describes the structured items within a bot answer, where plain strings and objects may be
 * mixed. The flight and facility shapes are merged into one flat object, so a reader has to look
 * at the fields themselves to see what an item is about.
 */
import { z } from 'zod';
import { address, listOf, maybe, number, text } from './lenient';

const times = maybe(z.object({ latest: text, previous: text }));

const flightMessage = z.object({
  flight_id: text,
  codeShareFlightNumber: text,
  flight_infos: maybe(listOf(z.object({ airline_iata: text, flight_number: text, airline: text }))),
  date: text,
  scheduledTimestamp: number,
  arrival: maybe(z.boolean()),
  arrival_time: times,
  departure_time: times,
  qr_codes: maybe(listOf(z.object({ title: text, value: text }))),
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
  titles: maybe(
    z.object({
      from: text,
      to: text,
      departureTime: text,
      arrivalTime: text,
      gate: text,
      baggageReclaim: text,
      via: text,
    }),
  ),
});

const facilityMessage = z.object({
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
});

/**
 * Every field may be missing, so even an empty object passes. Numbers become strings in the `text`
 * fields: a gate sent as 12 is read as "12".
 */
const llmObject = z.object({
  type: text,
  topic: text,
  text,
  question: text,
  ...flightMessage.shape,
  ...facilityMessage.shape,
});

/**
 * A member that is neither a string nor an object, such as null or 7, is left out.
 */
export const llmItems = listOf(z.union([z.string(), llmObject]));

export type FlightMessage = z.output<typeof flightMessage>;
export type FacilityMessage = z.output<typeof facilityMessage>;
export type LLMObject = z.output<typeof llmObject>;
export type LLMItem = string | LLMObject;
