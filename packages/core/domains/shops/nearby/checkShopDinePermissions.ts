/*
 * Reads the Bluetooth adapter and both permissions in turn and derives whether locating can work
 * and whether to ask the user for something.
 */
import type { BluetoothAdapterOutcome } from '../../../device/bluetooth/adapter';
import { checkBluetoothPermission, checkLocationPermission } from '../../../device/permissionChecks';

const UNUSABLE: BluetoothAdapterOutcome[] = ['PoweredOff', 'Unauthorized', 'Unsupported'];

/** Whether the phone can be located indoors. */
export async function checkShopDinePermissions(
  waitForStableBluetoothState: () => Promise<BluetoothAdapterOutcome>,
) {
  const adapter = await waitForStableBluetoothState();
  const bluetoothPermission = await checkBluetoothPermission();
  const locationPermission = await checkLocationPermission();
  const isPermitted = bluetoothPermission && locationPermission;
  // The two flags are not opposites: with permissions granted, an adapter state that is neither
  // `PoweredOn` nor listed as unusable makes both false.
  return {
    permissionsEnough: isPermitted && adapter === 'PoweredOn',
    shouldShowPermissionModal: !isPermitted || UNUSABLE.includes(adapter),
    locationPermission,
  };
}
