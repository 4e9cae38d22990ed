/*
 * Writes boarding pass texts for flights in the timetable. The samples are two passes for one
 * departure, under its own number and under a code share's.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { DAY_MS, MINUTE_MS } from '../../frame/airportClock';
import { now } from '../../frame/clock';
import { flightsBetween } from './timetable';

/** The text of a bar-coded boarding pass, under the flight's own number unless another is given. */
export function boardingPass(flight: OperatingFlightSegment, number = flight.operatingAirlineFlightNumber) {
  const { scheduledDate, departureAirport, arrivalAirport } = flight;
  // Both dates parse as midnight UTC, so the difference is whole days: 2031-05-10 gives 129 + 1 =
  // 130.
  const dayOfYear = (Date.parse(scheduledDate) - Date.parse(scheduledDate.slice(0, 4))) / DAY_MS + 1;
  const passenger = `M1${'HOLLOWAY/MIRA'.padEnd(20)}EK4T9QZ `;
  // Fields have fixed widths, so 'ZQ012' becomes 'ZQ 0012 '.
  const service = `${number.slice(0, 2)} ${number.slice(2).padStart(4, '0')} `;
  return `${passenger}${departureAirport}${arrivalAirport}${service}${String(dayOfYear).padStart(3, '0')}Y034A0057 100`;
}

export function sampleBoardingPasses() {
  const departures = flightsBetween(now() + 120 * MINUTE_MS, now() + DAY_MS).filter(
    ({ arrival }) => !arrival,
  );
  const flight = departures.find(({ codeShareFlights }) => codeShareFlights.length > 0);
  // With no code-shared departure between two and twenty-four hours ahead, there are no samples.
  if (!flight) return [];
  return [flight.operatingAirlineFlightNumber, flight.codeShareFlights[0]?.codeShareFlightNumber].map(
    (number) => ({
      label: `Boarding pass ${number}`,
      value: boardingPass(flight, number),
      isScannable: true,
    }),
  );
}
