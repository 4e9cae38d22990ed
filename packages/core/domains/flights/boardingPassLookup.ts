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
/** How long the longest flights within one time zone take. Each zone that is crossed can add an hour. */
const LONGEST_FLIGHT_MS = 9 * HOUR_MS;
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

/** Of flights on several days, whether this one can have left its airport, in that zone, on the day. */
function canHaveLeftOn(date: string, zone: string, landing: number) {
  const midnight = inZone(date, zone);
  const hoursApart = Math.abs(inHomeZone(date).utcOffset() - midnight.utcOffset()) / 60;
  const longestMs = LONGEST_FLIGHT_MS + Math.min(hoursApart, 24 - hoursApart) * HOUR_MS;
  const sinceMidnight = landing - midnight.valueOf();
  return sinceMidnight > 0 && sinceMidnight < DAY_MS + longestMs;
}

/**
 * No record tells when an arrival left. So of those that can have left on the day of the pass, this gives the first that
 * has not landed long since, or else the last.
 */
export function findFlightOfPass(
  flights: OperatingFlightSegment[],
  { codeShareFlightNumber, scheduledDates: [date = ''] }: BoardingPassLookup,
  zoneOf: (airport: string) => string | undefined,
) {
  const landingOf = ({ displayDate, displayTime }: OperatingFlightSegment) =>
    inHomeZone(`${displayDate}T${displayTime}`).valueOf();
  const candidates = flights.filter((flight) => {
    const zone = flight.arrival && zoneOf(flight.departureAirport);
    return (
      isSoldUnder(flight, codeShareFlightNumber) && (!zone || canHaveLeftOn(date, zone, landingOf(flight)))
    );
  });
  return (
    candidates.find((flight) => !flight.arrival || landingOf(flight) > Date.now() - JUST_LANDED_MS) ??
    candidates.at(-1)
  );
}
