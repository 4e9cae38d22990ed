/*
 * Runs the checks for pairing one after the other and stops at the first that fails; its name
 * tells the caller which sheet to open, and undefined means that nothing stands in the way.
 */
import { requestBluetoothPermission, requestLocationPermission } from '@tarvo/core/device/permissionChecks';
import { isIOS } from '@tarvo/core/device/platform';
import { debugLogger } from '@tarvo/core/logging/debugLogger';

const debug = debugLogger('tarvo:app:screens:LuggoProRegistrationScreen:RegistrationSteps');

export type PairingObstacle = 'bluetooth' | 'location';

/** Asks for what pairing needs, and names the first thing that is missing. */
export async function findPairingObstacle(
  isBluetoothPoweredOn: () => Promise<boolean>,
): Promise<PairingObstacle | undefined> {
  try {
    if (!(await isBluetoothPoweredOn())) return 'bluetooth';
    const isBluetoothPermissionGranted = await requestBluetoothPermission();
    debug('isBluetoothPermissionGranted', isBluetoothPermissionGranted);
    if (!isBluetoothPermissionGranted) return 'bluetooth';
    // On iOS the checks end here, so the location permission is requested on other platforms only.
    if (isIOS()) return undefined;

    const isLocationPermissionGranted = await requestLocationPermission();
    debug('isLocationPermissionGranted', isLocationPermissionGranted);
    return isLocationPermissionGranted ? undefined : 'location';
  } catch (error) {
    // A check that throws is reported as a bluetooth obstacle, so the caller gets a sheet to open
    // instead of a rejected promise.
    console.warn('Error checking bluetooth status:', error);
    return 'bluetooth';
  }
}
