import { settings } from '@tarvo/settings';
import { Platform } from 'react-native';
import {
  check,
  checkNotifications,
  PERMISSIONS,
  type Permission,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import type { PermissionName, PermissionStatus, PermissionsPort } from './types';

const { ANDROID, IOS } = PERMISSIONS;

// Only the indoor map needs it, and a build without the map does not declare it.
const backgroundLocation = settings.optional.hasIndoorMap
  ? Platform.select({ ios: IOS.LOCATION_ALWAYS, default: ANDROID.ACCESS_BACKGROUND_LOCATION })
  : undefined;

const NATIVE: Partial<Record<PermissionName, Permission>> =
  Platform.OS === 'ios'
    ? {
        location: IOS.LOCATION_WHEN_IN_USE,
        backgroundLocation,
        camera: IOS.CAMERA,
        bluetooth: IOS.BLUETOOTH,
        tracking: IOS.APP_TRACKING_TRANSPARENCY,
      }
    : {
        location: ANDROID.ACCESS_FINE_LOCATION,
        backgroundLocation,
        camera: ANDROID.CAMERA,
        bluetoothScan: ANDROID.BLUETOOTH_SCAN,
        bluetoothConnect: ANDROID.BLUETOOTH_CONNECT,
      };

/** iOS calls the consent "unavailable" where it is withheld, as on a child's phone. No supported version lacks it. */
const readStatus = (permission: Permission, status: PermissionStatus) =>
  permission === IOS.APP_TRACKING_TRANSPARENCY && status === 'unavailable' ? 'blocked' : status;

async function requestNative(permission: Permission) {
  if (permission !== ANDROID.ACCESS_FINE_LOCATION) return readStatus(permission, await request(permission));
  // Android 12 ignores a request for the exact location that does not name the rough one too.
  return (await requestMultiple([permission, ANDROID.ACCESS_COARSE_LOCATION]))[permission];
}

export const permissions: PermissionsPort = {
  async check(name) {
    if (name === 'notifications') return (await checkNotifications()).status;
    return NATIVE[name] ? readStatus(NATIVE[name], await check(NATIVE[name])) : 'unavailable';
  },
  async request(name) {
    if (name === 'notifications') return (await requestNotifications(['alert', 'badge', 'sound'])).status;
    return NATIVE[name] ? requestNative(NATIVE[name]) : 'unavailable';
  },
  async requestTogether(names) {
    const statuses = await requestMultiple(names.flatMap((name) => NATIVE[name] ?? []));
    return names.map((name) => (NATIVE[name] ? statuses[NATIVE[name]] : 'unavailable'));
  },
};
