/*
 * Tables pin down when a departure gets a people mover notice, a long walk notice or a route card.
 * Each row overrides a few fields of one sample departure at 10:00 on 10 May 2031, so the limits
 * are tested on both sides of that time.
 */
import type { OperatingFlightSegment } from '@tarvo/api/records';
import { aFlight } from '@tarvo/testing/flights';
import {
  findLongWalk,
  isFlightInNoApmWindow,
  isTimeToPlanRoute,
  leavesWithoutPeopleMover,
} from './departureNotices';

type Fields = Partial<OperatingFlightSegment>;

// From 23:30 to 05:00 the start is the later text, so the window passes midnight: 00:15 counts for
// being before 05:00, while 12:00 fits neither end. A start of "1:00" lacks its zero and gives
// false, as does a time that cannot be parsed.
test.each([
  ['01:00', '05:30', '05:30', true],
  ['01:00', '05:30', '05:31', false],
  ['23:30', '05:00', '00:15', true],
  ['23:30', '05:00', '23:30', true],
  ['23:30', '05:00', '12:00', false],
  ['1:00', '05:30', '02:00', false],
  ['23:30', '05:00', 'soon', false],
])('between %s and %s the people mover rests at %s: %s', (startHour, endHour, time, rests) => {
  expect(isFlightInNoApmWindow('2031-05-10', time, { startHour, endHour })).toBe(rests);
});

// Both "t2" and "2" come down to "2" before they are compared. No row sets a time, so the window
// around 10:00 leaves the decision to the other fields.
test.each<[Fields, boolean]>([
  [{ terminal: 't2' }, true],
  [{ terminal: '2' }, true],
  [{ terminal: 'T1' }, false],
  [{ terminal: 'T2', arrival: true }, false],
  [{ terminal: 'T2', statusLabel: 'flight_status_canceled' }, false],
])('inside the window, %j gets the notice: %s', (fields, isAffected) => {
  expect(leavesWithoutPeopleMover(aFlight('a', fields), { startHour: '09:00', endHour: '11:00' })).toBe(
    isAffected,
  );
});

// Far gates run from 13 to 22, so 12 and 23 fall just outside. The gate comes back as it was
// written, with its space. In the last row Terminal 2 wins although its flight leaves at 18:00,
// hours after the one from Terminal 1.
test.each<[Fields[], string | undefined]>([
  [[{ gate: 'G12' }, { gate: '23' }, {}], undefined],
  [[{ gate: ' G13' }], ' G13'],
  [[{ gate: '22', statusLabel: 'flight_status_gate_closed' }], undefined],
  [[{ gate: '22', statusLabel: 'flight_status_departed' }], undefined],
  [[{ gate: '22', displayTime: '12:00' }, { gate: '14' }], '14'],
  [[{ gate: '15' }, { gate: '20', terminal: 'T2', displayTime: '18:00' }], '20'],
])('of %j the long walk leads to %s', (flights, gate) => {
  expect(findLongWalk(flights.map((fields) => aFlight('a', { terminal: 'T1', ...fields })))?.gate).toBe(gate);
});

// Seconds are cut off: 06:00:59 counts as 06:00, exactly four hours ahead, and 06:01 leaves too
// little. In the row with two times, the earlier 10:00 explains the result: it is three hours off,
// whereas 15:00 would be eight and show the card.
test.each<[string, Fields, boolean]>([
  ['10T06:00:59', {}, true],
  ['10T06:01:00', {}, false],
  ['09T10:00:00', {}, true],
  ['09T09:59:00', {}, false],
  ['10T05:00:00', { arrival: true }, false],
  ['10T07:00:00', { displayTime: '15:00', previousDisplayTime: '10:00' }, false],
  ['10T05:00:00', { displayTime: '--' }, false],
])('on May %s the route card shows for a 10:00 flight with %j: %s', (now, fields, shows) => {
  // The offset fixes the moment, whatever zone the tests run in.
  expect(isTimeToPlanRoute(aFlight('a', fields), Date.parse(`2031-05-${now}+08:00`))).toBe(shows);
});
