import type { OperatingFlightSegment } from '@tarvo/api/records';

/** A departure on 10 May 2031, for tests that need exact records rather than the sandbox's timetable. */
export const aFlight = (
  id: string,
  fields: Partial<OperatingFlightSegment> = {},
): OperatingFlightSegment => ({
  id,
  arrival: false,
  operatingAirlineFlightNumber: 'Q7101',
  iataOperatingAirline: 'Q7',
  codeShareFlights: [],
  departureAirport: 'QVX',
  arrivalAirport: 'XVN',
  ports: [],
  scheduledDate: fields.previousDisplayDate || fields.displayDate || '2031-05-10',
  scheduledTimestamp: 0,
  displayDate: '2031-05-10',
  displayTime: '10:00',
  ...fields,
});
