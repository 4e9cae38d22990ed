/*
 * Walks the Wi-Fi modal from its first step to the join attempt against simulated permissions,
 * Wi-Fi and dialogs, then checks the calls in the device log and the text on screen. Each test
 * sets its simulated state before calling join, because join presses through to the attempt
 * itself.
 */
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { simulatedWifi } from '@tarvo/platform/wifi/index.web';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { ZUMOWifiConnectModal } from './ZUMOWifiConnectModal';

beforeEach(() => simulatedPermissions.location.set('granted'));

async function join(os: 'android' | 'ios' = 'android') {
  await renderInApp(<ZUMOWifiConnectModal />, { os });
  await fireEvent.press(screen.getByText('Yes, proceed'));
  await fireEvent.press(screen.getByText('Join now'));
}

// Android has to switch the radio on before it can join, so two calls are expected in that order;
// iOS goes straight to joining.
test.each([
  ['android', ['wifi.enable', 'wifi.join']],
  ['ios', ['wifi.join']],
] as const)('on %s with Wi-Fi off, joining calls %j', async (os, calls) => {
  simulatedWifi.isEnabled.set(false);
  await join(os);
  await screen.findByText('Start the journey');
  expect(deviceLog('wifi').map(({ call }) => call)).toEqual(calls);
  expect(deviceLog('wifi.join')[0]?.detail).toMatchObject({ isWep: false, isHidden: true });
});

test('without the location permission nothing is joined', async () => {
  simulatedPermissions.location.set('blocked');
  await join();
  await screen.findByTestId('wifiConnectModal_error_banner');
  expect(deviceLog('wifi')).toEqual([]);
});

// Only alreadyAssociated moves on to the result step; the others stay on the joining step.
// timeoutOccurred has no title of its own and so shows the general one.
test.each([
  ['alreadyAssociated', 'You have already connected to this Wifi', 'Network saved'],
  ['didNotFindNetwork', 'The SSID is invalid', 'Join the airport network'],
  ['invalidPassphrase', 'The passphrase is invalid', 'Join the airport network'],
  ['timeoutOccurred', 'Something went wrong', 'Join the airport network'],
] as const)('the failure %s alerts "%s"', async (code, title, heading) => {
  simulatedWifi.joinOutcome.set(code);
  await join();
  await screen.findByText('Join now');
  expect(simulatedDialogs.front()?.title).toBe(title);
  expect(screen.getByText(heading)).toBeTruthy();
});
