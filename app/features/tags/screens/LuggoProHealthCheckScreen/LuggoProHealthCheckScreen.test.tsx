/*
 * Runs the health check screen and its hook against simulated Bluetooth under fake timers. The
 * screen tests share a helper that connects the tag, renders the screen and presses the button;
 * after that a test moves the clock and reads the texts. A simulated answer or delay has to be set
 * before the helper runs, since the press sends the request.
 */
import { connectDevice } from '@tarvo/core/domains/tags/pro/connections';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { renderScreen } from '@tarvo/testing/render';
import { passTime } from '@tarvo/testing/steps';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { LuggoProHealthCheckScreen } from './LuggoProHealthCheckScreen';
import { useHealthCheck } from './useHealthCheck';

const targetedLuggo = {
  id: '200000000001',
  name: 'Trunk',
  style: 'LGP_BUSINESS_TAG',
  deviceName: 'LGP-0001',
};
const PROBLEM = 'There was a problem performing the health check.';

beforeEach(() => {
  jest.useFakeTimers();
  allowBluetooth();
});

/** The tag was connected before the app started, so nothing has made a manager for it. */
async function startCheck() {
  // Set before the render so that the search at first focus finds the tag among the connected
  // devices. The 500 ms let it finish before the press.
  simulatedBluetooth.connected.set([targetedLuggo.deviceName]);
  await renderScreen('LuggoProHealthCheckScreen', LuggoProHealthCheckScreen, { params: { targetedLuggo } });
  await passTime(500);
  await fireEvent.press(screen.getByText('Perform Health Check'));
}

// A 1 marks a failed step, counted from the left: 01000100 has them at places 2 and 6, hence 2/8
// FAILED.
test.each([
  ['00000000', '8/8 PASSED', 'The hardware is working fine', []],
  [
    '01000100',
    '2/8 FAILED',
    'Please contact our support desk',
    ['2. GPS Module: failed', '6. Battery: failed'],
  ],
])('the answer %s reads "%s"', async (answer, chip, body, failedSteps) => {
  simulatedBluetooth.selfTest.set(answer);
  await startCheck();
  await passTime(200);
  screen.getByText(chip);
  screen.getByText(body);
  expect(screen.queryAllByLabelText(/: failed$/)).toEqual(
    failedSteps.map((step) => screen.getByLabelText(step)),
  );
});

test('a silent tag fails after the last step, and its late answer still counts', async () => {
  // Once for the challenge and once for the request.
  simulatedBluetooth.answerDelayMs.set(3500);
  await startCheck();
  // Eight steps take 5000 / 8 = 625 ms each and the check gives up on the ninth tick, at 9 × 625 =
  // 5625 ms, one millisecond after this.
  await passTime(5624);
  screen.getByText('CHECKING');
  await passTime(1);
  screen.getByText('8/8 FAILED');
  screen.getByText(PROBLEM);
  // The two delays end at 7000 ms, and this moves the clock to 5625 + 1400 = 7025.
  await passTime(1400);
  screen.getByText('8/8 PASSED');
});

test('a disconnection ends the check for good', async () => {
  simulatedBluetooth.answerDelayMs.set(null);
  await startCheck();
  await passTime(1000);
  await act(async () => simulatedBluetooth.disconnect());
  screen.getByText(PROBLEM);

  // This reaches 6000 ms, past the 5625 at which a timer left running would have reported a second
  // failure.
  await passTime(5000);
  screen.getByText('8 CHECKS');
  screen.getByText('Connect Tag');
  expect(screen.queryByText(PROBLEM)).toBeNull();
});

test('the tag is looked for again once Bluetooth is back on', async () => {
  await startCheck();
  await act(async () => simulatedBluetooth.adapter.set('poweredOff'));
  await passTime(10_000);
  screen.getByText(/Please turn on the Bluetooth/);
  await act(async () => simulatedBluetooth.adapter.set('poweredOn'));
  await passTime(1000);
  screen.getByText('Perform Health Check');
});

test('a check that was left reports no failure', async () => {
  simulatedBluetooth.answerDelayMs.set(null);
  const onNoAnswer = jest.fn();
  const device = await connectDevice({ id: targetedLuggo.deviceName });
  const { result, unmount } = await renderHook(() => useHealthCheck(onNoAnswer));
  await act(async () => result.current.start(device));
  await unmount();
  // Far beyond the 5625 ms limit, so a timer that outlived the unmount would have called back by
  // now.
  await jest.advanceTimersByTimeAsync(20_000);
  expect(onNoAnswer).not.toHaveBeenCalled();
});
