/*
 * Drives the tag registration screens from the outside, as a user would, with the sandbox
 * answering their requests and simulated camera, Bluetooth, permissions and dialogs standing in
 * for the phone. A test first prepares the member, the permissions and any fault, then opens a
 * screen and works its fields and buttons. It judges the result by the visible text, the current
 * route, the stored atoms and the requests that the sandbox has recorded. The order matters: a
 * fault or permission has to be in place before the step that meets it.
 */
import { contentfulPagesAtom } from '@tarvo/core/domains/content/stores';
import { acceptedTncDatesAtom } from '@tarvo/core/domains/content/terms/acceptedTncDates';
import {
  isTransferPending,
  luggoAccountTransferTimestampAtom,
} from '@tarvo/core/domains/tags/accountTransfer';
import { connectDevice } from '@tarvo/core/domains/tags/pro/connections';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { markLost } from '@tarvo/core/startup/useReferenceQuestion';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { simulatedCamera } from '@tarvo/platform/camera/index.web';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { SAMPLE_MEMBERS } from '@tarvo/sandbox/services/identity/sampleMembers';
import { OTHER_PHONE_EMAIL, SAMPLE_TAGS } from '@tarvo/sandbox/services/tags/sampleTags';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { startAs } from '@tarvo/testing/member';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoProNamingAndTrackingScreen } from './screens/LuggoProNamingAndTrackingScreen/LuggoProNamingAndTrackingScreen';
import { findPairingObstacle } from './screens/LuggoProRegistrationScreen/findPairingObstacle';
import { LuggoRegisterCoordinatorScreen } from './screens/LuggoRegisterCoordinatorScreen/LuggoRegisterCoordinatorScreen';
import { LuggoRegisterNamingScreen } from './screens/LuggoRegisterNamingScreen/LuggoRegisterNamingScreen';
import { LuggoRegisterScanQRCodeScreen } from './screens/LuggoRegisterScanQRCodeScreen/LuggoRegisterScanQRCodeScreen';
import { LuggoTrackMyBaggageScreen } from './screens/LuggoTrackMyBaggageScreen/LuggoTrackMyBaggageScreen';

/**
 * Operation names under which the sandbox both takes faults and lists recorded requests.
 */
const SEND = 'luggoControllerSendEmailValidation';
const PATCH = 'luggoControllerPatchTagByUserIdAndTagId';
const REGISTER = 'luggoControllerRegisterTag';

/**
 * Waits until the button is enabled, because a press on a disabled one would do nothing and the
 * test would fail later, at a step that is not to blame. The button is looked up again for the
 * press, since a render in between may have replaced it.
 */
const press = async (name: string) => {
  await waitFor(() => expect(screen.getByRole('button', { name })).toBeEnabled());
  await fireEvent.press(screen.getByRole('button', { name }));
};
/**
 * Waits for the field to appear, so it can directly follow a press that leads to another step.
 */
const type = async (placeholder: string, text: string) =>
  fireEvent.changeText(await screen.findByPlaceholderText(placeholder), text);
/**
 * The alert is read from the simulated dialogs, as it is not part of the rendered tree that
 * `screen` searches.
 */
const expectErrorAlert = () => waitFor(() => expect(simulatedDialogs.front()?.message).toBe('Unknown Error'));

describe('the verification of an address', () => {
  async function askForCode(address: string) {
    await type('name@example.com', address);
    await press('Get code');
  }

  // Each test starts once the screen has asked for the guest's tags, so that typing does not begin
  // before this first load is under way.
  beforeEach(async () => {
    await startAs('guest');
    await openInGeneralStack('LuggoRegisterCoordinatorScreen', LuggoRegisterCoordinatorScreen);
    await waitFor(() => expect(sandbox.requests('luggoControllerGetAllTagsByUserId')).not.toEqual([]));
  });

  // After Cancel the field must judge the new text by itself: 'nonsense' gets the message about
  // its format, and no longer the one about an address in use. That message is awaited after a
  // blur, when the user has finished typing.
  test("a member's address asks for a login, and its error does not stick to the next address", async () => {
    await askForCode(SAMPLE_MEMBERS.mira.email);
    await screen.findByText('This email address is already in use.');
    await screen.findByText('This email belongs to a member');
    await press('Cancel');

    await type('name@example.com', 'nonsense');
    await fireEvent(screen.getByPlaceholderText('name@example.com'), 'blur');
    await screen.findByText('Please enter a valid Email Address.');
  });

  // Five digits leave Confirm disabled and the sixth enables it. The transfer is not finished by
  // the code alone: its timestamp has to be stored so that `isTransferPending` holds afterwards at
  // the tag centre.
  test('a confirmed transfer is remembered, along with the accepted terms', async () => {
    await askForCode(OTHER_PHONE_EMAIL);
    await press('Transfer');
    await type('6-digit code', '24681');
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
    await type('6-digit code', '246810');
    await press('Confirm');

    await waitFor(() => expect(currentRoute()?.name).toBe('LuggoCoordinatorScreen'));
    expect(isTransferPending(globalStore.get(luggoAccountTransferTimestampAtom))).toBe(true);
    expect(globalStore.get(acceptedTncDatesAtom).tc_pics).toBeTruthy();
  });

  // Asking for the code already sends one `SEND` request, so the fault is set after that. With
  // `times: 1` the first transfer uses it up, and the second press gets through.
  test('a transfer that fails is not taken for done, and can be tried again', async () => {
    await askForCode(OTHER_PHONE_EMAIL);
    sandbox.fault({ operation: SEND, status: 500, times: 1 });
    await press('Transfer');
    await screen.findByText('The code could not be sent. Please try again.');
    await press('Transfer');
    await screen.findByPlaceholderText('6-digit code');
  });

  // The clock jumps 61 seconds ahead, which ends the wait without the test sitting through it, and
  // is restored once the button offers a code again. The three requests are the first address
  // (false), its transfer (true) and the new address, which must be back to false. `String` makes
  // the comparison work for booleans and for text alike.
  test('once the wait is over, another address is not sent as a transfer', async () => {
    await askForCode(OTHER_PHONE_EMAIL);
    await press('Transfer');
    await screen.findByPlaceholderText('name@example.com');
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
    await screen.findByText('Get code');
    clock.mockRestore();

    await askForCode('ada@mail.example');
    await waitFor(() =>
      expect(sandbox.requests(SEND).map(({ query }) => String(query.transfer))).toEqual([
        'false',
        'true',
        'false',
      ]),
    );
  });
});

// The pages are marked as lost after the screen has opened, so the mounted screen itself has to
// change over to the retry button.
test('an introduction that could not be loaded offers another try', async () => {
  await startAs('guest');
  await openInGeneralStack('LuggoTrackMyBaggageScreen', LuggoTrackMyBaggageScreen);
  await act(() => markLost(contentfulPagesAtom, true));
  await screen.findByRole('button', { name: 'Try Again' });
});

// The profile comes 300 ms late, so the screen first renders without it. Its arrival must not be
// mistaken for a login made on this screen: the member still gets the introduction to scanning.
test('a member whose profile arrives after the screen has not just logged in', async () => {
  await startAs('mira');
  sandbox.fault({ operation: 'userControllerGetProfile', delayMs: 300 });
  await openInGeneralStack('LuggoRegisterCoordinatorScreen', LuggoRegisterCoordinatorScreen);
  await screen.findByText(/Find the QR code/);
});

describe('the scanner', () => {
  // Repeats the scan until a tag lookup has been recorded, because a code emitted before the
  // camera view listens would be lost. Codes that are no tag, such as 'hello', have to cause a
  // lookup too, or this wait would never end. The permission is granted before the screen opens.
  async function scan(code: string) {
    simulatedPermissions.camera.set('granted');
    await startAs('mira');
    await openInGeneralStack('LuggoRegisterScanQRCodeScreen', LuggoRegisterScanQRCodeScreen);
    await screen.findByText(/Aim the camera/);
    await waitFor(async () => {
      await act(() => simulatedCamera.scan(code));
      expect(sandbox.requests('luggoControllerGetTagByUserIdAndTagId')).not.toEqual([]);
    });
  }

  test.each([
    [SAMPLE_TAGS.unlinked.id, /already on your account/],
    [SAMPLE_TAGS.foreign.id, /another account/],
    ['hello', /not the QR code/],
  ])('refuses %s', async (code, message) => {
    await scan(code);
    await screen.findByText(message);
  });

  test('restores a lost tag', async () => {
    await scan(SAMPLE_TAGS.lost.id);
    await waitFor(() => expect(currentRoute()?.name).toBe('LuggoCoordinatorScreen'));
    expect(sandbox.requests(PATCH)).toMatchObject([{ body: { lost: false } }]);
  });

  // The fault has no `times`, so a second restore would fail as well and still be counted. 'hello'
  // is scanned last because its message shows that the scanner has moved past the repeated code;
  // only then does a count of one prove that the repeat sent nothing.
  test('tries a restore once for each scan', async () => {
    sandbox.fault({ operation: PATCH, status: 500 });
    await scan(SAMPLE_TAGS.lost.id);
    await expectErrorAlert();
    await act(() => simulatedCamera.scan(SAMPLE_TAGS.lost.id));
    await act(() => simulatedCamera.scan('hello'));
    await screen.findByText(/not the QR code/);
    expect(sandbox.requests(PATCH)).toHaveLength(1);
  });
});

// Three spaces are enough to press Confirm, but count as no name. The field ends up empty and the
// alert shows before any request is made.
test('a blank name for a basic tag is cleared, and not sent', async () => {
  await openInGeneralStack('LuggoRegisterNamingScreen', LuggoRegisterNamingScreen, {
    id: SAMPLE_TAGS.unregistered.id,
  });
  await type('e.g. Blue suitcase', '   ');
  await press('Confirm');
  await expectErrorAlert();
  expect(screen.getByDisplayValue('')).toBeVisible();
  expect(sandbox.requests(REGISTER)).toEqual([]);
});

describe('the registration of a Pro tag', () => {
  // Set the notification permission and any fault before calling this. With the permission
  // granted, Confirm goes straight on to the registration; otherwise a sheet asks first, which
  // 'Maybe later' declines.
  async function nameIt() {
    await startAs('mira');
    await openInGeneralStack('LuggoProNamingAndTrackingScreen', LuggoProNamingAndTrackingScreen, {
      tagId: SAMPLE_TAGS.proUnregistered.id,
      tagDeviceName: 'LGP-0005',
    });
    await type('e.g. Blue suitcase', 'Crate');
    await press('Confirm');
  }

  // The answer takes 500 ms, which leaves time to see Confirm still disabled after the sheet has
  // closed. Once the refusal is in, the name and the button are there for another try.
  test('stays busy after its sheet has gone, and a refusal keeps the name', async () => {
    sandbox.fault({ operation: REGISTER, status: 500, delayMs: 500 });
    await nameIt();
    await press('Maybe later');
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();

    await expectErrorAlert();
    expect(screen.getByDisplayValue('Crate')).toBeVisible();
    expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
  });

  test('leaves only the tag centre to go back to', async () => {
    simulatedPermissions.notifications.set('granted');
    await nameIt();
    await screen.findByText('Track my bag now');
    await act(async () => navigationRef.goBack());
    expect(currentRoute()?.name).toBe('LuggoCoordinatorScreen');
  });

  // A failed registration keeps the phone connected, since the user may try again from the same
  // screen. Leaving that screen is what gives the tag up, and so what must end the connection.
  test('frees the tag for other phones when it is given up', async () => {
    allowBluetooth();
    await act(() => connectDevice({ id: 'LGP-0005', name: 'LGP-0005' }));
    sandbox.fault({ operation: REGISTER, status: 500 });
    simulatedPermissions.notifications.set('granted');
    await nameIt();
    await expectErrorAlert();
    expect(simulatedBluetooth.connected.get()).toEqual(['LGP-0005']);
    await act(async () => navigationRef.goBack());
    expect(simulatedBluetooth.connected.get()).toEqual([]);
  });

  // `hold` keeps the request open until `answer` is called. Going back comes first, so the outcome
  // arrives when its screen is no longer in front and must appear as a bar instead of a dialog.
  test.each([
    ['a success', {}, 'Tag added.'],
    ['a refusal', { status: 400 }, 'The tag could not be updated. Please try again.'],
  ])('tells %s also to whoever has left', async (_, outcome, message) => {
    const answer = sandbox.hold({ operation: REGISTER, ...outcome });
    simulatedPermissions.notifications.set('granted');
    await nameIt();
    await act(async () => navigationRef.goBack());
    answer();
    await screen.findByText(message);
    expect(simulatedDialogs.front()).toBeUndefined();
  });
});

// Bluetooth being off is named even when location is granted. A blocked location is named once
// Bluetooth is on, and with both in order there is no obstacle.
test.each([
  [false, 'granted', 'bluetooth'],
  [true, 'blocked', 'location'],
  [true, 'granted', undefined],
] as const)(
  'with Bluetooth on: %s and location %s, pairing on Android lacks %s',
  async (isOn, location, obstacle) => {
    allowBluetooth();
    simulatedPermissions.location.set(location);
    expect(await findPairingObstacle(async () => isOn)).toBe(obstacle);
  },
);
