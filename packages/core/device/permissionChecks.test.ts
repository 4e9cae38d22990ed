import { simulatedDevice } from '@tarvo/platform/device/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import {
  checkBluetoothPermission,
  requestAppTrackingTransparencyPermission,
  requestBluetoothPermission,
} from './permissionChecks';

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
  simulatedDialogs.press('Allow');
  expect(await request).toBe(true);
});

test.each([
  ['ios', 'limited', true],
  ['ios', 'blocked', false],
  ['android', 'denied', true],
] as const)('tracking on %s when %s is allowed: %s', async (os, status, isAllowed) => {
  simulatedDevice.os.set(os);
  simulatedPermissions.tracking.set(status);
  expect(await requestAppTrackingTransparencyPermission()).toBe(isAllowed);
});
