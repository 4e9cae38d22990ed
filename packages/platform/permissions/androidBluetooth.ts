import type { PermissionName, PermissionStatus } from './types';

export const ANDROID_BLUETOOTH: PermissionName[] = ['bluetoothConnect', 'bluetoothScan'];

/** Before Android 12 these permissions do not exist. There a scan finds nothing without the location. */
export const allowsAndroidBluetooth = (statuses: PermissionStatus[]) =>
  statuses.includes('unavailable') || statuses.every((status) => status === 'granted');
