/*
 * Drives the transport screen through a real navigation stack against a sandboxed backend. Each
 * test prepares the answers first, either by faulting an operation with fixed data or by holding
 * its response until the returned function is called, then opens a tab and reads what is rendered.
 * Maintenance, dialogs and the network state are simulated too, so the booking buttons can be
 * followed to the route they end on.
 */
import { StackActions } from '@react-navigation/native';
import type { TransportTab } from '@tarvo/core/domains/transport/tabs';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { simulatedNetwork } from '@tarvo/platform/network/index.web';
import { simulatedDialogs } from '@tarvo/platform/simulator/dialogs';
import { currentRoute, openInGeneralStack } from '@tarvo/testing/generalStack';
import { testQueryClient } from '@tarvo/testing/queryClient';
import { sandbox } from '@tarvo/testing/sandbox';
import { press } from '@tarvo/testing/steps';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { act, screen, waitFor } from '@testing-library/react-native';
import { TransportFromToAirportScreen } from './TransportFromToAirportScreen';

/**
 * Without an argument the route gets an undefined activeTab, which makes the screen fall back to
 * its default tab.
 */
const open = (activeTab?: TransportTab) =>
  openInGeneralStack('TransportFromToAirportScreen', TransportFromToAirportScreen, { activeTab });

test('the first tab shows a dash until the traffic is known', async () => {
  const operation = 'trafficControllerGetTrafficRouteStatuses';
  // The response is held before the screen opens, so the dash can be observed while the request is
  // pending. Calling answer() releases it.
  const answer = sandbox.hold({ operation, data: { condition: 'DELAY_FROM_AIRPORT' } });
  await open();
  expect(screen.getByText('-')).toBeOnTheScreen();
  answer();
  expect(await screen.findByText('Slow traffic to the city')).toBeOnTheScreen();
});

test('the parking tab shows counts, statuses and the announcement as plain text', async () => {
  // The entries cover the three cases of a cell: a count of 0 next to a status, a null count that
  // falls back to its status, and a count with no status at all.
  sandbox.fault({
    operation: 'parkingControllerGetCarParkInfo',
    data: {
      announcementMessage: '<p>Lift <b>closed</b><br/>today</p>',
      parkingAvailability: {
        carParkOneHourly: { availableSpaces: 0, status: 'FULL' },
        carParkFourHourly: { availableSpaces: null, status: 'FULL' },
        carParkFourDaily: { availableSpaces: 128 },
        lastUpdatedTime: '2025-03-05T06:30:00Z',
      },
    },
  });
  await open('carpark');
  // 06:30 UTC is expected as 14:30, so the time is shown at UTC+8.
  expect(await screen.findByText('(Last update on 05/03/2025, 14:30)')).toBeOnTheScreen();
  // Zero is a known count and wins over the FULL status of the same entry, hence the colour of a
  // number and not the red of "Full".
  expect(screen.getByText('0')).toHaveStyle({ color: COLORS.darkBlue });
  expect(screen.getByText('Full')).toHaveStyle({ color: COLORS.red });
  // The tags are gone and the line break has become a space, so the words stay apart.
  expect(screen.getByText('Lift closed today')).toBeOnTheScreen();
  expect(screen.queryByText('Car Park 3')).toBeNull();
});

test('the spaces of the car parks have their place before they are known', async () => {
  const answer = sandbox.hold({ operation: 'parkingControllerGetCarParkInfo' });
  await open('carpark');
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  // The charges links do not depend on the car park request, so they are there while the tables
  // are still loading.
  expect(screen.getByText('Motorcycles')).toBeOnTheScreen();
  answer();
  expect(await screen.findByText('Car Parks Space Availability')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

// The columns are the tab, its button, the feature under maintenance and the number of tabs left.
// Valet maintenance also removes the valet tab, leaving 3 of 4, while car park booking maintenance
// leaves the tab row alone.
test.each([
  ['valetparking', 'Book Now', 'ValetParking', 3],
  ['carpark', 'Book Parking', 'CarParkBooking', 4],
] as const)('maintenance blocks booking from %s', async (tab, button, feature, tabsLeft) => {
  await sandbox.control('maintenance/set', { features: [feature] });
  await open(tab);
  await press(button);
  expect(simulatedDialogs.front()).toBeDefined();
  await waitFor(() => expect(screen.getAllByRole('tab')).toHaveLength(tabsLeft));
  expect(currentRoute()?.name).toBe('TransportFromToAirportScreen');
});

test('offline, the valet tab has no prices and booking skips the maintenance check', async () => {
  await sandbox.control('maintenance/set', { features: ['ValetParking'] });
  // Maintenance is switched on in the backend but the device is offline, so the press is expected
  // to reach the booking screen instead of a dialog.
  simulatedNetwork.set(false);
  await open('valetparking');
  expect(screen.getAllByText('$--')).toHaveLength(3);
  await press('Book Now');
  expect(currentRoute()?.name).toBe('ValetParkingBookingLandingScreen');
});

test('a slow maintenance check does not take a driver along who has left', async () => {
  const operation = 'contentfulControllerFindFeatureMaintenanceById';
  await open('valetparking');
  // The hold is set after opening, so that it is meant for the check made by the press and not for
  // the one made when the screen loads.
  const answer = sandbox.hold({ operation });
  // The number of requests so far is also the index of the next one, which picks out the request
  // of the press further down.
  const asked = sandbox.requests(operation).length;
  await press('Book Now');
  await act(() => navigationRef.dispatch(StackActions.pop()));
  answer();
  // The last expectation is that nothing happens, which would pass too early if checked at once.
  // The test therefore waits for the held request to finish and for the query client to be idle
  // before it looks at the route.
  await waitFor(() => expect(sandbox.requests(operation)[asked]?.status).toBe(200));
  await waitFor(() => expect(testQueryClient().isFetching()).toBe(0));
  expect(currentRoute()?.name).toBe('BottomTab');
});
