/*
 * Runs `useDFU` against simulated Bluetooth, file storage and a simulated firmware updater, and
 * reads the device log to learn which platform calls were made. Most cases go through one helper,
 * which connects a tag, runs the update to its end and returns the sorted failure with the last
 * percentage. The simulators are shared state, so a fault or a spy has to be set before the helper
 * is called.
 */
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { simulatedFiles } from '@tarvo/platform/fileDownload/index.web';
import { simulatedFirmwareUpdate } from '@tarvo/platform/firmwareUpdate/index.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { latestFirmware } from '@tarvo/sandbox/services/tags/firmware';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { renderHookInApp } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { act } from '@testing-library/react-native';
import { connectDevice, getTagFirmwareVersion } from '../pro/connections';
import { toDFUError } from './DFUError';
import { useDFU } from './useDFU';

const TAG = 'LGP-0001';
const { url: PACKAGE } = latestFirmware();

beforeEach(allowBluetooth);

/**
 * A rejection is caught and turned into its type, so `failure` is undefined after a success. The
 * checks on leftover files and on the wake lock therefore run after failed updates as well.
 */
async function update(url: string | undefined, os?: 'ios' | 'android') {
  simulatedBluetooth.connected.set([TAG]);
  simulatedFirmwareUpdate.durationMs.set(0);
  const { result } = await renderHookInApp(() => useDFU(url), { os });
  const failure = await act(() => result.current.startDFU(TAG, TAG).catch((error) => toDFUError(error).type));
  expect(simulatedFiles.size).toBe(0);
  expect(deviceLog('keepAwake').at(-1)?.call).toBe('keepAwake.end');
  return { failure, percentage: result.current.percentage };
}

// Android takes a bare absolute path and iOS a file URL. The three slashes are the two of the
// scheme and the one that begins the path.
test.each([
  ['android', /^\/.*\.zip$/],
  ['ios', /^file:\/\/\/.*\.zip$/],
] as const)('on %s the package reaches the tag', async (os, path) => {
  expect(await update(PACKAGE, os)).toEqual({ failure: undefined, percentage: 100 });
  expect(deviceLog('firmwareUpdate.start')[0]?.detail).toMatchObject({
    filePath: expect.stringMatching(path),
  });
  expect(simulatedBluetooth.tags.get()[0]?.version).toBe('1.2.0');
});

test('the old version is forgotten even when the tag stays connected through its update', async () => {
  // The first disconnect does nothing, so the tag remains in `connected`. The new version read at
  // the end can then not be owed to a lost connection.
  jest.spyOn(simulatedBluetooth, 'disconnect').mockImplementationOnce(() => {});
  const readVersion = () => connectDevice({ id: TAG, name: TAG }).then(getTagFirmwareVersion);
  expect(await readVersion()).toBe('1.0.0');
  await update(PACKAGE);
  expect(simulatedBluetooth.connected.get()).toEqual([TAG]);
  expect(await readVersion()).toBe('1.2.0');
});

test('the package is fetched from the address that was judged, as a phone may read the text otherwise', async () => {
  // Only the first pair of slashes is replaced, by two backslashes. URL parsers read these as
  // slashes in a web address, so the logged address must equal the usual spelling.
  await update(PACKAGE.replace('//', '\\\\'));
  expect(deviceLog('fileDownload')[0]?.detail).toBe(PACKAGE);
});

// The third address carries the real one in its query, so a check that merely looks for that text
// somewhere would accept it.
test.each([
  undefined,
  'http://elsewhere.example/a.zip',
  `http://elsewhere.example/?${PACKAGE}`,
  'file:///etc/a.zip',
])('nothing is fetched from %s', async (url) => {
  expect((await update(url)).failure).toBe('DownloadFailed');
  expect(deviceLog('fileDownload')).toEqual([]);
});

test.each([{ status: 404 }, { drop: true }])(
  'a download that ends in %j never reaches the tag',
  async (fault) => {
    sandbox.fault({ operation: 'firmware', ...fault });
    expect((await update(PACKAGE)).failure).toBe('DownloadFailed');
    expect(deviceLog('firmwareUpdate')).toEqual([]);
  },
);

test('a stalled download fails after two minutes', async () => {
  const { result } = await renderHookInApp(() => useDFU(PACKAGE));
  // Faked only after rendering, which may wait on real timers, but before the start, so that the
  // download's time limit runs on the fake clock.
  jest.useFakeTimers();
  // This request never settles by itself. It rejects only when its signal is aborted, so the test
  // passes only if the time limit really cancels the fetch.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementationOnce(
      (_url, init) => new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject)),
    );
  const run = result.current.startDFU(TAG, TAG);
  jest.advanceTimersByTime(120_000);
  await expect(run).rejects.toMatchObject({ name: 'DFUError', message: 'DownloadFailed' });
});

test.each([
  ['DFUErrorBytesLost', 'ConnectionError'],
  ['DFUErrorRemoteSecureDFUSignatureMismatch', 'UnknownError'],
] as const)('%s is a %s', async (code, type) => {
  simulatedFirmwareUpdate.failsWith.set(code);
  expect((await update(PACKAGE)).failure).toBe(type);
});
