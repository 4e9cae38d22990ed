import { device } from '../device';
import { permissions } from '../permissions';
import { ANDROID_BLUETOOTH, allowsAndroidBluetooth } from '../permissions/androidBluetooth';

/** Android ends an app that uses Bluetooth without permission. iOS asks for it by itself. */
export async function assertPermitted() {
  if (device.os() === 'ios') return;
  const statuses = await Promise.all(ANDROID_BLUETOOTH.map((name) => permissions.check(name)));
  if (!allowsAndroidBluetooth(statuses)) throw new Error('Bluetooth is not permitted');
}
