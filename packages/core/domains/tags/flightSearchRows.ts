import type { Airline, Airport, OperatingFlightSegment } from '@tarvo/api/records';
import { inHomeZone } from '../../dates/zones';
import { normalizeImageURL } from '../../text/urls';
import { getFarAirport, HOME_AIRPORT } from '../flights/flightStore';

export interface AirportDetails {
  name: string;
  iata: string;
  city: string;
  luggoLinkSupported: boolean;
  luggoProLinkSupported: boolean;
}

function getAirportDetailsByIata(airports: Airport[], iata: string): AirportDetails | null {
  const airport = airports.find((candidate) => candidate.iata === iata);
  if (!airport) return null;
  return {
    iata,
    name: airport.name,
    city: airport.city ?? '',
    luggoLinkSupported: iata === HOME_AIRPORT || Boolean(airport.luggoLinkSupported),
    luggoProLinkSupported: iata === HOME_AIRPORT || Boolean(airport.luggoProLinkSupported),
  };
}

const getAirlineLogoByIata = (airlines: Airline[], iata: string) =>
  normalizeImageURL(airlines.find((airline) => airline.iata === iata)?.squareLogo?.url) || null;

const isAirportBothTagNotSupported = (airport?: AirportDetails | null) =>
  !airport?.luggoLinkSupported && !airport?.luggoProLinkSupported;

function getTransitFlightInfo(flight: OperatingFlightSegment, airports: Airport[]) {
  const stops = (flight.ports ?? []).map(({ viaAirport }) => ({
    viaAirport,
    viaAirportDetails: getAirportDetailsByIata(airports, viaAirport),
  }));
  // The feed may list a direct flight's far end as its only port, which leaves nothing to choose.
  const isDirect = stops.length === 1 && stops[0]?.viaAirport === getFarAirport(flight);
  return {
    hasTransitFlight: Boolean(stops[0]?.viaAirport) && !isDirect,
    transitFlightAirports: stops,
    isTransitAirportBothTagNotSupported: isAirportBothTagNotSupported(stops[0]?.viaAirportDetails),
  };
}

const getCodeShareFlight = (flight: OperatingFlightSegment) =>
  (flight.codeShareFlights ?? []).map((codeShare) => codeShare.codeShareFlightNumber);

/** A re-timed flight keeps the place of the time on its ticket. */
function scheduledTimestampOf({
  previousDisplayDate,
  previousDisplayTime,
  displayDate,
  displayTime,
}: OperatingFlightSegment) {
  const isRetimed = previousDisplayDate?.trim() && previousDisplayTime?.trim();
  return inHomeZone(
    isRetimed ? `${previousDisplayDate} ${previousDisplayTime}` : `${displayDate} ${displayTime}`,
  ).valueOf();
}

function toSearchRow(flight: OperatingFlightSegment, airlines: Airline[], airports: Airport[]) {
  const foreignAirportIATA = getFarAirport(flight);
  const foreignAirportDetails = getAirportDetailsByIata(airports, foreignAirportIATA);
  return {
    operatingFlightSegment: flight,
    flightId: flight.id,
    flightNumber: flight.operatingAirlineFlightNumber,
    flightStatus: flight.statusLabel ?? null,
    logoUrl: getAirlineLogoByIata(airlines, flight.iataOperatingAirline),
    scheduledTimestamp: scheduledTimestampOf(flight),
    scheduledDisplayTime: flight.previousDisplayTime?.trim() || flight.displayTime,
    arrival: flight.arrival,
    arrivalAirportCity: getAirportDetailsByIata(airports, flight.arrivalAirport)?.city,
    departureAirportCity: getAirportDetailsByIata(airports, flight.departureAirport)?.city,
    foreignAirportIATA,
    foreignAirportDetails,
    foreignAirportCity: foreignAirportDetails?.city,
    codeShareFlights: getCodeShareFlight(flight),
    ...getTransitFlightInfo(flight, airports),
  };
}

export type LuggoFlightSearchRow = ReturnType<typeof toSearchRow>;

export const parseFlightList = (
  flights: OperatingFlightSegment[],
  airlines: Airline[],
  airports: Airport[],
) => flights.map((flight) => toSearchRow(flight, airlines, airports));
