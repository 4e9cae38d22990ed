/*
 * Drives the connection functions against simulated Bluetooth under fake timers, so limits of 15
 * and 30 seconds pass at once. Tests make the simulated tag silent, wrong or disconnected, read
 * what a request has come to after a set time, and use the device log to see which calls were made
 * and in what order.
 */
import { bluetooth } from '@tarvo/platform/bluetooth';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { ANSWER_TIME_LIMIT_MS } from './AnswerSlot';
import {
  connectDevice,
  disconnectDevice,
  getTagFirmwareVersion,
  requestActivation,
  requestHealthCheck,
  whileUpdating,
} from './connections';
import { asciiBytes } from './frames';

const TAG = { id: 'LGP-0001', name: 'LGP-0001' };

/**
 * The log holds each frame as hex, and its first two bytes are the code. The encrypted rest of a
 * challenge is left out.
 */
const writtenCodes = () =>
  deviceLog('bluetooth.write').map(({ detail }) =>
    Buffer.from(String(detail), 'hex').toString('ascii', 0, 2),
  );

/** What a request has come to after some time: its answer, its error's message, or "waiting". */
async function outcomeOf(request: Promise<unknown>, afterMs = 1000) {
  let outcome: unknown = 'waiting';
  // The catch stands before the then, so a rejection is recorded as its message and never goes
  // unhandled.
  void request.catch((error) => error.message).then((result) => (outcome = result));
  await jest.advanceTimersByTimeAsync(afterMs);
  return outcome;
}

beforeEach(() => {
  jest.useFakeTimers();
  allowBluetooth();
});

test('a device that was not connected through here has no manager', async () => {
  expect(await getTagFirmwareVersion(TAG)).toBeNull();
  // Without a manager the version is null and the activation false, while the health check
  // rejects, as it has no neutral result to give.
  expect(await requestActivation(TAG)).toBe(false);
  await expect(requestHealthCheck(TAG)).rejects.toThrow('Peripheral manager not found');
});

test.each([
  ['after half a minute', 30_000],
  ['as soon as nobody waits for it', 5000],
])('a connection that never comes about is given up and cancelled %s', async (_, afterMs) => {
  // This promise never settles, so only the timer or the signal can end the attempt.
  jest.spyOn(bluetooth, 'connect').mockReturnValueOnce(new Promise(() => {}));
  const visit = new AbortController();
  setTimeout(() => visit.abort(), 5000);
  // The visit is aborted after 5 seconds in both cases, but only the second passes the signal on.
  // The first therefore runs to the 30 second limit.
  const attempt = connectDevice(TAG, afterMs === 5000 ? visit.signal : undefined);
  expect(await outcomeOf(attempt, afterMs)).toBe('The tag is out of reach');
  expect(deviceLog('bluetooth.disconnect')).toHaveLength(1);
});

test('nobody else reaches a tag while it is updated', async () => {
  await connectDevice(TAG);
  await whileUpdating(TAG, async () => {
    await expect(connectDevice(TAG)).rejects.toThrow('being updated');
    // Does nothing while the tag is marked as being updated, which the next line confirms.
    await disconnectDevice(TAG);
    expect(simulatedBluetooth.connected.get()).toEqual([TAG.name]);
  });
  // The mark is gone once the update has ended, so connecting works again.
  await connectDevice(TAG);
});

test('requests made at once wait for the challenge, and each is written once', async () => {
  await connectDevice(TAG);
  expect(await outcomeOf(Promise.all([getTagFirmwareVersion(TAG), requestActivation(TAG)]))).toEqual([
    '1.0.0',
    true,
  ]);
  await outcomeOf(Promise.all([requestHealthCheck(TAG), requestActivation(TAG), getTagFirmwareVersion(TAG)]));

  // Both first requests find no authentication and write a challenge each, then one drain writes
  // 10 and 20. In the second round the version comes from memory, so only 40 and 20 follow.
  expect(writtenCodes()).toEqual(['00', '00', '10', '20', '40', '20']);
  expect(deviceLog('bluetooth.subscribe')).toHaveLength(1);
});

test('a device that has not passed the challenge cannot answer', async () => {
  // With null the simulated tag stays silent, so the challenge is never answered.
  simulatedBluetooth.answerDelayMs.set(null);
  await connectDevice(TAG);
  const activation = requestActivation(TAG);
  expect(await outcomeOf(activation)).toBe('waiting');

  // Both frames are well formed and would settle their requests after authentication. In the
  // second, the bytes 0 and 3 give a text of three characters.
  simulatedBluetooth.notify(TAG.name, asciiBytes('20..YS'));
  simulatedBluetooth.notify(TAG.name, asciiBytes('04\x00\x039.9'));
  expect(await outcomeOf(activation)).toBe('waiting');
  expect(await outcomeOf(getTagFirmwareVersion(TAG))).toBe('waiting');
});

test.each<[string, () => void]>([
  ['The tag failed the challenge', () => simulatedBluetooth.hasWrongKey.set(true)],
  ['bluetooth.discover failed', () => failDeviceCall('bluetooth.discover')],
  ['bluetooth.write failed', () => failDeviceCall('bluetooth.write')],
  ['The tag is no longer connected', () => setTimeout(() => simulatedBluetooth.disconnect(), 10)],
  ['The tag did not answer', () => simulatedBluetooth.answerDelayMs.set(null)],
])('a request rejects with "%s"', async (message, goWrong) => {
  // The connection is made before things go wrong, so each failure strikes the request itself.
  await connectDevice(TAG);
  goWrong();
  // Waits the full answer limit, which the silent tag needs; the other cases settle sooner and
  // keep their first outcome.
  expect(await outcomeOf(requestActivation(TAG), ANSWER_TIME_LIMIT_MS)).toBe(message);
});

test('malformed frames are dropped, and the answer that follows still counts', async () => {
  // Three result characters instead of eight make the tag's own answer unreadable, so the check
  // goes on waiting.
  simulatedBluetooth.selfTest.set('000');
  await connectDevice(TAG);
  const check = requestHealthCheck(TAG).then((result) => result.failuresCount());
  expect(await outcomeOf(check)).toBe('waiting');

  // The last frame is the only whole self-test answer. Its "01000100" has a 1 at the second and
  // sixth places, hence two failures.
  for (const frame of ['', '4', '10', '99abc', '40..01000100'])
    simulatedBluetooth.notify(TAG.name, asciiBytes(frame));
  expect(await outcomeOf(check)).toBe(2);
});

test('a tag that was connected before this run is challenged and read afresh after a drop', async () => {
  // The tag is connected without connectDevice(), which then skips the connect call and only sets
  // up a manager. That is why the log of connects stays empty.
  simulatedBluetooth.connected.set([TAG.name]);
  expect(await outcomeOf(connectDevice(TAG).then(getTagFirmwareVersion))).toBe('1.0.0');

  simulatedBluetooth.disconnect();
  simulatedBluetooth.changeTag(TAG.name, { version: '1.2.0' });
  simulatedBluetooth.connected.set([TAG.name]);
  expect(await outcomeOf(connectDevice(TAG).then(getTagFirmwareVersion))).toBe('1.2.0');
  // The drop removed the manager with its remembered version, so the second round needs a
  // challenge and a status request of its own.
  expect(writtenCodes()).toEqual(['00', '10', '00', '10']);
  expect(deviceLog('bluetooth.connect')).toEqual([]);
});
