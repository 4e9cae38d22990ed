import type { LuggoTag } from '@tarvo/api/records';
import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { atom } from 'jotai';
import { debugLogger } from '../../../logging/debugLogger';
import { globalStore } from '../../../storage/globalStore';
import { LuggoProPeripheralManager } from './LuggoProPeripheralManager';

const debug = debugLogger('tarvo:core:hooks:useLuggoProBluetooth');

/** Auto-connect waits for ever for a tag that has gone out of range. */
const CONNECTION_TIME_LIMIT_MS = 30_000;
const NO_MANAGER = 'Peripheral manager not found';

/** By device id. Connections outlive the screens that made them. */
const managedAtom = atom(
  () => new Map<string, { name?: string; manager: LuggoProPeripheralManager; unwatch(): void }>(),
);

const managed = () => globalStore.get(managedAtom);

/** The ids of the devices that are being updated. */
const updatingAtom = atom(() => new Set<string>());

const updating = () => globalStore.get(updatingAtom);

function managerOf({ id }: BluetoothDevice) {
  const manager = managed().get(id)?.manager;
  if (!manager) debug(NO_MANAGER);
  return manager;
}

/** Forgets what the tag has proved and told, so that the next request starts with a new challenge. */
function dropManager({ id }: BluetoothDevice) {
  const entry = managed().get(id);
  managed().delete(id);
  entry?.unwatch();
  entry?.manager.close();
}

/**
 * Keeps everybody else from the tag while new firmware goes onto it, wherever the traveller goes meanwhile. The old
 * version is forgotten, and the new firmware has to pass its own challenge.
 */
export async function whileUpdating<Result>(device: BluetoothDevice, update: () => Promise<Result>) {
  updating().add(device.id);
  dropManager(device);
  try {
    return await update();
  } finally {
    updating().delete(device.id);
  }
}

/** Never rejects. Also ends an attempt to connect. */
export async function disconnectDevice(device: BluetoothDevice) {
  if (updating().has(device.id)) return device;
  dropManager(device);
  await bluetooth.disconnect(device.id).catch((error) => debug('Could not disconnect:', error));
  return device;
}

/** A tag does not advertise while it is connected, so its next owner's phone could not find it. */
export function letGoOfTag({ deviceName }: Pick<LuggoTag, 'deviceName'>) {
  if (!deviceName) return;
  for (const [id, { name }] of managed()) if (name === deviceName) void disconnectDevice({ id, name });
}

function manage(device: BluetoothDevice) {
  if (managed().has(device.id)) return;
  const unwatch = bluetooth.onDisconnect(device.id, () => {
    debug('Device disconnected:', device.name);
    dropManager(device);
  });
  managed().set(device.id, { name: device.name, manager: new LuggoProPeripheralManager(device), unwatch });
}

async function connectAfresh(device: BluetoothDevice, signal?: AbortSignal) {
  if (signal?.aborted) throw new Error('Nobody waits for the tag');
  dropManager(device);
  let giveUp = () => {};
  let timer: ReturnType<typeof setTimeout> | undefined;
  try {
    await new Promise((resolve, reject) => {
      giveUp = () => reject(new Error('The tag is out of reach'));
      timer = setTimeout(giveUp, CONNECTION_TIME_LIMIT_MS);
      signal?.addEventListener('abort', giveUp);
      bluetooth.connect(device.id).then(resolve, reject);
    });
  } catch (error) {
    void disconnectDevice(device);
    throw error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', giveUp);
  }
}

/**
 * A device must pass through here before it is asked anything, also one that is connected already. Whoever may leave
 * gives a signal: an attempt left running would break off the next one as it fails, or hide the tag from its search.
 */
export async function connectDevice(device: BluetoothDevice, signal?: AbortSignal) {
  debug('Connecting to device:', device.name);
  if (updating().has(device.id)) throw new Error('The tag is being updated');
  if (!(await bluetooth.isConnected(device.id))) await connectAfresh(device, signal);
  manage(device);
  debug('Connected to device:', device.name);
  return device;
}

export const getTagFirmwareVersion = async (device: BluetoothDevice) =>
  managerOf(device)?.getTagFirmwareVersion() ?? null;

export const requestActivation = async (device: BluetoothDevice) =>
  managerOf(device)?.requestActivation() ?? false;

export async function requestHealthCheck(device: BluetoothDevice) {
  const manager = managerOf(device);
  if (!manager) throw new Error(NO_MANAGER);
  return manager.requestHealthCheck();
}
