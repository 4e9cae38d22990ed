/*
 * Checks that the date strip follows midnight at UTC+8 while the device itself is set to New York.
 * A small stateful host stands in for the screen, and fake timers carry the clock over midnight
 * and then over several days.
 */
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { renderInApp } from '@tarvo/testing/render';
import { wakeAt } from '@tarvo/testing/steps';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DateSelectBar } from './DateSelectBar';

function Strip() {
  // This date lies outside the strip, so a selected 31 May proves that the strip chose today
  // itself.
  const [date, setDate] = useState('2031-01-01');
  return <DateSelectBar selectedDate={date} setSelectedDate={setDate} transportType="coach" />;
}

const selectedDay = () => screen.getByRole('tab', { selected: true });

withDeviceZone('America/New_York');

test.each([
  ['today', 1, '1 Sun'],
  ['another day', 3, '2 Mon'],
])("at the airport's midnight the strip moves on, with %s selected", async (_, pressed, selection) => {
  // In New York it is 11:59 on the same day, so the device's own date does not change in the
  // minute that follows.
  jest.useFakeTimers({ now: new Date('2031-05-31T23:59:00+08:00') });
  await renderInApp(<Strip />);
  expect(selectedDay()).toHaveAccessibleName('31 Sat');
  await fireEvent.press(screen.getByTestId(`global_calendarBarDate_item_${pressed}`));

  await act(() => jest.advanceTimersByTime(60_100));
  expect(screen.getByTestId('global_calendarBarDate_item_0')).toHaveAccessibleName('31 Sat');
  expect(selectedDay()).toHaveAccessibleName(selection);

  await wakeAt('2031-06-03T08:00:00+08:00');
  expect(screen.getByTestId('global_calendarBarDate_item_0')).toHaveAccessibleName('2 Mon');
});
