/*
 * Runs the phone's Bluetooth port against a mock that copies the library's awkward habits:
 * repeated state reports, incomplete lists, and calls that never settle. The tests check that the
 * port hides these from its callers. The port is loaded once, so what it holds and whether it has
 * started carry over between tests; only the mock's calls, state and known devices are reset.
 */
import { allowBluetooth } from '@tarvo/testing/bluetooth';

const TAG = { id: 'A1', name: 'LGP-0001' };

/** Follows the library's native code: it keeps a list of devices, and reports its state whenever that is read. */
const mockLibrary = {
  calls: [] as string[],
  state: 'on',
  known: new Set<string>(),
  listeners: new Set<(event: { state: string }) => void>(),
  async start() {},
  // Emits before it answers, so merely asking for the state also reaches the listeners.
  async checkState() {
    mockLibrary.report();
    return mockLibrary.state;
  },
  report() {
    for (const listener of mockLibrary.listeners) listener({ state: mockLibrary.state });
  },
  onDidUpdateState(listener: (event: { state: string }) => void) {
    mockLibrary.listeners.add(listener);
    return { remove: () => mockLibrary.listeners.delete(listener) };
  },
  // The first call leaves the tag out but makes it known, so only a second call lists it. That is
  // why the port asks twice.
  async getConnectedPeripherals() {
    mockLibrary.calls.push('getConnectedPeripherals');
    const listed = mockLibrary.known.has(TAG.id) ? [TAG] : [];
    mockLibrary.known.add(TAG.id);
    return listed;
  },
  isPeripheralConnected: async () => true,
  async connect() {},
  /** On iOS a second discovery of the same service takes the place of the first. */
  latestDiscovery: '',
  // The pause lets a discovery started at the same time take over `latestDiscovery`; the earlier
  // one then never settles.
  async retrieveServices(id: string) {
    mockLibrary.latestDiscovery = id;
    await Promise.resolve();
    if (mockLibrary.latestDiscovery !== id) await new Promise(() => {});
    return { characteristics: [{ service: 'AB', characteristic: `C${id}` }] };
  },
  write: () => new Promise(() => {}),
  onDisconnectPeripheral: (listener: (event: { peripheral: string }) => void) => {
    // Keeps the listener that the port registers as it starts, so a test can drop a connection.
    mockLibrary.drop = listener;
  },
  drop: (_event: { peripheral: string }) => {},
};
jest.mock('react-native-ble-manager', () => ({
  __esModule: true,
  default: mockLibrary,
  BleState: { On: 'on', Off: 'off' },
  BleScanMode: {},
}));

/**
 * Loaded after `mockLibrary` is set up, because the mock's factory reads it when the port is
 * imported.
 */
const { bluetooth } = jest.requireActual<typeof import('./index')>('./index.ts');

beforeEach(() => {
  mockLibrary.calls.length = 0;
  mockLibrary.state = 'on';
  mockLibrary.known.clear();
});

// Reading the state needs no permission, while listing devices is refused before the library is
// called.
test('nothing reaches the library without permission, which would end the app', async () => {
  expect(await bluetooth.state()).toBe('poweredOn');
  await expect(bluetooth.connectedDevices('service')).rejects.toThrow('not permitted');
  expect(mockLibrary.calls).toEqual([]);
});

test('a tag that another app holds is listed, and counts as connected only while this app holds it too', async () => {
  allowBluetooth();
  expect(await bluetooth.connectedDevices('service')).toEqual([TAG]);
  // The mock calls every device connected, so this false comes from the port's own record of what
  // it has connected.
  expect(await bluetooth.isConnected(TAG.id)).toBe(false);
  await bluetooth.connect(TAG.id);
  expect(await bluetooth.isConnected(TAG.id)).toBe(true);
  mockLibrary.drop({ peripheral: TAG.id });
  expect(await bluetooth.isConnected(TAG.id)).toBe(false);
});

test('only a change of state is reported, and the current one to those who want it', async () => {
  const changes = jest.fn();
  const states = jest.fn();
  // The first report, "poweredOn", only sets the starting point for `changes` but is passed on to
  // `states`. The later "poweredOff" comes twice and is passed on once to each.
  const stops = [bluetooth.onStateChange(changes), bluetooth.onStateChange(states, { reportsCurrent: true })];
  await bluetooth.state();
  mockLibrary.state = 'off';
  mockLibrary.report();
  await bluetooth.state();
  for (const stop of stops) stop();
  expect(changes.mock.calls).toEqual([['poweredOff']]);
  expect(states.mock.calls).toEqual([['poweredOn'], ['poweredOff']]);
});

test('two tags can be explored at once', async () => {
  allowBluetooth();
  // The port explores them in turn; started together, the first would hang in the mock.
  // Identifiers come back in lower case, so "C1" is found as "c1".
  const found = await Promise.all(['1', '2'].map(bluetooth.discover));
  expect(found.flat().map(({ deviceId, uuid }) => deviceId + uuid)).toEqual(['1c1', '2c2']);
});

test('a write that the library leaves unanswered fails', async () => {
  allowBluetooth();
  // Set before the write, so that the port's time limit runs on the fake clock.
  jest.useFakeTimers();
  const write = bluetooth.write({ deviceId: '1', service: 'ab', uuid: 'c1' }, Uint8Array.of(1));
  // Attached before the clock moves, so the rejection already has a handler when it comes.
  const failure = expect(write).rejects.toThrow('did not answer');
  await jest.advanceTimersByTimeAsync(10_000);
  await failure;
});
