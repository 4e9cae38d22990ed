import type { FlightUpdateTimes, OperatingFlightSegment } from '@tarvo/api/records';
import type { ScheduleStore } from '../timetables/scheduleStore';

export const HOME_AIRPORT = 'QVX';

/** "VOTA" is the fallback source. Any other value, the empty text too, is a normal one. */
export const FLIGHT_DATA_SOURCE = { VOTA: 'VOTA', ASI: 'ASI', WSFID: 'WSFID' } as const;

export interface StoredFlight extends OperatingFlightSegment {
  /** "HH:mm" at the airport when the record was stored. */
  lastUpdateTime?: string;
}

export type FlightsById = Record<string, StoredFlight>;

export interface FlightStore extends ScheduleStore<StoredFlight> {
  lastUpdatedTime: FlightUpdateTimes;
}

export const NEVER_UPDATED: FlightUpdateTimes = { departure: '', arrival: '' };

export const getFlightId = (flight: OperatingFlightSegment) =>
  flight.id || `${flight.operatingAirlineFlightNumber}-${flight.scheduledDate}`;

/** The day on which the flight was first shown. The backend may send the previous date blank. */
export const getFirstDisplayDate = (flight: OperatingFlightSegment) =>
  flight.previousDisplayDate?.trim() || flight.displayDate;

/** The airport at the other end of the route. */
export const getFarAirport = (flight: OperatingFlightSegment) =>
  flight.arrival ? flight.departureAirport : flight.arrivalAirport;
