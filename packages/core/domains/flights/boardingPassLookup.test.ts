/*
 * Checks that a pass, which bears only a day of departure, leads to the right landing. Each case
 * builds a pass, turns it into a lookup, offers one flight for each date looked up and has
 * findFlightOfPass choose at a frozen moment.
 */
import { boardingPass } from '@tarvo/sandbox/services/flights/boardingPasses';
import { aFlight } from '@tarvo/testing/flights';
import { findFlightOfPass, toBoardingPassLookup } from './boardingPassLookup';

const PASS_DATE = '2031-05-10';
const landing = (displayDate: string, displayTime: string) =>
  aFlight(displayDate, {
    arrival: true,
    departureAirport: 'XVN',
    arrivalAirport: 'QVX',
    displayDate,
    displayTime,
  });

// Etc zones have their sign reversed, so Etc/GMT+8 is UTC-8. In the last row, midnight of the 10th
// there is 16:00 at +08:00 and the limit is 41 hours, so the landing on the 12th, 37.5 hours on,
// still counts.
test.each([
  ['a day flight', '13:00', '2031-05-10T08:00', 'Etc/GMT-8', '2031-05-10'],
  ['a day flight, scanned at the belt', '13:00', '2031-05-10T14:30', 'Etc/GMT-8', '2031-05-10'],
  ['a day flight, scanned at the baggage desk', '13:00', '2031-05-10T17:00', 'Etc/GMT-8', '2031-05-10'],
  ['a night flight', '05:30', '2031-05-10T20:00', 'Etc/GMT-8', '2031-05-11'],
  ['a night flight, scanned the evening before', '06:00', '2031-05-09T20:00', 'Etc/GMT-1', '2031-05-11'],
  ['a night flight across the date line', '05:30', '2031-05-11T12:00', 'Etc/GMT+8', '2031-05-12'],
  ['the same flight, scanned at the baggage desk', '05:30', '2031-05-12T09:00', 'Etc/GMT+8', '2031-05-12'],
])('the pass of %s that lands at %s, at %s', (_, time, now, zone, date) => {
  jest.useFakeTimers({ now: new Date(`${now}+08:00`) });
  const lookup = toBoardingPassLookup(
    boardingPass({ ...landing(PASS_DATE, time), scheduledDate: PASS_DATE }),
  );
  const flights = lookup?.scheduledDates.map((day) => landing(day, time)) ?? [];
  expect(lookup && findFlightOfPass(flights, lookup, () => zone)?.id).toBe(date);
});
