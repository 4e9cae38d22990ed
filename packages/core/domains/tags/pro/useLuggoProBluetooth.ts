/*
 * Gives a component its scan and its list of connected tags as React state, next to the functions
 * that talk to a tag. Scans and listings belong to the component and end with it, through the
 * stored stop function and an abort signal. Connections are kept elsewhere and survive it, so
 * unmounting disconnects nothing.
 */
import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useEffect, useRef, useState } from 'react';
import { waitForPower } from '../../../device/bluetooth/adapter';
import { requestBluetoothPermission } from '../../../device/permissionChecks';
import { debugLogger } from '../../../logging/debugLogger';
import { useLatest } from '../../../storage/useLatest';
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
  /**
   * Gets the whole list found so far, not just the newest tag.
   */
  onDiscoveredDevices?(devices: BluetoothDevice[]): void;
  onBluetoothDisabled?(): void;
}

/**
 * A missing or empty name finds nothing, so a device without a name is never matched by accident.
 */
export const findDeviceNamed = (devices: BluetoothDevice[] | undefined, name?: string | null) =>
  name ? devices?.find((device) => device.name === name) : undefined;

/**
 * Undefined means that the component has gone; an empty list means that power could not be had or
 * a call failed. The caller stores only the second.
 */
async function listWhenPowered(signal: AbortSignal) {
  if (signal.aborted) return undefined;
  try {
    // The tag may have been paired on another phone, so nothing may have asked yet on this one.
    await requestBluetoothPermission();
    if (!(await waitForPower(signal))) return signal.aborted ? undefined : [];
    return await bluetooth.connectedDevices(UUID_SERVICE);
  } catch (error) {
    debug('Listing error:', error);
    return [];
  }
}

/** A scan or a listing waits for Bluetooth to be on. Both end with the component. */
export function useLuggoProBluetooth(callbacks: Callbacks = {}) {
  const [isScanning, setIsScanning] = useState(false);
  const [discoveredDevices, setDiscoveredDevices] = useState<BluetoothDevice[]>([]);
  const [connectedDevices, setConnectedDevices] = useState<BluetoothDevice[]>([]);
  // A count and not a flag, because listings can overlap: when the first of two ends, it drops
  // from 2 to 1 and loading stays true.
  const [listingCount, setListingCount] = useState(0);
  const stopScan = useRef<() => void>(undefined);
  const lifetime = useRef(new AbortController());
  const latest = useLatest(callbacks);

  useEffect(() => {
    // Each run of the effect needs a new controller, since an aborted one stays aborted and would
    // end every later listing at once.
    const controller = new AbortController();
    lifetime.current = controller;
    const unsubscribe = bluetooth.onStateChange((state) => {
      // Read through the ref, so the newest callback is called without subscribing again on each
      // render.
      if (state === 'poweredOff') latest.current.onBluetoothDisabled?.();
    });
    return () => {
      controller.abort();
      unsubscribe();
      stopScan.current?.();
      stopScan.current = undefined;
    };
  }, [latest]);

  function startScanning() {
    // A second start while one is active keeps the running scan and the tags it has found.
    if (stopScan.current) return;
    setIsScanning(true);
    setDiscoveredDevices([]);
    stopScan.current = scanForTags((devices) => {
      setDiscoveredDevices(devices);
      latest.current.onDiscoveredDevices?.(devices);
    });
  }

  function stopScanning() {
    stopScan.current?.();
    // Without this, startScanning() would take the ended scan for an active one and return.
    stopScan.current = undefined;
    setIsScanning(false);
  }

  /** Never rejects. Gives nothing when the component went away first. */
  async function getConnectedDevices() {
    setListingCount((count) => count + 1);
    const devices = await listWhenPowered(lifetime.current.signal);
    // After an unmount there is no list, and the state is left as it was.
    if (devices) setConnectedDevices(devices);
    setListingCount((count) => count - 1);
    return devices;
  }

  async function findAndConnectDevice(name: string) {
    // Searches only devices that are connected already, and gives undefined if the name is not
    // among them. connectDevice() still has to run, as it sets up the manager that later requests
    // need, and it may reject.
    const device = findDeviceNamed(await getConnectedDevices(), name);
    return device && connectDevice(device);
  }

  return {
    isScanning,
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
