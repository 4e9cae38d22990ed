/*
 * Keeps hold of the connection to one named tag while its screen is in use. A focus starts a
 * search, which connects directly to a device already known or else scans for a limited time, with
 * discoveries leading to the same connect step. A blur aborts the search through a signal made
 * anew for each focus. The device is dropped when it disconnects or Bluetooth goes off.
 */
import { findDeviceNamed, useLuggoProBluetooth } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { useOnFocusChange } from '@tarvo/core/navigation/useOnFocusChange';
import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

const debug = debugLogger('tarvo:app:screens:LuggoProHealthCheckScreen');

const SCAN_MS = 3000;

/** At every focus, and whenever Bluetooth has been off, looks for the tag among the connected devices, and failing that briefly nearby. */
export function useTagConnection(deviceName: string | null | undefined, onDisconnected: () => void) {
  const [device, setDevice] = useState<BluetoothDevice>();
  // A ref, not state, because discoveries can arrive again before a render, and a second
  // connection attempt must already see it.
  const isConnecting = useRef(false);
  const focus = useRef<AbortController>(undefined);
  const scanEnd = useRef<ReturnType<typeof setTimeout>>(undefined);

  const {
    isScanning,
    isConnectedDevicesLoading,
    startScanning,
    stopScanning,
    getConnectedDevices,
    connectDevice,
  } = useLuggoProBluetooth({
    onDiscoveredDevices: (devices) => void connect(findDeviceNamed(devices, deviceName)),
    onBluetoothDisabled() {
      setDevice(undefined);
      // Searches again only during a focus: before the first one there is no controller, and after
      // a blur its signal is aborted.
      if (focus.current?.signal.aborted === false) void search(focus.current.signal);
    },
  });

  async function connect(found: BluetoothDevice | undefined) {
    if (!found || isConnecting.current) return;
    isConnecting.current = true;
    try {
      setDevice(await connectDevice(found, focus.current?.signal));
      // The tag is found, so the rest of the scan time is not needed.
      stopScanning();
    } catch (error) {
      debug('Connection error:', error);
    }
    // Reached after success and failure alike. If it stayed true, later discoveries would be
    // ignored.
    isConnecting.current = false;
  }

  /** Begins once Bluetooth is on. */
  async function search(signal: AbortSignal) {
    const connected = findDeviceNamed(await getConnectedDevices(), deviceName);
    // The screen may have lost focus during the wait, and a scan started now would have missed its
    // abort.
    if (signal.aborted) return;
    if (connected) return connect(connected);

    startScanning();
    // A search can begin while an earlier one's timeout is pending, which would otherwise cut the
    // new scan short.
    clearTimeout(scanEnd.current);
    scanEnd.current = setTimeout(stopScanning, SCAN_MS);
    signal.addEventListener('abort', () => {
      clearTimeout(scanEnd.current);
      stopScanning();
    });
  }

  useOnFocusChange({
    onFocus() {
      focus.current = new AbortController();
      void search(focus.current.signal);
    },
    onBlur: () => focus.current?.abort(),
  });

  // An effect event sees the latest onDisconnected, so the subscription below need not be renewed
  // when the callback changes.
  const lose = useEffectEvent(() => {
    setDevice(undefined);
    onDisconnected();
  });
  useEffect(() => device && bluetooth.onDisconnect(device.id, () => lose()), [device]);

  return { device, isScanning, isSearching: isScanning || isConnectedDevicesLoading };
}
