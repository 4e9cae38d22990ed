/*
 * Turns the system's permission statuses into booleans for the features that need them. Checks go
 * through checkPermission and its time limit, while requests have none, since the user may take
 * any time over a prompt. Bluetooth is one permission on iOS and a list on Android, so it takes a
 * path of its own.
 */
import { permissions } from '@tarvo/platform/permissions';
import { ANDROID_BLUETOOTH, allowsAndroidBluetooth } from '@tarvo/platform/permissions/androidBluetooth';
import type { PermissionName } from '@tarvo/platform/permissions/types';
import { withTimeout } from 'es-toolkit';
import { PATIENCE_MS } from './patiently';
import { isIOS } from './platform';

/** It never prompts, so a phone that keeps silent has failed. Both checks and requests reject when the system fails. */
export const checkPermission = (name: PermissionName) =>
  withTimeout(() => permissions.check(name), PATIENCE_MS);

/**
 * Strict on purpose: "limited" and "unavailable" both come out false here.
 */
const check = async (name: PermissionName) => (await checkPermission(name)) === 'granted';
const request = async (name: PermissionName) => (await permissions.request(name)) === 'granted';

export const checkLocationPermission = () => check('location');
export const requestLocationPermission = () => request('location');
/** @public */
export const checkBackgroundLocationPermission = () => check('backgroundLocation');
export const requestBackgroundLocationPermission = () => request('backgroundLocation');
export const checkCameraPermission = () => check('camera');
export const requestCameraPermission = () => request('camera');

export async function checkBluetoothPermission() {
  if (isIOS()) return check('bluetooth');
  // The statuses are judged as a group, so they are all gathered first. One check that fails or
  // times out rejects the whole.
  return allowsAndroidBluetooth(await Promise.all(ANDROID_BLUETOOTH.map(checkPermission)));
}

export async function requestBluetoothPermission() {
  if (isIOS()) return request('bluetooth');
  // Asked for in one call, so that one prompt covers the list.
  return allowsAndroidBluetooth(await permissions.requestTogether(ANDROID_BLUETOOTH));
}

export async function requestAppTrackingTransparencyPermission() {
  // Systems other than iOS count as allowed and show no prompt.
  return !isIOS() || ['granted', 'limited'].includes(await permissions.request('tracking'));
}
