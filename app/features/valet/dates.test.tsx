/*
 * Checks the date selection screen against a moving clock, full hours and a failing server. Each
 * test starts on a freshly rendered screen at the same simulated moment.
 */
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { seen } from '@tarvo/testing/bookingRoad';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { press } from '@tarvo/testing/steps';
import { act, screen, waitFor } from '@testing-library/react-native';
import { ValetParkingBookingSelectionScreen } from './screens/ValetParkingBookingSelectionScreen/ValetParkingBookingSelectionScreen';

// The device is in another zone than the +08:00 times below, so the expected hours hold only if
// the screen ignores the device's zone.
withDeviceZone('America/Los_Angeles');
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date('2026-12-17T10:10:00+08:00'), advanceTimers: true });
  await renderScreen('ValetParkingBookingSelectionScreen', ValetParkingBookingSelectionScreen);
});

const field = (side: string) => screen.getByTestId(`valetParkingBooking_${side}DateAndTime_filterBar`);
const tick = () => act(() => jest.advanceTimersByTime(1000));

test('the dates catch up with the clock, and until then are refused', async () => {
  expect(field('dropOff')).toHaveTextContent(/12:15/);
  // Moving the system time fires no timer by itself, so the field is still on the old day when the
  // check is pressed. After the tick, 11:00:10 plus two hours is just past 13:00, and the drop-off
  // becomes 13:15 with the pick-up an hour later.
  jest.setSystemTime(new Date('2026-12-18T11:00:10+08:00'));
  await press('Check Availability');
  expect(simulatedDialogs.front()?.message).toMatch(/more than 2 hours/);
  await tick();
  expect(field('dropOff')).toHaveTextContent(/Dec 18.*13:15/);
  expect(field('pickUp')).toHaveTextContent(/Dec 18.*14:15/);
});

test('full hours are shown for each side', async () => {
  await sandbox.control('valet/full', { dropOff: ['12:00'], pickUp: ['13:00'] });
  await press('Check Availability');
  await seen(/drop-off and pick-up time are currently unavailable/);
  // One of the day's 24 hours is full, which leaves 23.
  expect(screen.getAllByLabelText(/:00, Available/)).toHaveLength(23);
  expect(screen.getByLabelText('12:00, Unavailable')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Previous day')).toBeNull();
  await press('Pick-up Date');
  expect(await screen.findByLabelText('13:00, Unavailable')).toBeOnTheScreen();
});

test('a failed check says so', async () => {
  sandbox.fault({ operation: 'valetParkingControllerCheckAvailability', status: 500 });
  await press('Check Availability');
  await waitFor(() => expect(simulatedDialogs.front()?.message).toMatch(/^Oops/));
});
