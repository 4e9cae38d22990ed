export const ADAPTER_STATES = [
  'poweredOn',
  'poweredOff',
  'unauthorized',
  'unsupported',
  'resetting',
  'unknown',
] as const;

export type AdapterState = (typeof ADAPTER_STATES)[number];

export interface BluetoothDevice {
  id: string;
  /** As advertised. */
  name?: string;
}

/** Identifiers are in lower case. */
export interface Characteristic {
  deviceId: string;
  service: string;
  uuid: string;
}

/**
 * The app's one Bluetooth LE central. Whatever takes a listener gives the function that removes it.
 * Without Bluetooth's permission on Android, only the first three calls work.
 */
export interface BluetoothPort {
  /** Any other call does this too. On iOS it is what makes the system ask for permission. */
  start(): Promise<void>;
  state(): Promise<AdapterState>;
  onStateChange(listener: (state: AdapterState) => void, options?: { reportsCurrent?: boolean }): () => void;
  /** At low latency and without duplicate reports, though a device may still be reported again. */
  scan(
    service: string,
    onDevice: (device: BluetoothDevice) => void,
    onError: (error: unknown) => void,
  ): () => void;
  /** Connected to the system, by this app or another. Android also lists those that do not offer the service. */
  connectedDevices(service: string): Promise<BluetoothDevice[]>;
  isConnected(deviceId: string): Promise<boolean>;
  /** With auto-connect: waits for as long as the device is out of range. */
  connect(deviceId: string): Promise<void>;
  disconnect(deviceId: string): Promise<void>;
  onDisconnect(deviceId: string, listener: () => void): () => void;
  /** Like the two calls below, rejects when the device keeps silent for ten seconds. */
  discover(deviceId: string): Promise<Characteristic[]>;
  /** Resolves once the device has begun to notify. */
  subscribe(characteristic: Characteristic, listener: (value: Uint8Array) => void): Promise<() => void>;
  /** With response. */
  write(characteristic: Characteristic, value: Uint8Array): Promise<void>;
}
