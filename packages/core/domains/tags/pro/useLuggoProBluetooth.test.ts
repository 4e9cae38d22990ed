/*
 * Renders the hook against simulated Bluetooth, permissions and dialogs, and changes the adapter's
 * state while a listing or a scan is pending. What the hook returns shows the state a component
 * would see, and the device log shows whether the platform was really asked. Work that is meant to
 * stay pending is started without being awaited.
 */
import { bluetooth } from '@tarvo/platform/bluetooth';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { act, renderHook } from '@testing-library/react-native';
import { useLuggoProBluetooth } from './useLuggoProBluetooth';

const { adapter, keepInRange } = simulatedBluetooth;

beforeEach(allowBluetooth);

test.each([
  ['Allow', ['LGP-0001']],
  ['Don’t allow', []],
])('a phone on which no tag was paired is asked before its tags are listed: %s', async (answer, names) => {
  simulatedPermissions.bluetoothConnect.set('denied');
  simulatedBluetooth.connected.set(['LGP-0001']);
  const { result } = await renderHook(() => useLuggoProBluetooth());
  // The listing cannot end until the dialog is answered, so awaiting it here would hang the test.
  await act(async () => void result.current.getConnectedDevices());
  expect(deviceLog('bluetooth.connectedDevices')).toEqual([]);

  await act(async () => simulatedDialogs.press(answer));
  expect(result.current.connectedDevices.map(({ name }) => name)).toEqual(names);
  // The number of names doubles as the number of listings: one after "Allow", none after a
  // refusal.
  expect(deviceLog('bluetooth.connectedDevices')).toHaveLength(names.length);
});

// Powered off can still change, so the listing stays pending. Unauthorized ends it, and loading
// with it.
test.each([
  ['poweredOff', true],
  ['unauthorized', false],
] as const)('with Bluetooth %s the list of connected tags is waited for: %s', async (state, isLoading) => {
  adapter.set(state);
  const { result } = await renderHook(() => useLuggoProBluetooth());
  await act(async () => void result.current.getConnectedDevices());
  expect(result.current.isConnectedDevicesLoading).toBe(isLoading);
});

test('a scan waits for Bluetooth, and lists each tag once', async () => {
  const onDiscoveredDevices = jest.fn();
  adapter.set('poweredOff');
  keepInRange(['LGP-0001']);
  const { result } = await renderHook(() => useLuggoProBluetooth({ onDiscoveredDevices }));
  await act(async () => result.current.startScanning());
  // Scanning counts as on from the moment it is asked for, even though no scan runs yet.
  expect(result.current).toMatchObject({ isScanning: true, discoveredDevices: [] });

  await act(async () => adapter.set('poweredOn'));
  await act(async () => keepInRange(['LGP-0001', 'LGP-0002']));
  expect(result.current.discoveredDevices.map(({ name }) => name)).toEqual(['LGP-0001', 'LGP-0002']);
  // One call for each new tag. LGP-0001 is in range again the second time, but a known id reports
  // nothing.
  expect(onDiscoveredDevices).toHaveBeenCalledTimes(2);
});

test('a scan lists the tags that the app has connected, and no device of another app', async () => {
  // With nothing in range, the tag can only come from the list of connected devices.
  keepInRange([]);
  simulatedBluetooth.connected.set(['LGP-0001']);
  // Both are listed as connected, but the simulator holds only LGP-0001 as connected, so the check
  // of each device leaves the watch out.
  const devices = ['LGP-0001', 'Watch'].map((name) => ({ id: name, name }));
  jest.spyOn(bluetooth, 'connectedDevices').mockResolvedValueOnce(devices);
  const { result } = await renderHook(() => useLuggoProBluetooth());
  await act(async () => result.current.startScanning());
  expect(result.current.discoveredDevices.map(({ name }) => name)).toEqual(['LGP-0001']);
});

test.each(['stopped', 'unmounted'])(
  'a scan that was %s while Bluetooth was off never starts',
  async (ending) => {
    adapter.set('poweredOff');
    const { result, unmount } = await renderHook(() => useLuggoProBluetooth());
    await act(async () => result.current.startScanning());
    // Either ending removes the listener for the adapter's state, so the power coming on
    // afterwards has nothing to start.
    if (ending === 'stopped') await act(async () => result.current.stopScanning());
    else await unmount();

    await act(async () => adapter.set('poweredOn'));
    expect(deviceLog('bluetooth.scan')).toEqual([]);
  },
);
