import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';

/** As on a phone that has paired a tag before. */
export function allowBluetooth() {
  simulatedPermissions.bluetoothConnect.set('granted');
  simulatedPermissions.bluetoothScan.set('granted');
}
