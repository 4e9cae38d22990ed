import type { OperatingFlightSegment } from '@tarvo/api/records';
import { getFlightScanResult } from './boardingPass';
import { HOME_AIRPORT } from './flightStore';

/** What to ask the backend for a scanned text. Nothing when it is not a usable boarding pass. */
export function toBoardingPassLookup(barcode: string) {
  const pass = getFlightScanResult(barcode);
  if (!pass.scheduledDateString || !pass.flightNumber) return undefined;
  return {
    baseAirport: HOME_AIRPORT,
    codeShareFlightNumber: pass.flightNumber.replace(/\s/g, ''),
    scheduledDate: pass.scheduledDateString,
    ...(pass.arrivalAirportIATA === HOME_AIRPORT && { arrivalAirport: HOME_AIRPORT }),
    ...(pass.departureAirportIATA === HOME_AIRPORT && { departureAirport: HOME_AIRPORT }),
  };
}

export const isSoldUnder = (flight: OperatingFlightSegment, flightNumber?: string) =>
  flight.operatingAirlineFlightNumber === flightNumber ||
  flight.codeShareFlights.some((share) => share.codeShareFlightNumber === flightNumber);
