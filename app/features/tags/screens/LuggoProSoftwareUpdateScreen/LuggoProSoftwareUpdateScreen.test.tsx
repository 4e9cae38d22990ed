/*
 * Exercises the update screen against simulated Bluetooth and simulated firmware, from the list of
 * tags to the outcome of an update. Each test sets its simulated state first and renders
 * afterwards. The updates then go by way of the confirmation sheet, and a failure is read from the
 * current route or from the text on screen.
 */
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { simulatedFirmwareUpdate } from '@tarvo/platform/firmwareUpdate/index.web';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { startAs } from '@tarvo/testing/member';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoProSoftwareUpdateScreen } from './LuggoProSoftwareUpdateScreen';

/**
 * The names are set before the render because the screen asks for the connected devices as soon as
 * it gets focus.
 */
async function openWithConnected(names: string[]) {
  simulatedBluetooth.connected.set(names);
  await startAs('mira');
  await renderInStack('LuggoProSoftwareUpdateScreen', LuggoProSoftwareUpdateScreen, {
    leadsTo: ['LuggoProSoftwareUpdateFailedErrorScreen', 'LuggoProHealthCheckScreen'],
  });
}

beforeEach(allowBluetooth);

test('tags that were connected before this run show their versions, and only the old one can be updated', async () => {
  await openWithConnected(['LGP-0001', 'LGP-0002']);
  await screen.findByText('Version 1.0.0');
  await screen.findByText('Version 1.2.0 - Up to date');
  // A plain string must match the whole text, so the version lines are not counted here.
  expect(screen.getAllByText('Update')).toHaveLength(1);
  expect(screen.getAllByText('Connect')).toHaveLength(2);
});

test('a tag whose version cannot be read is offered the update, whose failure gets its own screen', async () => {
  simulatedBluetooth.hasWrongKey.set(true);
  sandbox.fault({ operation: 'firmware', status: 404 });
  await openWithConnected(['LGP-0002']);
  await fireEvent.press(await screen.findByText('Update'));
  await fireEvent.press(await screen.findByText('Proceed'));
  // Waits, because the failure reaches the route only after the promise has been rejected. The
  // parameter is the translated message, not the error itself.
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ errorMessage: 'Download failed' }),
  );
});

test('whoever has gone on hears of a failure by a bar', async () => {
  // Leaves time to navigate away below while the update is still running.
  simulatedFirmwareUpdate.durationMs.set(500);
  simulatedFirmwareUpdate.failsWith.set('DFUErrorBytesLost');
  await openWithConnected(['LGP-0001']);
  await fireEvent.press(await screen.findByText('Update'));
  await fireEvent.press(await screen.findByText('Proceed'));
  await act(async () => navigationRef.navigate('LuggoProHealthCheckScreen' as never));
  await screen.findByText('Software update failed');
  // The failure must not pull the user off the screen they have moved to.
  expect(navigationRef.getCurrentRoute()?.name).toBe('LuggoProHealthCheckScreen');
});
