/*
 * Checks where the buttons of the success screen lead and what they leave behind in the shared
 * list settings. Each test puts one tracked flight into the store, opens the screen for it and
 * reads the atoms after a press.
 */
import { flightsAtom } from '@tarvo/core/domains/flights/flightAtoms';
import { getTransportFilterAtoms } from '@tarvo/core/domains/schedules/listAtoms';
import { globalStore } from '@tarvo/core/storage/globalStore';
import { simulatedPermissions } from '@tarvo/platform/permissions/index.web';
import { withDeviceZone } from '@tarvo/testing/deviceZone';
import { aFlight } from '@tarvo/testing/flights';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { press } from '@tarvo/testing/steps';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlightBookmarkSuccessScreen } from './FlightBookmarkSuccessScreen';

const list = getTransportFilterAtoms('flight');

// A zone far from the airport's, so that a date taken from the phone's clock would differ and fail
// the test.
withDeviceZone('America/Los_Angeles');

function openFor(arrival: boolean) {
  globalStore.set(flightsAtom, (store) => ({
    ...store,
    idMap: { tracked: aFlight('tracked', { arrival }) },
  }));
  return openInGeneralStack('FlightBookmarkSuccessScreen', FlightBookmarkSuccessScreen, {
    flightId: 'tracked',
  });
}

/**
 * Stored before the screen opens, so that the empty list expected later proves that the search was
 * cleared.
 */
const found = [{ id: 'Q7103', type: 'flight', display: 'Q7103' } as const];

test("going home resets the search, and the list to the airport's today, not the phone's", async () => {
  globalStore.set(list.selectedSuggestionsAtom, found);
  await openFor(false);
  expect(screen.queryByText('Add a connecting flight')).toBeNull();
  // This moment is 01:00 on 10 May at the airport, but still 10:00 on 9 May in Los Angeles. Only
  // the airport's day gives the expected date.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse('2031-05-10T01:00:00+08:00'));
  await fireEvent.press(screen.getByText('Back to home'));

  expect(globalStore.get(list.selectedDateAtom)).toBe('2031-05-10');
  expect(globalStore.get(list.selectedSuggestionsAtom)).toEqual([]);
  expect(currentRoute()?.params).toEqual({ screen: 'Home', params: { scrollToTop: true } });
});

test('says that no alerts will come while notifications are off', async () => {
  // Set before the screen opens, since the sheet depends on the permission being refused.
  simulatedPermissions.notifications.set('blocked');
  await openFor(false);
  await press('Maybe later');
  await waitFor(() => expect(screen.queryByText('Maybe later')).toBeNull());
});

test("an arrival offers the same day's departures, without the search that found it", async () => {
  globalStore.set(list.selectedSuggestionsAtom, found);
  await openFor(true);
  await fireEvent.press(screen.getByText('Add a connecting flight'));

  // A connecting flight adds zero days, so the date is the flight's own. Tab 1 is the departures
  // tab.
  expect(globalStore.get(list.selectedDateAtom)).toBe('2031-05-10');
  expect(globalStore.get(list.selectedTabAtom)).toBe(1);
  expect(globalStore.get(list.selectedSuggestionsAtom)).toEqual([]);
});
