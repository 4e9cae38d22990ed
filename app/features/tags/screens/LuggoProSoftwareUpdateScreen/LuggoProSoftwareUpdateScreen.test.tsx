import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedBluetooth } from '@tarvo/platform/bluetooth/simulatedBluetooth.web';
import { allowBluetooth } from '@tarvo/testing/bluetooth';
import { startAs } from '@tarvo/testing/member';
import { renderInStack } from '@tarvo/testing/renderStack';
import { sandbox } from '@tarvo/testing/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LuggoProSoftwareUpdateScreen } from './LuggoProSoftwareUpdateScreen';

async function openWithConnected(names: string[]) {
  simulatedBluetooth.connected.set(names);
  await startAs('mira');
  await renderInStack('LuggoProSoftwareUpdateScreen', LuggoProSoftwareUpdateScreen, {
    leadsTo: ['LuggoProSoftwareUpdateFailedErrorScreen'],
  });
}

beforeEach(allowBluetooth);

test('tags that were connected before this run show their versions, and only the old one can be updated', async () => {
  await openWithConnected(['LGP-0001', 'LGP-0002']);
  await screen.findByText('Version 1.0.0');
  await screen.findByText('Version 1.2.0 - Up to date');
  expect(screen.getAllByText('Update')).toHaveLength(1);
  expect(screen.getAllByText('Connect')).toHaveLength(2);
});

test('a tag whose version cannot be read is offered the update, whose failure gets its own screen', async () => {
  simulatedBluetooth.hasWrongKey.set(true);
  sandbox.fault({ operation: 'firmware', status: 404 });
  await openWithConnected(['LGP-0002']);
  await fireEvent.press(await screen.findByText('Update'));
  await fireEvent.press(await screen.findByText('Proceed'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()?.params).toEqual({ errorMessage: 'Download failed' }),
  );
});
