/*
 * Checks the clock differences, exchange rates and voltages of the travel tips, with their
 * rounding and edge cases.
 */
import { getShownRate } from './exchangeRate';
import { getTimeDifference } from './timeDifference';
import { joinVoltages } from './voltages';

// The sign in Etc zones is reversed: Etc/GMT-8 is eight hours ahead of UTC. Kolkata is at 5:30,
// hence 2:30 behind. None of these zones shifts its clocks with the seasons, so the rows hold on
// any day.
test.each([
  ['Etc/GMT-8', 'equal', undefined],
  ['Etc/GMT-9', 'ahead_singular', '1:00'],
  ['Etc/GMT-7', 'behind_singular', '1:00'],
  ['Asia/Kolkata', 'behind_plural', '2:30'],
  ['Etc/GMT-12', 'ahead_plural', '4:00'],
])('the clocks of %s are %s by %s', (zone, wording, amount) => {
  expect(getTimeDifference('Etc/GMT-8', zone)).toEqual({
    key: `flight_details_travel_tips_time_difference_${wording}`,
    amount,
  });
});

test('an unknown zone has no difference', () => {
  expect(getTimeDifference('Etc/GMT-8', 'Nowhere/Land')).toBeUndefined();
});

// At five decimals 1.000005 sits on a half and rounds up. A rate of 0 shows nothing, so it is
// never divided by.
test.each([
  [20.123456, 20.12346, 0.04969],
  [2, 2, 0.5],
  [1.000005, 1.00001, 1],
  [0, undefined, undefined],
])('a rate of %d shows as %d on a departure and %d on an arrival', (rate, departing, arriving) => {
  expect([getShownRate(rate, false), getShownRate(rate, true)]).toEqual([departing, arriving]);
});

test('voltages sort as numbers', () => {
  // Sorted as text, 110 would come before 90. The fraction of 110.5 is cut off and "varies" is
  // dropped.
  expect(joinVoltages(['230', '110.5', 'varies', '90'])).toBe('90/110/230');
});
