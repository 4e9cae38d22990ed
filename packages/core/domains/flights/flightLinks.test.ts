/*
 * Pins down both directions of flight links: the address that is shared, and the lookup made from
 * a link's fields. Schedules without an offset count as airport time, and unusable links must give
 * an empty lookup.
 */
import { aFlight } from '@tarvo/testing/flights';
import { getFlightShareLink, toFlightLookup } from './flightLinks';

test('a shared link names the time first shown', () => {
  const flight = aFlight('f1', {
    previousDisplayDate: '2031-05-09',
    previousDisplayTime: '23:50',
    displayTime: '00:20',
  });
  expect(getFlightShareLink(flight)).toMatch(
    /\/apps\/flightDetailInfo\?flightNo=Q7101&flightID=f1&flightSchedule=2031-05-09T23:50:00\+0800&flightType=passenger$/,
  );
});

test.each([
  '2031-05-10T10:00',
  '2031-05-10T10:00:00+0800',
  '2031-05-10T10:00:00 0800',
  '2031-05-10T02:00:00Z',
])('the schedule %s is ten in the morning at the airport', (flightSchedule) => {
  const timestamp = String(Date.parse('2031-05-10T02:00:00Z') / 1000);
  expect(toFlightLookup({ flightNO: 'Q7101', flightSchedule })).toEqual([
    undefined,
    'Q7101',
    timestamp,
    '2031-05-10',
  ]);
});

// 22:00 UTC on the 9th is 06:00 on the 10th at UTC+8, so the date has to come from the converted
// time, not from the text.
test('the day of a schedule in another zone is the one at the airport', () => {
  expect(toFlightLookup({ flightNO: 'Q7101', flightSchedule: '2031-05-09T22:00:00Z' })[3]).toBe('2031-05-10');
});

test.each([
  {},
  { flightNO: 'Q7101' },
  { flightSchedule: '2031-05-10T10:00' },
  { flightNO: 'Q7101', flightSchedule: 'soon' },
])('%j names no flight', (link) => {
  expect(toFlightLookup(link)).toEqual([]);
});
