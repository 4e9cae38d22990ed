import { findDeviceNamed, useLuggoProBluetooth } from '@tarvo/core/domains/tags/pro/useLuggoProBluetooth';
import { debugLogger } from '@tarvo/core/logging/debugLogger';
import { bluetooth } from '@tarvo/platform/bluetooth';
import type { BluetoothDevice } from '@tarvo/platform/bluetooth/types';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useWhileFocused } from '../../hooks/useWhileFocused';

const debug = debugLogger('tarvo:app:screens:LuggoProHealthCheckScreen');

const SCAN_MS = 3000;

/** At every focus, looks for the tag among the connected devices, and failing that briefly nearby. */
export function useTagConnection(deviceName: string | null | undefined, onDisconnected: () => void) {
  const [device, setDevice] = useState<BluetoothDevice>();
  const isConnecting = useRef(false);
  const focus = useRef<AbortSignal>(undefined);

  const {
    isScanning,
    isConnectedDevicesLoading,
    startScanning,
    stopScanning,
    getConnectedDevices,
    connectDevice,
  } = useLuggoProBluetooth({
    onDiscoveredDevices: (devices) => void connect(findDeviceNamed(devices, deviceName)),
    onBluetoothDisabled: () => setDevice(undefined),
  });

  async function connect(found: BluetoothDevice | undefined) {
    if (!found || isConnecting.current) return;
    isConnecting.current = true;
    try {
      setDevice(await connectDevice(found, focus.current));
      stopScanning();
    } catch (error) {
      debug('Connection error:', error);
    }
    isConnecting.current = false;
  }

  useWhileFocused(async (signal) => {
    focus.current = signal;
    const connected = findDeviceNamed(await getConnectedDevices(), deviceName);
    if (signal.aborted) return;
    if (connected) return connect(connected);

    startScanning();
    const timer = setTimeout(stopScanning, SCAN_MS);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      stopScanning();
    });
  });

  const lose = useEffectEvent(() => {
    setDevice(undefined);
    onDisconnected();
  });
  useEffect(() => device && bluetooth.onDisconnect(device.id, () => lose()), [device]);

  return { device, isScanning, isSearching: isScanning || isConnectedDevicesLoading };
}
