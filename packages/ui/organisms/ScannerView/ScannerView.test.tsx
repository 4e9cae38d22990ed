/*
 * Checks the focus window's arithmetic and the scanner's handling of codes and permission. The
 * simulated camera, permissions and app state stand in for the device, and deviceLog shows which
 * requests reached it. Fake timers let the tests stop just before and at the 300 ms after which
 * the permission is requested.
 */
import { simulatedAppState } from '@tarvo/platform/appState/index.web';
import { simulatedCamera } from '@tarvo/platform/camera/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { passTime } from '@tarvo/testing/steps';
import { render, screen } from '@testing-library/react-native';
import { focusWindowIn } from './focusWindow';
import { ScannerView } from './ScannerView';

const preview = () => screen.queryByTestId('simulator_camera');

// Must come before rendering, so that the delay of the request runs on the fake clock.
beforeEach(() => jest.useFakeTimers());

// By default 40 is kept free on either side: 390 - 2 × 40 = 310. An area of width 0, as before the
// first layout, must give 0 and not a negative size.
test.each([
  [390, {}, { x: 40, y: 80, width: 310, height: 496 }],
  [
    390,
    { focusPaddingX: 55, focusWidthRatio: 0.9, focusHeightRatio: 1.3 },
    { x: 55, y: 80, width: 279, height: 363 },
  ],
  [0, {}, { x: 40, y: 80, width: 0, height: 0 }],
])('the focus window in an area %d wide with %j', (width, settings, expected) => {
  expect(focusWindowIn(width, settings)).toEqual(expected);
});

test('with the permission it asks nothing, and passes on every wanted code while active', async () => {
  simulatedPermissions.camera.set('granted');
  const props = { codeTypes: ['qr', 'aztec'] as const, onScan: jest.fn(), onPermissionResult: jest.fn() };
  await render(<ScannerView {...props} />);
  await passTime(300);

  // Two codes found together arrive in one call, and the aztec code without a value gets an empty
  // string.
  simulatedCamera.detect([{ type: 'aztec' }, { type: 'qr', value: 'A' }]);
  simulatedCamera.scan('A');
  // This type is not among codeTypes, so it must not reach onScan.
  simulatedCamera.scan('unwanted', 'ean-13');
  await screen.rerender(<ScannerView {...props} isActive={false} />);
  simulatedCamera.scan('paused');

  const code = { type: 'qr', value: 'A' };
  // Two calls in all: the second repeats the code 'A', which shows that repeats are not filtered.
  expect(props.onScan.mock.calls).toEqual([[[{ type: 'aztec', value: '' }, code]], [[code]]]);
  expect(props.onPermissionResult).not.toHaveBeenCalled();
  expect(deviceLog('permissions.request')).toEqual([]);
});

test('a missing permission is asked for once, and the preview starts when it is given in the settings', async () => {
  simulatedPermissions.camera.set('blocked');
  const onPermissionResult = jest.fn();
  await render(<ScannerView codeTypes={['qr']} onPermissionResult={onPermissionResult} />);
  // One millisecond short of the delay, nothing may have been asked yet.
  await passTime(299);
  expect(deviceLog('permissions.request')).toEqual([]);
  await passTime(1);
  expect(preview()).toBeNull();

  // The permission changes while the app is in the background, as it does in the system settings;
  // the return to active is what makes the view notice.
  simulatedAppState.set('background');
  simulatedPermissions.camera.set('granted');
  simulatedAppState.set('active');
  await passTime(1000);
  expect(preview()).not.toBeNull();
  // Only the answer to the request is reported, not the later change in the settings.
  expect(onPermissionResult.mock.calls).toEqual([[false]]);
});

// Closing the view before the delay ends must cancel the pending request.
test('a view that is closed at once asks for nothing', async () => {
  await render(<ScannerView codeTypes={['qr']} />);
  await screen.unmount();
  await passTime(300);
  expect(deviceLog('permissions.request')).toEqual([]);
});
