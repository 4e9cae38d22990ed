import type { OperatingFlightSegment } from '@tarvo/api/records';
import { DAY_MS, HOUR_MS } from '../../dates/units';
import { inHomeZone, inZone } from '../../dates/zones';
import { getFlightScanResult } from './boardingPass';
import { HOME_AIRPORT } from './flightStore';

export interface BoardingPassLookup {
  baseAirport: string;
  codeShareFlightNumber: string;
  /** The first is that of the pass. */
  scheduledDates: string[];
  arrivalAirport?: string;
  departureAirport?: string;
}

/** A pass bears the day of departure. Across the date line a night flight lands here two days later. */
const DAYS_TO_LANDING = [0, 1, 2];
const LONGEST_FLIGHT_MS = 16 * HOUR_MS;
/** For so long after landing somebody may still scan the pass. */
const JUST_LANDED_MS = 2 * HOUR_MS;

/** What to ask the backend for a scanned text. Nothing when it is not a usable boarding pass. */
export function toBoardingPassLookup(barcode: string): BoardingPassLookup | undefined {
  const pass = getFlightScanResult(barcode);
  const date = pass.scheduledDateString;
  if (!date || !pass.flightNumber) return undefined;
  const isArrival = pass.arrivalAirportIATA === HOME_AIRPORT;
  return {
    baseAirport: HOME_AIRPORT,
    codeShareFlightNumber: pass.flightNumber.replace(/\s/g, ''),
    scheduledDates: isArrival
      ? DAYS_TO_LANDING.map((days) => inHomeZone(date).add(days, 'day').format('YYYY-MM-DD'))
      : [date],
    ...(isArrival && { arrivalAirport: HOME_AIRPORT }),
    ...(pass.departureAirportIATA === HOME_AIRPORT && { departureAirport: HOME_AIRPORT }),
  };
}

const isSoldUnder = (flight: OperatingFlightSegment, flightNumber: string) =>
  flight.operatingAirlineFlightNumber === flightNumber ||
  flight.codeShareFlights.some((share) => share.codeShareFlightNumber === flightNumber);

/**
 * No record tells when an arrival left. So of those that can have left on the day of the pass, this gives the first that
 * has not landed long since.
 */
export function findFlightOfPass(
  flights: OperatingFlightSegment[],
  { codeShareFlightNumber, scheduledDates: [date = ''] }: BoardingPassLookup,
  zoneOf: (airport: string) => string | undefined,
) {
  const landingOf = ({ displayDate, displayTime }: OperatingFlightSegment) =>
    inHomeZone(`${displayDate}T${displayTime}`).valueOf();

  function canHaveLeftThatDay(flight: OperatingFlightSegment) {
    const zone = zoneOf(flight.departureAirport);
    if (!flight.arrival || !zone) return true;
    const sinceMidnight = landingOf(flight) - inZone(date, zone).valueOf();
    return sinceMidnight > 0 && sinceMidnight < DAY_MS + LONGEST_FLIGHT_MS;
  }

  const candidates = flights.filter(
    (flight) => isSoldUnder(flight, codeShareFlightNumber) && canHaveLeftThatDay(flight),
  );
  return candidates.find((flight) => landingOf(flight) > Date.now() - JUST_LANDED_MS) ?? candidates.at(0);
}
