/*
 * Turns flights from the feed into flat rows for searching and linking, joining each with its
 * airline's logo and its airports' details. `parseFlightList` maps every flight through
 * `toSearchRow`, which keeps the original segment in the row, so later steps can still judge tag
 * support from it. Times are read in the home zone, not the phone's.
 */
import type { Airline, Airport, OperatingFlightSegment } from '@tarvo/api/records';
import { uniq } from 'es-toolkit';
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

/**
 * A code that is not in the list gives null, so callers must expect a row without airport details.
 */
function getAirportDetailsByIata(airports: Airport[], iata: string): AirportDetails | null {
  const airport = airports.find((candidate) => candidate.iata === iata);
  if (!airport) return null;
  // The home airport counts as supporting both kinds of tags, whatever its record says. Elsewhere
  // a missing flag becomes false, and a missing city an empty text.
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

/** Where whoever leaves from here may get off. The feed need not list the last stop among the ports. */
function getTransitFlightInfo(flight: OperatingFlightSegment, airports: Airport[]) {
  const ports = flight.ports.map(({ viaAirport }) => viaAirport);
  // The first of equal codes is kept, so the stops stay in flying order with the destination last.
  // Ports PRO, blank and XVN with the destination XVN give PRO and XVN.
  const stops = uniq([...ports, flight.arrivalAirport]).filter(
    (code) => code.trim() && code !== flight.departureAirport,
  );
  // A choice needs at least two stops, and only a departure offers one. The list of airports is
  // filled for arrivals too, so check the flag before using it.
  return {
    hasTransitFlight: !flight.arrival && stops.length > 1,
    transitFlightAirports: stops.map((viaAirport) => ({
      viaAirport,
      viaAirportDetails: getAirportDetailsByIata(airports, viaAirport),
    })),
  };
}

const getCodeShareFlight = (flight: OperatingFlightSegment) =>
  flight.codeShareFlights.map((codeShare) => codeShare.codeShareFlightNumber);

/** A re-timed flight keeps the place of the time on its ticket. */
function scheduledTimestampOf({
  previousDisplayDate,
  previousDisplayTime,
  displayDate,
  displayTime,
}: OperatingFlightSegment) {
  // Both the earlier date and the earlier time must be present, and blanks count as missing. A
  // flight moved from 10 May 23:50 to 11 May 00:20 is thus placed at 23:50 on the 10th.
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

/**
 * Derived from the function, so a field that is added to or removed from the row changes the type
 * with it.
 */
export type LuggoFlightSearchRow = ReturnType<typeof toSearchRow>;

export const parseFlightList = (
  flights: OperatingFlightSegment[],
  airlines: Airline[],
  airports: Airport[],
) => flights.map((flight) => toSearchRow(flight, airlines, airports));
