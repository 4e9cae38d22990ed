import { useEffect } from 'react';
import { isBluetoothPoweredOn, startBluetooth, waitForStableBluetoothState } from './adapter';

/** Starting the central makes iOS ask for permission. Without the automatic set-up, the first question does. */
export function useBluetooth(isSetUpAutomatically = true) {
  useEffect(() => {
    if (isSetUpAutomatically) startBluetooth();
  }, [isSetUpAutomatically]);

  return { isBluetoothPoweredOn, waitForStableBluetoothState };
}
