import { sortBy } from 'es-toolkit';
import { airportMoment, MINUTE_MS } from '../../frame/airportClock';
import { seededRandom } from '../../frame/random';
import { AIRLINES, type Carrier } from './airlines';
import { DESTINATIONS } from './airports';

export interface FlightNumber {
  airline: Carrier;
  digits: string;
}

/** A flight that is flown every day. */
export interface Route extends FlightNumber {
  arrival: boolean;
  minuteOfDay: number;
  farAirport: string;
  via?: string;
  codeShares: FlightNumber[];
}

/** One day's flight, with all that is going to happen to it. The clock decides how much of that is known. */
export interface PlannedFlight extends Route {
  id: string;
  date: string;
  scheduledAt: number;
  delayMinutes: number;
  isCancelled: boolean;
  divertedTo?: string;
  /** The gate of a departure, or the belts of an arrival. */
  place: string;
  previousPlace?: string;
}

const FIRST_BUSY_MINUTE = 6 * 60;
/** 23:50. This departure is always late, so every day has a flight that moves across midnight. */
const LAST_DEPARTURE_MINUTE = 23 * 60 + 50;
const DELAYS = [10, 15, 20, 25, 35, 45, 60, 95];

export function planRoutes(count: number): Route[] {
  const random = seededRandom('routes');
  const issued = new Map<Carrier, number>();

  function nextNumber(airline: Carrier, first: number): FlightNumber {
    const position = issued.get(airline) ?? 0;
    issued.set(airline, position + 1);
    return { airline, digits: String(first + position * 3).padStart(3, '0') };
  }

  const routes = Array.from({ length: count }, (_, index): Route => {
    // The two home airlines fly about a third of all flights.
    const airline = random.pick(random.chance(0.2) ? AIRLINES.slice(0, 2) : AIRLINES);
    const farAirport = random.pick(DESTINATIONS);
    const partners = AIRLINES.filter((other) => other !== airline && random.chance(0.05));
    const earliest = random.chance(0.08) ? 0 : FIRST_BUSY_MINUTE;
    return {
      ...nextNumber(airline, 12),
      arrival: index % 2 === 1,
      minuteOfDay: index === 0 ? LAST_DEPARTURE_MINUTE : random.integer(earliest / 5, 287) * 5,
      farAirport,
      via: random.chance(0.06) ? random.pick(DESTINATIONS.filter((code) => code !== farAirport)) : undefined,
      codeShares: partners.map((partner) => nextNumber(partner, 5000)),
    };
  });
  return sortBy(routes, ['minuteOfDay']);
}

export function planFlight(route: Route, date: string): PlannedFlight {
  const { airline, digits, arrival, minuteOfDay, farAirport } = route;
  const id = `${airline.iata}${digits}-${date.replaceAll('-', '')}-${arrival ? 'A' : 'D'}`;
  const random = seededRandom(id);
  const belts = () => (random.chance(0.08) ? '5,12' : String(random.integer(2, 16)));
  const pickPlace = () => (arrival ? belts() : String(random.integer(1, 71)));
  const [place, firstPlace] = [pickPlace(), pickPlace()];
  const isLastDeparture = !arrival && minuteOfDay === LAST_DEPARTURE_MINUTE;
  const usualDelay = random.chance(0.12) ? random.pick(DELAYS) : 0;

  return {
    ...route,
    id,
    date,
    scheduledAt: airportMoment(date) + minuteOfDay * MINUTE_MS,
    delayMinutes: isLastDeparture ? 30 : usualDelay,
    isCancelled: !isLastDeparture && random.chance(0.015),
    divertedTo:
      arrival && random.chance(0.015)
        ? random.pick(DESTINATIONS.filter((code) => code !== farAirport))
        : undefined,
    place,
    previousPlace: firstPlace !== place && random.chance(0.07) ? firstPlace : undefined,
  };
}
