import BleManager, { BleScanMode, BleState, type Peripheral } from 'react-native-ble-manager';
import { assertPermitted } from './assertPermitted';
import type { AdapterState, BluetoothPort } from './types';

const STATES: Record<BleState, AdapterState> = {
  [BleState.On]: 'poweredOn',
  [BleState.Off]: 'poweredOff',
  [BleState.TurningOff]: 'poweredOff',
  [BleState.TurningOn]: 'resetting',
  [BleState.Resetting]: 'resetting',
  [BleState.Unauthorized]: 'unauthorized',
  [BleState.Unsupported]: 'unsupported',
  [BleState.Unknown]: 'unknown',
};

const SILENCE_LIMIT_MS = 10_000;

let started: Promise<void> | undefined;
/** The devices that this app has connected. */
const held = new Set<string>();
/** The library has one scan for all callers. */
let scanCount = 0;
let lastDiscovery: Promise<unknown> = Promise.resolve();

function start() {
  if (!started) {
    BleManager.onDisconnectPeripheral(({ peripheral }) => void held.delete(peripheral));
    started = BleManager.start({ showAlert: false });
  }
  return started;
}

async function central() {
  await assertPermitted();
  await start();
  return BleManager;
}

/** Needs no permission. The library refuses to start on a phone without Bluetooth. */
const state = () =>
  start()
    .then(() => BleManager.checkState())
    .then(
      (current) => STATES[current],
      (): AdapterState => 'unsupported',
    );

const deviceOf = ({ id, name, advertising }: Peripheral) => ({ id, name: advertising?.localName ?? name });

/** The library leaves some calls unanswered, and a tag's later requests wait for the earlier ones. */
function unlessSilent<Answer>(call: Promise<Answer>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const silence = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Bluetooth did not answer')), SILENCE_LIMIT_MS);
  });
  return Promise.race([call, silence]).finally(() => clearTimeout(timer));
}

export const bluetooth: BluetoothPort = {
  start,
  state,
  onStateChange(listener, { reportsCurrent = false } = {}) {
    let latest: AdapterState | undefined;
    let isOver = false;
    // The library also emits the state whenever anyone asks for it.
    function report(reported: AdapterState) {
      const isWanted = latest ? reported !== latest : reportsCurrent;
      latest = reported;
      if (isWanted && !isOver) listener(reported);
    }
    const subscription = BleManager.onDidUpdateState((event) => report(STATES[event.state]));
    void state().then((current) => latest ?? report(current));
    return () => {
      isOver = true;
      subscription.remove();
    };
  },
  scan(service, onDevice, onError) {
    const subscription = BleManager.onDiscoverPeripheral((peripheral) => onDevice(deviceOf(peripheral)));
    const options = { serviceUUIDs: [service], allowDuplicates: false, scanMode: BleScanMode.LowLatency };
    scanCount += 1;
    central()
      .then((manager) => manager.scan(options))
      .catch(onError);
    return () => {
      subscription.remove();
      scanCount -= 1;
      if (scanCount > 0) return;
      central()
        .then((manager) => manager.stopScan())
        .catch(onError);
    };
  },
  async connectedDevices(service) {
    const manager = await central();
    // iOS leaves out a device that the library has not met, such as one from before a restart, but meets it so.
    await manager.getConnectedPeripherals([service]);
    return (await manager.getConnectedPeripherals([service])).map(deviceOf);
  },
  async isConnected(deviceId) {
    const manager = await central();
    // On Android the library speaks for every app on the phone.
    return held.has(deviceId) && manager.isPeripheralConnected(deviceId);
  },
  async connect(deviceId) {
    await (await central()).connect(deviceId, { autoconnect: true });
    held.add(deviceId);
  },
  disconnect: async (deviceId) => (await central()).disconnect(deviceId),
  onDisconnect(deviceId, listener) {
    const subscription = BleManager.onDisconnectPeripheral(({ peripheral }) => {
      if (peripheral === deviceId) listener();
    });
    return () => subscription.remove();
  },
  async discover(deviceId) {
    const manager = await central();
    // In turn: on iOS the library mixes up devices that offer the same service, and one of them would never answer.
    const discovery = lastDiscovery.then(() => unlessSilent(manager.retrieveServices(deviceId)));
    lastDiscovery = discovery.catch(() => {});
    const { characteristics = [] } = await discovery;
    return characteristics.map(({ service, characteristic }) => ({
      deviceId,
      service: service.toLowerCase(),
      uuid: characteristic.toLowerCase(),
    }));
  },
  async subscribe({ deviceId, service, uuid }, listener) {
    const manager = await central();
    await unlessSilent(manager.startNotification(deviceId, service, uuid));
    const subscription = BleManager.onDidUpdateValueForCharacteristic(
      ({ peripheral, characteristic, value }) => {
        if (peripheral === deviceId && characteristic.toLowerCase() === uuid)
          listener(Uint8Array.from(value));
      },
    );
    return () => subscription.remove();
  },
  async write({ deviceId, service, uuid }, value) {
    const manager = await central();
    await unlessSilent(manager.write(deviceId, service, uuid, [...value]));
  },
};
