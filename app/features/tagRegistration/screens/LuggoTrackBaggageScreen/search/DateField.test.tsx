/*
 * Checks that leaving the page also takes down the iOS calendar when that happens 100 ms after the
 * press, with the window still on its way in.
 */
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { openInGeneralStack } from '@tarvo/testing/generalStack';
import { lostWindows } from '@tarvo/testing/iosWindows';
import { passTime, pressButton } from '@tarvo/testing/steps';
import { act, screen } from '@testing-library/react-native';
import { noop } from 'es-toolkit';
import { DateField } from './DateField';

jest.mock('react-native/Libraries/Modal/Modal', () => require('@tarvo/testing/iosWindows'));

const Page = () => <DateField onPick={noop} />;

test('the calendar goes with its page, also while it still comes', async () => {
  jest.useFakeTimers();
  await openInGeneralStack('LuggoTrackBaggageScreen', Page, undefined, { os: 'ios' });
  await pressButton(/Arrival flight date/);
  await passTime(100);
  expect(screen.getByRole('button', { name: 'Close' })).toBeOnTheScreen();
  await act(() => navigationRef.navigate('PlaceholderScreen'));
  // Time enough for page and window to finish moving; a window that outlives its page would be
  // listed in lostWindows.
  await passTime(3000);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect(lostWindows).toEqual([]);
});
