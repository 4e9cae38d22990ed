/*
 * Runs the pairing screen against simulated Bluetooth and sandboxed services, from the list of
 * found tags to the screen that follows. The tests steer the simulation, pick a tag or let the
 * search do it, then compare the route, the rows and the device log. What stays connected at the
 * end matters as much as the page shown: a finished pairing keeps its connection, a failed or
 * abandoned one must not.
 */
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import type { RouteParams } from '@tarvo/core/navigation/routes';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { deviceDetails } from '@tarvo/testing/deviceDetails';
import { startAs } from '@tarvo/testing/member';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { drawAnswers } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoProBluetoothPairingScreen } from './LuggoProBluetoothPairingScreen';

const { pro, proHalfCharged, proLost, proUnregistered, proForeign } = SAMPLE_TAGS;
const NAMING = 'LuggoProNamingAndTrackingScreen';

async function openPairing(params: RouteParams['LuggoProBluetoothPairingScreen'] = { cachedTime: 0 }) {
  await startAs('mira');
  await renderInStack('LuggoProBluetoothPairingScreen', LuggoProBluetoothPairingScreen, {
    params,
    leadsTo: [NAMING, 'LuggoProHealthCheckScreen'],
  });
}

const rowOf = ({ id }: { id: string }) => screen.findByRole('button', { name: new RegExp(id) });

/**
 * The caption appears on a registered row, so waiting for it makes sure that ownership is known
 * before the press.
 */
async function pick(tag: { id: string }) {
  await screen.findByText('Already registered');
  await fireEvent.press(await rowOf(tag));
}

const leadsTo = (name: string, params: object) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params }));

beforeEach(allowBluetooth);

test('a new tag is challenged, activated and handed on; coming back searches again', async () => {
  await openPairing();
  await pick(proUnregistered);
  await leadsTo(NAMING, { tagId: proUnregistered.id, tagDeviceName: 'LGP-0005', cachedTime: 60 });
  // Two writes in this order: one of 36 hex digits, which is 18 bytes, and then the activation
  // text 20YS, as 32305953.
  expect(deviceDetails('bluetooth.write')).toEqual([
    expect.stringMatching(/^3030.{32}$/),
    Buffer.from('20YS').toString('hex'),
  ]);

  await act(async () => navigationRef.goBack());
  expect(await rowOf(proUnregistered)).toBeEnabled();
  expect(await rowOf(pro)).toBeDisabled();
  // The second scan comes from the return to the screen.
  expect(deviceLog('bluetooth.scan')).toHaveLength(2);
});

// The foreign tag must leave the account untouched, and the lost one sends a single patch. Lost
// tags can be picked although they are owned.
test.each([
  ['This tag belongs to another account', proForeign, []],
  ['Your tag is active again', proLost, [{ lost: false }]],
])('"%s" shows without a connection', async (title, tag, patches) => {
  await openPairing();
  await pick(tag);
  await screen.findByText(title);
  await drawAnswers();
  expect(deviceLog('bluetooth.connect')).toEqual([]);
  expect(sandbox.requests('luggoControllerPatchTagByUserIdAndTagId').map(({ body }) => body)).toEqual(
    patches,
  );
});

// Each case breaks the attempt in another way, yet all have to end alike: the row usable again and
// no tag left connected.
test.each<[string, () => void]>([
  ['a refused activation', () => simulatedBluetooth.activationWord.set('NO')],
  ['a wrong key', () => simulatedBluetooth.hasWrongKey.set(true)],
  ['a refused connection', () => simulatedBluetooth.refusesConnections.set(true)],
  [
    'a lookup without an answer',
    () => sandbox.fault({ operation: 'luggoControllerGetTagByUserIdAndTagId', drop: true }),
  ],
])('%s shows the failure sheet over the rows', async (_, goWrong) => {
  goWrong();
  await openPairing();
  await pick(proUnregistered);
  await fireEvent.press(await screen.findByText('OK'));
  expect(await rowOf(proUnregistered)).toBeEnabled();
  expect(simulatedBluetooth.connected.get()).toEqual([]);
});

test('an attempt that was left frees the tag at once, and does not break off the next one', async () => {
  // With null the attempt is still at its first write when the screen is left.
  simulatedBluetooth.answerDelayMs.set(null);
  await openPairing();
  await pick(proUnregistered);
  await waitFor(() => expect(deviceLog('bluetooth.write')).toHaveLength(1));
  await act(async () => navigationRef.navigate('LuggoProHealthCheckScreen' as never));
  expect(simulatedBluetooth.connected.get()).toEqual([]);
  await act(async () => navigationRef.goBack());

  // A late cleanup of the first attempt would break this connection to the same tag.
  simulatedBluetooth.answerDelayMs.set(50);
  await pick(proUnregistered);
  await leadsTo(NAMING, { tagId: proUnregistered.id });
  expect(simulatedBluetooth.connected.get()).toEqual(['LGP-0005']);
});

test('a targeted tag is paired as soon as it comes into range, and no other before it', async () => {
  const targetedLuggo = { ...proHalfCharged, deviceName: 'LGP-0002' };
  await openPairing({ from: 'LuggoProHealthCheckScreen', targetedLuggo });
  // Another tag is in range first, which shows that the search has run without pairing it.
  await rowOf(proUnregistered);
  await act(async () => simulatedBluetooth.changeTag('LGP-0002', { isInRange: true }));
  await leadsTo('LuggoProHealthCheckScreen', { targetedLuggo });
  expect(simulatedBluetooth.connected.get()).toEqual(['LGP-0002']);
});

test('the search ends with its countdown, and a retry gets the full minute', async () => {
  // Has to come before the screen opens, so that its timers run on the fake clock.
  jest.useFakeTimers();
  simulatedBluetooth.keepInRange([]);
  await openPairing({ cachedTime: 3 });
  // 0.1 of the 3 seconds is left, which is shown rounded up as 1s.
  await act(() => jest.advanceTimersByTimeAsync(2900));
  screen.getByText('1s');
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(deviceLog('bluetooth.stopScan')).toHaveLength(1);

  // Retry must not reuse the 3 seconds that were passed in.
  await fireEvent.press(screen.getByText('Retry'));
  screen.getByText('60s');
});
