/*
 * Checks how the statuses of the simulated system become a yes or no for Bluetooth and tracking,
 * and that a silent phone ends a check. For Bluetooth, the check and the request have to agree.
 */
import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { permissions } from '@tarvo/platform/permissions';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import {
  checkBluetoothPermission,
  checkPermission,
  requestAppTrackingTransparencyPermission,
  requestBluetoothPermission,
} from './permissionChecks';

// On iOS the first status alone decides, and "unavailable" is a no. On Android the two are weighed
// together: "unavailable" for both passes, while "granted" beside "blocked" does not.
test.each([
  ['android', 'granted', 'granted', true],
  ['android', 'granted', 'blocked', false],
  ['android', 'unavailable', 'unavailable', true],
  ['android', 'blocked', 'unavailable', true],
  ['ios', 'unavailable', 'unavailable', false],
  ['ios', 'granted', 'blocked', true],
] as const)('Bluetooth on %s with %s and %s is allowed: %s', async (os, first, second, isAllowed) => {
  simulatedDevice.os.set(os);
  simulatedPermissions[os === 'ios' ? 'bluetooth' : 'bluetoothScan'].set(first);
  simulatedPermissions.bluetoothConnect.set(second);
  expect([await checkBluetoothPermission(), await requestBluetoothPermission()]).toEqual([
    isAllowed,
    isAllowed,
  ]);
});

test("one prompt asks for both of Android's Bluetooth permissions", async () => {
  const request = requestBluetoothPermission();
  // A single press has to settle the request; a second prompt would leave it waiting.
  simulatedDialogs.press('Allow');
  expect(await request).toBe(true);
});

// "limited" is enough for tracking. Android is not asked at all, so even "denied" comes out as
// allowed.
test.each([
  ['ios', 'limited', true],
  ['ios', 'blocked', false],
  ['android', 'denied', true],
] as const)('tracking on %s when %s is allowed: %s', async (os, status, isAllowed) => {
  simulatedDevice.os.set(os);
  simulatedPermissions.tracking.set(status);
  expect(await requestAppTrackingTransparencyPermission()).toBe(isAllowed);
});

test('a check that the phone leaves open fails after a moment', async () => {
  jest.useFakeTimers();
  jest.spyOn(permissions, 'check').mockReturnValueOnce(new Promise(() => {}));
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const check = expect(checkPermission('notifications')).rejects.toThrow('timed out');
  await jest.advanceTimersByTimeAsync(4000);
  await check;
});
