/*
 * Tests the snackbar from the call to `showSnackbar` down to the drawn bar: which channel a
 * message takes, how long it holds, its error look, its place above the offline banner and when it
 * reports its dismissal. Fake timers run throughout, so time moves only through `passTime`.
 */
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { renderHookInApp, renderInApp, renderScreen } from '@tarvo/testing/render';
import { passTime } from '@tarvo/testing/steps';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from 'react-native';
import { Snackbar } from '../../molecules/Snackbar';
import { InternetCheck } from '../../organisms/InternetCheck';
import { COLORS } from '../../tokens/colors';
import { SnackbarMessagesContext, useSnackbar } from './snackbarContext';

function Notifier() {
  const { showSnackbar } = useSnackbar();
  // A hidden channel keeps its key with an undefined value, so the entries are filtered by
  // message. The label then names just the channels in use.
  const channels = Object.entries(use(SnackbarMessagesContext)).filter(([, message]) => message);
  return (
    <Text onPress={() => showSnackbar({ message: 'Saved' })}>Channels: {channels.map(([name]) => name)}</Text>
  );
}

beforeEach(() => jest.useFakeTimers());

test.each([
  ['BottomTab', 'tabBar'],
  ['FlightScanScreen', 'modal'],
  ['GeneralStack', 'general'],
] as const)(
  'over %s a message takes the %s channel, and a second one holds for its own time',
  async (route, channel) => {
    await renderScreen(route, Notifier);
    await fireEvent.press(screen.getByText('Channels:'));
    await passTime(2000);
    // The label has to match in full, so this also proves that no other channel took the message.
    await fireEvent.press(screen.getByText(`Channels: ${channel}`));
    // The first message would have ended at 3400 ms, which is 1400 ms into the second. Still being
    // there after 3399 ms shows that the second got its full 3400.
    await passTime(3399);
    expect(screen.getByText('Saved')).toBeOnTheScreen();
    await passTime(1);
    expect(screen.queryByText('Saved')).toBeNull();
  },
);

test('an error is red, and its action leaves the bar up', async () => {
  const onPress = jest.fn();
  const { result } = await renderHookInApp(useSnackbar);
  await act(() =>
    result.current.showSnackbar({ type: 'error', message: 'Failed', action: { label: 'Retry', onPress } }),
  );
  await fireEvent.press(screen.getByText('RETRY'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Failed').parent?.parent).toHaveStyle({ backgroundColor: COLORS.red });
});

test('a bar stands on the offline banner until the connection is back', async () => {
  // Looks the bar up anew on each call, since its style is compared before and after the
  // connection returns.
  const bar = () => screen.getByText('Saved').parent?.parent;
  simulatedNetwork.set(false);
  await renderScreen('GeneralStack', () => (
    <>
      <Notifier />
      <InternetCheck channel="general" />
    </>
  ));
  // No real layout happens in the test, so the banner's height is reported by hand. That 72
  // becomes the bar's floor.
  await fireEvent(screen.getByRole('alert'), 'layout', { nativeEvent: { layout: { height: 72 } } });
  await fireEvent.press(screen.getByText('Channels:'));
  expect(bar()).toHaveStyle({ bottom: 72 });
  await act(() => simulatedNetwork.set(true));
  expect(bar()).toHaveStyle({ bottom: 0 });
});

test.each([
  ['removed while it holds', true, 1000, 1],
  ['removed after its end', true, 3400, 1],
  ['hidden early', false, 1000, 0],
])('a bar %s', async (_, staysVisible, shownMs, dismissals) => {
  const onDismiss = jest.fn();
  await renderInApp(<Snackbar visible message="Saved" onDismiss={onDismiss} />);
  await passTime(shownMs);
  await screen.rerender(<Snackbar visible={staysVisible} message="Saved" onDismiss={onDismiss} />);
  await screen.unmount();
  // Long enough for a timer left running to fire and be counted as one dismissal too many.
  await passTime(5000);
  expect(onDismiss).toHaveBeenCalledTimes(dismissals);
});
