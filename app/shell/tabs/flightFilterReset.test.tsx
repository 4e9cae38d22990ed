/*
 * Checks the two ways in which the flight filter goes back to its default: another tab gaining
 * focus, and a press in the quick menu. Both start from a filter that differs from the default,
 * and read the result from the global store.
 */
import {
  createDefaultFlightListFilterState,
  flightListFilterSelectedAtom,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { renderHookInApp, renderInApp } from '@tarvo/testing/render';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { fireEvent, screen } from '@testing-library/react-native';
import { TarvoTabBarMenuModalContent } from './TarvoTabBarMenuModalContent';
import { useTabListeners } from './useTabListeners';

const DEFAULT_FILTER = createDefaultFlightListFilterState();
const CHOSEN_FILTER = { ...DEFAULT_FILTER, terminals: ['T2'] };

// Set again before each test, since the store is shared and a reset would carry over.
beforeEach(() => globalStore.set(flightListFilterSelectedAtom, CHOSEN_FILTER));

test.each([
  ['Flights', CHOSEN_FILTER],
  ['Home', DEFAULT_FILTER],
])('the flight filter lasts only while its tab is in front: %s gains focus', async (name, filter) => {
  const { result } = await renderHookInApp(useTabListeners);
  result
    .current({ route: { key: name, name }, navigation: { isFocused: () => true, dispatch() {} } })
    .focus();
  expect(globalStore.get(flightListFilterSelectedAtom)).toEqual(filter);
});

test('a quick-menu item resets the flight filter', async () => {
  await renderInApp(<TarvoTabBarMenuModalContent />);
  // This item opens a browser instead of navigating, and the reset still has to happen.
  await fireEvent.press(screen.getByTestId(TEST_IDS.bottomMenu.QVXButton.REWARDS));
  expect(globalStore.get(flightListFilterSelectedAtom)).toEqual(DEFAULT_FILTER);
});
