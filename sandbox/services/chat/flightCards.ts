/*
 * Finds the flights that a question is about and shapes them into chat cards. `flightsNamedIn`
 * looks for a flight number first and a city second, and falls back on `nextFlights` for the city.
 * `flightCard` then turns one timetable segment into the fields of a card, with names and status
 * in the user's language. Times are measured from the sandbox clock, not from the system's.
 */
import type { LanguageCode, OperatingFlightSegment } from '@tarvo/api/records';
import { atAirport, DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { inLanguage, type Translated } from '../../frame/languages';
import { airlineRecords } from '../flights/airlines';
import { airportRecords, HOME_AIRPORT } from '../flights/airports';
import { flightsBetween, flightsOn, numbersOf } from '../flights/timetable';

const CARDS = 3;

const DELAYED: Translated = ['Delayed', '延誤', '延误', '遅延', '지연'];
const LANDED: Translated = ['Landed', '已降落', '已降落', '着陸済み', '착륙'];

/**
 * Keys are status labels without their "flight_status_" prefix. Several labels share one text, so
 * a flight at the gate and one with bags on the belt both read "Landed".
 */
const STATUS_TEXTS: Record<string, Translated> = {
  on_time: ['On time', '準時', '准点', '定刻', '정시'],
  estimated_at: DELAYED,
  delayed: DELAYED,
  canceled: ['Cancelled', '取消', '取消', '欠航', '결항'],
  diverted_to: ['Diverted', '轉飛', '备降', '目的地変更', '회항'],
  gate_is_open: ['Boarding soon', '即將登機', '即将登机', 'まもなく搭乗', '곧 탑승'],
  boarding: ['Boarding', '正在登機', '正在登机', '搭乗中', '탑승 중'],
  final_call: ['Final call', '最後召集', '最后登机', '最終案内', '마지막 안내'],
  gate_closed: ['Gate closed', '閘口已關', '登机口已关', '搭乗終了', '탑승 마감'],
  departed: ['Departed', '已啟航', '已起飞', '出発済み', '출발'],
  landed_at: LANDED,
  at_gate: LANDED,
  first_baggage_on_belt: LANDED,
  last_baggage_on_belt: LANDED,
};

/**
 * The window opens 30 minutes from now and closes a day from now, and the first three matches are
 * kept in the order of `flightsBetween`. The airport is compared with the arrival airport, so it
 * is of use for departures.
 */
export const nextFlights = ({ arrival, airport }: { arrival: boolean; airport?: string }) =>
  flightsBetween(now() + 30 * MINUTE_MS, now() + DAY_MS)
    .filter((flight) => flight.arrival === arrival && (!airport || flight.arrivalAirport === airport))
    .slice(0, CARDS);

/** Today's flights with a number that the question names, or the next to a city that it names. */
export function flightsNamedIn(question: string, lang: LanguageCode) {
  const capitals = question.toUpperCase();
  // Works on the capitals and drops one inner space: "is zq 012 late" gives "ZQ012". The first
  // letter must be Q, X or Z.
  const number = /\b[QXZ][A-Z\d] ?\d{1,4}\b/.exec(capitals)?.[0].replace(' ', '');
  // A number that is not in today's timetable gives an empty list, whereas a question that names
  // nothing gives undefined, so a caller can tell the two apart.
  if (number) return flightsOn(atAirport(now()).date).filter((flight) => numbersOf(flight).includes(number));
  // City names are compared in the language of `lang`, as plain substrings, and the first record
  // that fits wins.
  const named = airportRecords(lang).find(
    ({ iata, city }) => iata !== HOME_AIRPORT && city && capitals.includes(city.toUpperCase()),
  );
  return named && nextFlights({ arrival: false, airport: named.iata });
}

export function flightCard(flight: OperatingFlightSegment, lang: LanguageCode) {
  const cityOf = (code: string) => airportRecords(lang).find(({ iata }) => iata === code)?.city;
  // "flight_status_gate_closed" finds "Gate closed". A label without an entry leaves `gate_status`
  // undefined.
  const status = STATUS_TEXTS[flight.statusLabel?.replace('flight_status_', '') ?? ''];
  const numbers = [
    flight.operatingAirlineFlightNumber,
    ...flight.codeShareFlights.map((share) => share.codeShareFlightNumber),
  ];

  // Each number is cut after two characters, so "ZQ012" becomes airline "ZQ" and flight "012". The
  // operating flight comes first in `flight_infos`, followed by its code shares.
  return {
    type: 'flight',
    flight_id: flight.id,
    arrival: flight.arrival,
    codeShareFlightNumber: flight.operatingAirlineFlightNumber,
    flight_infos: numbers.map((number) => ({
      airline_iata: number.slice(0, 2),
      flight_number: number.slice(2),
      airline: airlineRecords(lang).find(({ iata }) => iata === number.slice(0, 2))?.name,
    })),
    date: flight.displayDate,
    scheduledTimestamp: flight.scheduledTimestamp,
    [flight.arrival ? 'arrival_time' : 'departure_time']: {
      latest: flight.displayTime,
      previous: flight.previousDisplayTime,
    },
    departureAirport: flight.departureAirport,
    arrivalAirport: flight.arrivalAirport,
    origin: cityOf(flight.departureAirport),
    destination: cityOf(flight.arrivalAirport),
    terminal: flight.terminal,
    gate: flight.gate,
    gate_status: status && inLanguage(status, lang),
    baggage_reclaim: flight.baggageBelt,
    checkin_counter: flight.checkinLocation?.join(' '),
  };
}
