/*
 * Lets a component scan for tags, list the connected ones and connect to them, and holds the state
 * that goes with it. `startScanning` only stores a new object; the effect that depends on it runs
 * the scan, and what is found returns through `onFound` to the state and the caller's callback.
 * Listings wait under an abort signal that fires at unmount. The remaining connection functions
 * are handed on unchanged.
 */
import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { waitForPower } from '../../bluetooth/adapter';
import { debugLogger } from '../../logging/debugLogger';
import {
  connectDevice,
  disconnectDevice,
  getTagFirmwareVersion,
  requestActivation,
  requestHealthCheck,
} from './connections';
import { UUID_SERVICE } from './frames';
import { scanForTags } from './scanForTags';

const debug = debugLogger('tarvo:core:hooks:useLuggoProBluetooth');

interface Callbacks {
  onDiscoveredDevices?(devices: BluetoothDevice[]): void;
  onBluetoothDisabled?(): void;
}

/**
 * Without the check, a missing name could match a device that has none.
 */
export const findDeviceNamed = (devices: BluetoothDevice[] | undefined, name?: string | null) =>
  name ? devices?.find((device) => device.name === name) : undefined;

/**
 * Undefined means that the wait ended without power. A failed listing gives an empty array
 * instead, so callers can tell the two apart.
 */
async function listWhenPowered(signal: AbortSignal) {
  if (!(await waitForPower(signal))) return undefined;
  return bluetooth.connectedDevices(UUID_SERVICE).catch((error) => {
    debug('Listing error:', error);
    return [];
  });
}

/** A scan or a listing waits for Bluetooth to be on. Both end with the component. */
export function useLuggoProBluetooth({ onDiscoveredDevices, onBluetoothDisabled }: Callbacks = {}) {
  // A new object for each scan, so that stopping and starting at once begins afresh.
  const [scan, setScan] = useState<object>();
  const [discoveredDevices, setDiscoveredDevices] = useState<BluetoothDevice[]>([]);
  const [connectedDevices, setConnectedDevices] = useState<BluetoothDevice[]>([]);
  const [listingCount, setListingCount] = useState(0);
  // A ref changes at once, the scan state only with the next render. So a second start in the same
  // tick is ignored, and devices reported after a stop are dropped.
  const isScanWanted = useRef(false);
  const lifetime = useRef(new AbortController());

  const onFound = useEffectEvent((devices: BluetoothDevice[]) => {
    if (!isScanWanted.current) return;
    setDiscoveredDevices(devices);
    onDiscoveredDevices?.(devices);
  });
  // What `scanForTags` returns becomes the cleanup, which React runs when `scan` changes and at
  // unmount.
  useEffect(() => scan && scanForTags((devices) => onFound(devices)), [scan]);

  const onPowerOff = useEffectEvent(() => onBluetoothDisabled?.());
  useEffect(() => bluetooth.onStateChange((state) => state === 'poweredOff' && onPowerOff()), []);

  // Made afresh at each mount: Strict Mode runs the cleanup and mounts again with the same refs,
  // and an aborted controller would end later waits.
  useEffect(() => {
    const controller = new AbortController();
    lifetime.current = controller;
    return () => controller.abort();
  }, []);

  function startScanning() {
    if (isScanWanted.current) return;
    isScanWanted.current = true;
    setDiscoveredDevices([]);
    setScan({});
  }

  function stopScanning() {
    isScanWanted.current = false;
    setScan(undefined);
  }

  /** Never rejects. Gives nothing when the component went away first. */
  async function getConnectedDevices() {
    // A count, since listings may overlap: with a boolean, the first to end would hide that the
    // second still runs.
    setListingCount((count) => count + 1);
    const devices = await listWhenPowered(lifetime.current.signal);
    if (devices) setConnectedDevices(devices);
    setListingCount((count) => count - 1);
    return devices;
  }

  async function findAndConnectDevice(name: string) {
    // Searches the returned list, as the `connectedDevices` of this closure is still that of an
    // earlier render.
    const device = findDeviceNamed(await getConnectedDevices(), name);
    return device && connectDevice(device);
  }

  return {
    isScanning: scan !== undefined,
    isConnectedDevicesLoading: listingCount > 0,
    connectedDevices,
    discoveredDevices,
    startScanning,
    stopScanning,
    getConnectedDevices,
    findAndConnectDevice,
    connectDevice,
    disconnectDevice,
    getTagFirmwareVersion,
    requestActivation,
    requestHealthCheck,
  };
}
