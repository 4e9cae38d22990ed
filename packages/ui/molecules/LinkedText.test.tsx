/*
 * Checks where links begin and end within running text, that a press hands the address to the
 * device, and that a failure to open it brings up a dialog.
 */
import { deviceLog, failDeviceCall } from '@tarvo/platform/simulator/deviceLog';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LinkedText } from './LinkedText';

test('links end before punctuation, open outside, and say so when they cannot', async () => {
  await renderInApp(
    <LinkedText
      text="See https://a.test/bus?x=1, (https://b.test) 或https://c.test/。"
      trackEventName="publicBusLink"
    />,
  );
  // The comma may occur inside an address but not end it. The closing bracket and the full-width
  // stop cannot occur in one at all, so all three stay plain text.
  expect(screen.getAllByRole('link').map((link) => link.children)).toEqual([
    ['https://a.test/bus?x=1'],
    ['https://b.test'],
    ['https://c.test/'],
  ]);

  await fireEvent.press(screen.getByText('https://b.test'));
  await waitFor(() => expect(JSON.stringify(deviceLog('urlOpener.open'))).toContain('https://b.test'));

  // Keeps the warnings of the provoked failure out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  failDeviceCall('urlOpener.open');
  await fireEvent.press(screen.getByText('https://b.test'));
  await waitFor(() =>
    expect(simulatedDialogs.front()?.title).toBe('Failed to open the URL. Please try again.'),
  );
});
