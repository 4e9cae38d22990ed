import { bluetooth } from '@tarvo/platform/bluetooth/index.web';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { TAG_SERVICE } from '@tarvo/platform/bluetooth/tagFirmware.web';
import type { AdapterState, BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { simulatedEvent } from '@tarvo/platform/simulator/simulatedValue';
import { addNativeModule, endProcess, isAndroid } from '../nativeModule';

const STATES: Record<AdapterState, string> = {
  poweredOn: 'on',
  poweredOff: 'off',
  resetting: 'turning_on',
  unauthorized: 'unauthorized',
  unsupported: 'unsupported',
  unknown: 'unknown',
};

const discoveries = simulatedEvent<object>();
const stateChanges = simulatedEvent<{ state: string }>();
const disconnections = simulatedEvent<{ peripheral: string }>();
const values = simulatedEvent<{ peripheral: string; characteristic: string; value: number[] }>();

const listenTo =
  <Event>({ subscribe }: { subscribe(listener: (event: Event) => void): () => void }) =>
  (listener: (event: Event) => void) => ({ remove: subscribe(listener) });

type Callback = (error: string | null, result?: unknown) => void;

/** The library calls back later, with an error first. */
function answer(callback: Callback, work: () => unknown) {
  Promise.resolve()
    .then(work)
    .then(
      (result) => callback(null, result),
      (error) => callback(String(error)),
    );
}

/** The library does not catch what the system throws. */
function needPermission(name: 'bluetoothScan' | 'bluetoothConnect') {
  if (isAndroid && simulatedPermissions[name].get() !== 'granted')
    endProcess(`SecurityException: Bluetooth used without the permission ${name}`);
}

const peripheralOf = ({ id, name }: BluetoothDevice) => ({ id, name, advertising: { localName: name } });
const currentState = () => STATES[simulatedBluetooth.adapter.get()];

let stopScan = () => {};

addNativeModule('BleManager', {
  onDiscoverPeripheral: listenTo(discoveries),
  onDidUpdateState: listenTo(stateChanges),
  onDisconnectPeripheral: listenTo(disconnections),
  onDidUpdateValueForCharacteristic: listenTo(values),
  start: (_options: object, callback: Callback) => answer(callback, bluetooth.start),
  checkState(callback: (state: string) => void) {
    stateChanges.emit({ state: currentState() });
    callback(currentState());
  },
  scan: ({ serviceUUIDs }: { serviceUUIDs: string[] }, callback: Callback) =>
    answer(callback, () => {
      needPermission('bluetoothScan');
      const found = (device: BluetoothDevice) => discoveries.emit(peripheralOf(device));
      stopScan = bluetooth.scan(serviceUUIDs[0] ?? TAG_SERVICE, found, console.error);
    }),
  stopScan: (callback: Callback) => answer(callback, () => stopScan()),
  getConnectedPeripherals: ([service = TAG_SERVICE]: string[], callback: Callback) =>
    answer(callback, async () => {
      needPermission('bluetoothConnect');
      return (await bluetooth.connectedDevices(service)).map(peripheralOf);
    }),
  connect: (id: string, _options: object, callback: Callback) =>
    answer(callback, () => bluetooth.connect(id)),
  disconnect: (id: string, _isForced: boolean, callback: Callback) =>
    answer(callback, () => bluetooth.disconnect(id)),
  retrieveServices: (id: string, _services: string[], callback: Callback) =>
    answer(callback, async () => ({
      characteristics: (await bluetooth.discover(id)).map(({ service, uuid }) => ({
        service: service.toUpperCase(),
        characteristic: uuid.toUpperCase(),
      })),
    })),
  startNotification: (deviceId: string, service: string, uuid: string, callback: Callback) =>
    answer(callback, async () => {
      await bluetooth.subscribe({ deviceId, service, uuid }, (frame) =>
        values.emit({ peripheral: deviceId, characteristic: uuid, value: [...frame] }),
      );
    }),
  write: (
    deviceId: string,
    service: string,
    uuid: string,
    data: number[],
    _maxByteSize: number,
    callback: Callback,
  ) => answer(callback, () => bluetooth.write({ deviceId, service, uuid }, Uint8Array.from(data))),
});

simulatedBluetooth.adapter.subscribe(() => stateChanges.emit({ state: currentState() }));

let connected = simulatedBluetooth.connected.get();
simulatedBluetooth.connected.subscribe((names) => {
  const dropped = connected.filter((name) => !names.includes(name));
  connected = names;
  for (const peripheral of dropped) disconnections.emit({ peripheral });
});
