/*
 * Checks how the fields of a boarding pass are cut out and when a flight counts as outdated, with
 * the clock fixed at 17:00 on 10 May.
 */
import { aFlight } from '@tarvo/testing/flights';
import { getFlightScanResult } from './boardingPass';
import { isOutDated } from './flightTimes';

beforeEach(() => jest.useFakeTimers({ now: new Date('2031-05-10T17:00+08:00') }));

test.each([
  ['0852', 'Q7 852'],
  ['12  ', 'Q7 012'],
  ['1234', 'Q7 1234'],
])('the number field "%s" of a boarding pass reads %s', (field, flightNumber) => {
  expect(getFlightScanResult(`${'M1HOLLOWAY/MIRA'.padEnd(30)}QVXXVNQ7 ${field} 130Y`)).toEqual({
    carrierIATA: 'Q7 ',
    flightNumber,
    departureAirportIATA: 'QVX',
    arrivalAirportIATA: 'XVN',
    scheduledDateString: '2031-05-10',
  });
});

// Padding turns the missing number into 000, so it is the empty date that shows the text is no
// pass.
test('a short text has no date', () => {
  expect(getFlightScanResult('https://a.example')).toMatchObject({
    flightNumber: '000',
    scheduledDateString: '',
  });
});

// Departures turn outdated five hours after their time, arrivals after seven. The flight moved
// from 12:00 to 16:00 is still judged by 12:00.
test.each([
  [{ displayTime: '12:01' }, false],
  [{ displayTime: '12:00' }, true],
  [{ displayTime: '16:00', previousDisplayTime: '12:00' }, true],
  [{ displayTime: '10:01', arrival: true }, false],
  [{ displayTime: '10:00', arrival: true }, true],
  [{ displayTime: 'soon' }, false],
])('at 17:00 the flight %j is outdated: %s', (fields, expected) => {
  expect(isOutDated(aFlight('A', fields), Date.now())).toBe(expected);
});
