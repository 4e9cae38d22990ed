/*
 * Checks what the passing of time does to the booking countdown and to the dates offered for a new
 * booking. Fake timers stand in for the clock, moved in two ways: pass fires the timers along the
 * way, while sleepFor first jumps ahead without them. The date tests then drive the simulated
 * Android and iOS pickers.
 */
import { turnSimulatedPicker } from '@tarvo/platform/dateTimePicker/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { renderHookInApp, renderScreen } from '@tarvo/testing/render';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useCountdown } from '../booking/hooks/useCountdown';
import { ParkingBookingSelectionScreen } from './screens/ParkingBookingSelectionScreen/ParkingBookingSelectionScreen';

// The device is in another zone than the car park on purpose. The start time below is 18:10 on 16
// December in Los Angeles, yet the screen has to show dates from the 17th.
withDeviceZone('America/Los_Angeles');
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-12-17T10:10:00+08:00') }));

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

/** As when the app is away: the clock runs on, and timers only fire afterwards. */
function sleepFor(seconds: number) {
  // Jumps to one second before the end without firing a timer, then lets the last second run
  // normally. For 899 seconds that is a jump of 898 and a pass of 1.
  jest.setSystemTime(Date.now() + (seconds - 1) * 1000);
  return pass(1);
}

test('the countdown finishes once, also after time away, and can be restarted and stopped', async () => {
  const onFinish = jest.fn();
  const { result } = await renderHookInApp(() => useCountdown(900, true, onFinish));
  await sleepFor(899);
  expect([result.current.secondsLeft, onFinish.mock.calls.length]).toEqual([1, 0]);
  // One second was left, so five more run past the end. The count stays at 0 and onFinish is not
  // called again.
  await pass(5);
  expect([result.current.secondsLeft, onFinish.mock.calls.length]).toEqual([0, 1]);

  // A restart begins at 900 again, and ten seconds leave 890. Once stopped, 1000 seconds away
  // change neither the count nor the number of calls.
  await act(() => result.current.start());
  await pass(10);
  await act(() => result.current.stop());
  await sleepFor(1000);
  expect([result.current.secondsLeft, onFinish.mock.calls.length]).toEqual([890, 1]);
});

describe('the dates of a new booking', () => {
  const open = (os: 'android' | 'ios') =>
    renderScreen('ParkingBookingSelectionScreen', ParkingBookingSelectionScreen, { os });
  const field = (side: string) => screen.getByTestId(`carParkBooking_${side}DateAndTime_filterBar`);

  function expectDates(entry: RegExp, exit: RegExp) {
    expect(field('entry')).toHaveTextContent(entry);
    expect(field('exit')).toHaveTextContent(exit);
  }

  test('follow the clock, and an entry that has fallen behind is refused', async () => {
    // At 10:10 two hours ahead is 12:10, offered as 12:30. Just after 10:30 the entry of 12:30 is
    // no longer more than two hours away, so it moves to 13:00 and the exit moves with it.
    await open('android');
    expectDates(/Dec 17.*12:30/, /Dec 20.*12:30/);
    await sleepFor(20 * 60);
    await pass(3);
    expectDates(/Dec 17.*13:00/, /Dec 20.*13:00/);

    await sleepFor(24 * 3600);
    expectDates(/Dec 18.*13:00/, /Dec 21.*13:00/);

    // The clock jumps an hour with no timer fired, so the screen still shows 13:00 when it is past
    // 11:30. The check at the press has to catch this.
    jest.setSystemTime(Date.now() + 3600_000);
    await fireEvent.press(screen.getByText('Check Availability'));
    expect(simulatedDialogs.front()).toMatchObject({
      title: '',
      message: 'Please select an entry more than 2 hours in the future',
    });
  });

  test('are rounded up to the step on iOS, and the exit makes way', async () => {
    await open('ios');
    // 23:40 is rounded up across midnight to 20 December. The old exit at 12:30 that day is then
    // too early and moves to the 23rd.
    await act(() => turnSimulatedPicker(new Date(2026, 11, 19, 23, 40)));
    expectDates(/Dec 20.*00:00/, /Dec 23.*00:00/);
  });

  test("stay as they are when Android's time dialog is dismissed", async () => {
    await open('android');
    await fireEvent.press(field('entry'));
    // On Android the date and the time are asked for in two dialogs. Dismissing the second one
    // must also discard the 25th chosen in the first.
    await act(async () => {
      turnSimulatedPicker(new Date(2026, 11, 25, 12, 30));
      simulatedDialogs.press('OK');
    });
    expect(simulatedDialogs.front()?.title).toBe('Select time');
    await act(async () => simulatedDialogs.dismiss());
    expectDates(/Dec 17.*12:30/, /Dec 20.*12:30/);
  });

  test("keep to the first allowed hour, which Android's time dialog does not know", async () => {
    await open('android');
    await fireEvent.press(field('exit'));
    await act(async () => simulatedDialogs.press('OK'));
    // 08:00 on 20 December lies before the earliest exit of 12:30 that day, so the exit is put
    // back to 12:30.
    await act(async () => {
      turnSimulatedPicker(new Date(2026, 11, 20, 8));
      simulatedDialogs.press('OK');
    });
    expectDates(/Dec 17.*12:30/, /Dec 20.*12:30/);
  });
});
