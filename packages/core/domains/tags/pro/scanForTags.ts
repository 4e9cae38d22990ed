import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { debugLogger } from '../../../logging/debugLogger';
import { UUID_SERVICE } from './frames';

const debug = debugLogger('tarvo:core:hooks:useLuggoProBluetooth');

/**
 * Scans whenever Bluetooth is on, until stopped. Reports all the tags found so far each time it finds another, the connected
 * ones included.
 */
export function scanForTags(onFound: (devices: BluetoothDevice[]) => void) {
  let found: BluetoothDevice[] = [];
  let stopScan: (() => void) | undefined;

  function add(device: BluetoothDevice) {
    if (!device.name || found.some(({ id }) => id === device.id)) return;
    found = [...found, device];
    onFound(found);
  }

  function pause() {
    stopScan?.();
    stopScan = undefined;
  }

  /** Most tags stop advertising once they are connected, and a connection outlasts the flow that made it. */
  async function addConnected() {
    for (const device of await bluetooth.connectedDevices(UUID_SERVICE)) {
      // Android lists the traveller's watch too, and what is found is looked up at the tag service by its name.
      if ((await bluetooth.isConnected(device.id)) && stopScan) add(device);
    }
  }

  const onError = (error: unknown) => debug('Scanning error:', error);
  const unsubscribe = bluetooth.onStateChange(
    (state) => {
      if (state !== 'poweredOn') return pause();
      if (stopScan) return;
      stopScan = bluetooth.scan(UUID_SERVICE, add, onError);
      addConnected().catch(onError);
    },
    { reportsCurrent: true },
  );

  return () => {
    unsubscribe();
    pause();
  };
}
