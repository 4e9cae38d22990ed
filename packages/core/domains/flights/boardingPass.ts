import { convertDaysToDate } from '../../dates/parsing';

function readFlightDigits(field: string) {
  const digits = field.replace(/\s/g, '');
  return digits.length === 4 ? digits.replace(/^0/, '') : digits.padStart(3, '0');
}

/** Reads the first leg of a bar-coded boarding pass (IATA Resolution 792). A short text gives empty fields. */
export function getFlightScanResult(barcode: string) {
  const carrierIATA = barcode.slice(36, 39);
  return {
    carrierIATA,
    flightNumber: carrierIATA + readFlightDigits(barcode.slice(39, 43)),
    departureAirportIATA: barcode.slice(30, 33),
    arrivalAirportIATA: barcode.slice(33, 36),
    scheduledDateString: convertDaysToDate(Number.parseInt(barcode.slice(44, 47), 10)),
  };
}
