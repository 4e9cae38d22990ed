/*
 * Checks that the filter screen works on a draft: choices stay on the screen until "Show Results"
 * writes them to the shared atoms. The helpers fill those atoms, open the screen and read back
 * what the flight list would use. The remaining tests cover the way back and a switch that remote
 * configuration can remove.
 */
import { StackActions } from '@react-navigation/native';
import {
  isFlightsOperateEnabledAtom,
  shouldShowScanPassButtonAtom,
} from '@tarvo/core/domains/flights/flightConfigAtoms';
import { createFlightFilterSections } from '@tarvo/core/domains/schedules/flights/filter/createFlightFilterSections';
import {
  createDefaultFlightListFilterState,
  flightListFilterSelectedAtom,
} from '@tarvo/core/domains/schedules/flights/filter/filterState';
import {
  enabledFlightFilterSectionsAtom,
  flightListFilterAtom,
} from '@tarvo/core/domains/schedules/flights/filter/sectionAtoms';
import { translate } from '@tarvo/core/language/engine';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { createJSONStorage } from '@tarvo/core/storage/createJSONStorage';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { renderScreen } from '@tarvo/testing/render';
import { sandbox } from '@tarvo/testing/sandbox';
import { press, pressButton } from '@tarvo/testing/steps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlightFilterScreen } from './FlightFilterScreen';

/**
 * Serves as the starting state and as the expected result after clearing.
 */
const DEFAULT_FILTER = createDefaultFlightListFilterState();
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
/**
 * A query gives null when nothing matches, where a get would throw, so the tests can also assert
 * that the switch is absent.
 */
const operatingOnly = () => screen.queryByLabelText('Operate flight only');
/**
 * A function, so that each call reads the atoms as they are at that moment.
 */
const applied = () => ({
  filter: globalStore.get(flightListFilterSelectedAtom),
  isOperatingOnly: globalStore.get(isFlightsOperateEnabledAtom),
  hasScanButton: globalStore.get(shouldShowScanPassButtonAtom),
});

/**
 * The sections and the chosen airlines are stored before rendering, so that the screen starts from
 * them. Pass airline codes to open it with a choice already applied.
 */
async function openFilter(airlines = DEFAULT_FILTER.airlines) {
  const sections = createFlightFilterSections({
    translate: (key) => translate(key),
    airlineMeta: { en: { Z4: { iata: 'Z4', name: 'Zephyr' }, Q7: { iata: 'Q7', name: 'Quill' } } },
  });
  globalStore.set(flightListFilterAtom, sections);
  globalStore.set(enabledFlightFilterSectionsAtom, sections);
  globalStore.set(flightListFilterSelectedAtom, { ...DEFAULT_FILTER, airlines });
  await renderScreen('FlightFilterScreen', FlightFilterScreen, {
    params: { shouldShowScanPassButton: true },
  });
  // A second copy on top, so that there is a screen to go back to.
  await act(() => navigationRef.dispatch(StackActions.push('FlightFilterScreen')));
}

test('choices reach the list, and the recent searches, only with "Show Results"', async () => {
  await openFilter();
  await press('Airline');
  // The section is open but no airline is ticked yet. The switch can be found only after the tick
  // that follows.
  expect(operatingOnly()).toBeNull();
  await tick('Zephyr');
  await fireEvent(screen.getByLabelText('Operate flight only'), 'valueChange', true);
  await press('Terminal');
  await tick('Terminal 2');
  // Two ticks and a switch later, the shared state is still what it was at the start.
  expect(applied()).toEqual({ filter: DEFAULT_FILTER, isOperatingOnly: false, hasScanButton: true });

  await press('Show Results');
  expect(applied()).toEqual({
    filter: { ...DEFAULT_FILTER, airlines: ['Z4'], terminals: ['T2'] },
    isOperatingOnly: true,
    hasScanButton: false,
  });
  // The latest choice comes first: Terminal 2 was ticked after Zephyr. `toMatchObject` ignores
  // further fields in an entry, but the number of entries must match.
  expect(createJSONStorage().getItem('transportRecentSearchAtom', [])).toMatchObject([
    { query: 'Terminal 2' },
    { query: 'Zephyr', searchKey: { airline: { iata: 'Z4' } } },
  ]);
  // The copy pushed by `openFilter` is gone, so showing the results has also closed the screen.
  expect(navigationRef.canGoBack()).toBe(false);
});

test('"Clear" closes and empties the sections, but applies nothing', async () => {
  // The scan button, the airline and the switch all start away from their defaults, so that the
  // last check shows each of them being reset.
  globalStore.set(shouldShowScanPassButtonAtom, false);
  await openFilter(['Z4']);
  await act(() => globalStore.set(isFlightsOperateEnabledAtom, true));
  await press('Airline');
  await press('Time');
  await press('Clear');
  // Both sections were open before "Clear", so their missing contents show that they have closed.
  expect([screen.queryByText('Zephyr'), screen.queryByLabelText('Start time')]).toEqual([null, null]);
  // The draft is empty by now, but the applied filter still holds the airline until "Show
  // Results".
  expect(applied().filter.airlines).toEqual(['Z4']);

  await press('Show Results');
  expect(applied()).toEqual({ filter: DEFAULT_FILTER, isOperatingOnly: false, hasScanButton: true });
});

test('"Back" returns to the list that a search has opened, and not to the Flights tab', async () => {
  await openInGeneralStack('FlightFilterScreen', FlightFilterScreen);
  await act(() => {
    // The list lies between two filter screens, and its `showBackBtn` marks it as one that a
    // search has opened.
    navigationRef.dispatch(StackActions.push('FlightListScreen', { showBackBtn: true }));
    navigationRef.dispatch(StackActions.push('FlightFilterScreen'));
  });
  await pressButton('Back');
  expect(currentRoute()?.name).toBe('FlightListScreen');
});

test('a remote configuration can take the switch away', async () => {
  sandbox.fault({
    operation: 'contentfulControllerFindRemoteConfigById',
    query: { id: 'OperateFlightToggleConfig' },
    data: { json: { operateFlightToggleEnabled: false } },
  });
  // An airline is chosen from the start because the switch is missing without one, and its absence
  // would then prove nothing.
  await openFilter(['Z4']);
  await press('Airline');
  expect(screen.getByRole('checkbox', { name: 'Zephyr' })).toBeChecked();
  // The configuration arrives asynchronously, so the switch may still be there at first.
  await waitFor(() => expect(operatingOnly()).toBeNull());
});
