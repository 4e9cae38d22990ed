import { permissions, simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import type { PermissionName } from '@tarvo/platform/permissions/types';
import { addNativeModule, isAndroid } from '../nativeModule';

const NAMES: Record<string, PermissionName> = {
  'android.permission.ACCESS_FINE_LOCATION': 'location',
  'android.permission.ACCESS_COARSE_LOCATION': 'location',
  'android.permission.ACCESS_BACKGROUND_LOCATION': 'backgroundLocation',
  'android.permission.CAMERA': 'camera',
  'android.permission.BLUETOOTH_SCAN': 'bluetoothScan',
  'android.permission.BLUETOOTH_CONNECT': 'bluetoothConnect',
  'android.permission.POST_NOTIFICATIONS': 'notifications',
  'ios.permission.LOCATION_WHEN_IN_USE': 'location',
  'ios.permission.LOCATION_ALWAYS': 'backgroundLocation',
  'ios.permission.CAMERA': 'camera',
  'ios.permission.BLUETOOTH': 'bluetooth',
  'ios.permission.APP_TRACKING_TRANSPARENCY': 'tracking',
};

function nameOf(permission: string) {
  const name = NAMES[permission];
  if (!name) throw new Error(`The phone knows no permission ${permission}`);
  return name;
}

/** Android tells a permission that is refused for good from one not yet asked for only when it is asked for. */
const checked = (name: PermissionName) => {
  const status = simulatedPermissions[name].get();
  return isAndroid && status === 'blocked' ? 'denied' : status;
};

addNativeModule('RNPermissions', {
  check: async (permission: string) => checked(nameOf(permission)),
  request: (permission: string) => permissions.request(nameOf(permission)),
  async requestMultiple(asked: string[]) {
    const statuses = await permissions.requestTogether(asked.map(nameOf));
    return Object.fromEntries(asked.map((permission, index) => [permission, statuses[index]]));
  },
  checkNotifications: async () => ({ status: checked('notifications'), settings: {} }),
  requestNotifications: async () => ({ status: await permissions.request('notifications'), settings: {} }),
});
